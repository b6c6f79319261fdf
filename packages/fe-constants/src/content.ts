import type { ValueOf } from './table';

/** Looks of a content button. */
export const BUTTON_TYPES = { PRIMARY: 'primary', SECONDARY: 'secondary', TERTIARY: 'tertiary' } as const;
export type ButtonType = ValueOf<typeof BUTTON_TYPES>;

/** Widths of a content button: its own, or its container's. */
export const BUTTON_MODES = { NORMAL: 'normal', FULL: 'full' } as const;
export type ButtonMode = ValueOf<typeof BUTTON_MODES>;

/** The login states that content is meant for. */
export const OSTRIXLAYER_TARGET_VALUES = {
  LOGGED_IN: 'logged-in',
  LOGGED_OUT: 'logged-out',
  WEB_ONLY: 'web-only',
  BOTH: 'both',
  ALL: 'all',
} as const;

/** Types of the blocks that content is made of. */
export const OSTRIXLAYER_COMPONENT_BLOCKS = {
  FOOTER_CERTIFICATES: 'certificates',
  FOOTER_LINKS: 'links_section',
  FOOTER_SOCIAL_MEDIA: 'social_media',
  FOOTER_DISCLAIMER: 'disclaimer',
  FOOTER_TOP_SECTION: 'top_section',
  FOOTER_USEFUL_LINKS: 'useful_links',
  FOOTER_GENERAL_LINKS: 'general_links',
  FOOTER_PAYMENT_PROVIDERS: 'payment_providers',
  FOOTER_GAME_PROVIDERS: 'game_providers',
  FOOTER_LOGO_SECTION: 'review_site_logo',
  ROOT: 'StaticPageRoot',
  SEO_ROOT: 'SeoRoot',
  PROMOTION_ROOT: 'PromotionRoot',
  GAME_THUMBNAILS: 'GameThumbnails',
  FLOATING_BANNER: 'FloatingBanner',
  SEO_NAVIGATION: 'navigation',
  SEO_NAVIGATION_COMPONENT: 'navigationcomponent',
  EDITOR_CONTAINER: 'EditorContainer',
  CONTAINER: 'Container',
  TEXT: 'Text',
  IMAGE: 'ImageBlock',
  TABLE: 'TableBlock',
  CTA: 'CTA',
  REFERENCE: 'Reference',
  REFERENCE_COMPONENT: 'ReferenceComponent',
  SHORTCUTS: 'SHORTCUTS',
  LAST_PLAYED: 'LAST_PLAYED',
  PROMOTIONS: 'PROMOTION',
  GAMES: 'GAMES',
  INSTANT_BONUS: 'INSTANT_BONUS',
  REWARD: 'REWARD',
  RAFFLES: 'RAFFLES',
  PRIZE: 'PRIZE',
  NOTIFICATIONS_AREA: 'NOTIFICATIONS_AREA',
  ALL_TIME_HIGHS: 'ALL_TIME_HIGHS',
  HALL_OF_FAME: 'HALL_OF_FAME',
  DEFAULT_JACKPOT_WIDGET: 'DEFAULT_JACKPOT_WIDGET',
  LATEST_WINNERS_FEED: 'LATEST_WINNERS_FEED',
} as const;
