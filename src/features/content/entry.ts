export { StaticContentText } from './blocks/StaticContentText';
export { CtaButton } from './CtaButton';
export { DropdownPanelHtml } from './DropdownPanelHtml';
export { FLEX_POSITIONS_MAP, type FlexPosition } from './flex-positions';
export { FloatingBannerContext, FloatingBannerContextProvider } from './floating-banner';
export { SeoContentParser } from './seo/SeoContentParser';
export { StaticContentParser } from './static-content';
