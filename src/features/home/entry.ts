export { BannersContentParser } from './banners/BannersContentParser';
export { BannerComponentsEnum, chooseImage } from './banners/content';
