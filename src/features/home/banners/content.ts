import type { Banner, BannerElement } from '#/api/platform-layer/promotions';
import type { ButtonMode, ButtonType } from '#/constants/content';
import type { FlexPosition } from '#/features/content/entry';

/** Types of the elements that a slide is made of. */
export const BannerComponentsEnum = {
  ButtonComponent: 'BUTTON_COMPONENT',
  ImageListComponent: 'IMAGE_LIST_COMPONENT',
  VideoComponent: 'VIDEO',
  TermsComponent: 'TERMS_COMPONENT',
  TextComponent: 'TEXT_COMPONENT',
  TickerComponent: 'TICKER_COMPONENT',
} as const;

export interface ButtonContent {
  /** Title and subtitle, joined by ";". */
  name?: string;
  link?: string;
  mode?: ButtonMode;
  position?: FlexPosition;
  type?: ButtonType;
}

export interface ImageListContent {
  images?: { device: string; src?: string }[];
}

export interface VideoContent {
  videoLinkMobileApp?: string;
  videoLinkMobile?: string;
  backgroundImageMobileApp?: string;
  backgroundImageMobile?: string;
}

export interface TermsContent {
  /** HTML. */
  content?: string;
}

export interface TickerContent {
  items?: TickerRecord[];
  movementSpeed?: number;
}

export interface TickerRecord {
  icon?: { src?: string };
  name?: string;
  position?: number;
}

const DEVICES = ['app', 'mobile', 'all', 'desktop'];

/** The picture that is closest to being made for this app. */
export const chooseImage = ({ images = [] }: ImageListContent) =>
  DEVICES.map((device) => images.find((image) => image?.device === device)).find(Boolean)?.src;

/** The elements of each slide, without what the operator has left empty. */
export const readSlides = (banner: Banner | undefined): BannerElement[][] =>
  (banner?.bannerItems ?? []).map((slide) =>
    Array.isArray(slide?.items) ? slide.items.filter((element) => element?.type) : [],
  );

/** The ticker belongs to the carousel: a slide with nothing else would be an empty page. */
export const hasContent = (elements: readonly BannerElement[]) =>
  elements.some(({ type }) => type !== BannerComponentsEnum.TickerComponent);
