export { BannersContentParser } from './banners/BannersContentParser';
export { BannerComponentsEnum, chooseImage } from './banners/content';
export { useWelcomeBanner, useWelcomeBannerWithFallback } from './use-welcome-banner';
export { useAffiliatedWelcomeOfferWithFallback, useWelcomeOffer } from './use-welcome-offer';
