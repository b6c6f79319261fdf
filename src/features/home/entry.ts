export { BannersContentParser } from './banners/BannersContentParser';
export { BannerComponentsEnum, chooseImage, readSlides } from './banners/content';
