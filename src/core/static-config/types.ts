import type { ImageSource } from '#/core/remote-config/app-config';

export interface CurrencyDetails {
  /** By country code. */
  currencydetails?: Currencies;
}

export type Currencies = Record<string, { currency: string; symbol: string }>;

export interface MobileAppRoutes {
  /** The first route that matches a link applies. */
  routes_list?: MobileAppRoute[];
}

export interface MobileAppRoute {
  /** A regular expression over the link's path. */
  pattern: string;
  loginRequired?: boolean;
  action?: 'externalLink' | 'openChat' | 'openHelpCenter';
  screen?: string;
  previewScreen?: string;
  params?: Record<string, unknown>;
  /** The parameter that takes the value found in the link. */
  dynamicParam?: string;
}

/** Texts by key, or by namespace and key. */
export interface TranslationTable {
  [key: string]: string | TranslationTable;
}

export interface WelcomePageConfig {
  welcome_banner_slug?: string;
  welcome_offer_video?: { isvideoenabled?: boolean; videoapp?: string; videofallbackimgapp?: string };
}

export interface FooterConfig {
  new_footer_items?: FooterBlock[];
  footer_items?: FooterBlock[];
}

/** What `items` holds depends on the type. */
export interface FooterBlock {
  type: string;
  items?: unknown;
  items_per_row?: number;
}

export interface RaffleConfig {
  default_image?: ImageSource;
  games?: { all?: { background?: ImageSource } };
}

export interface BalanceConfig {
  low_balance_notification?: LowBalanceNotificationConfig;
}

/** Amounts are in currency units. */
export interface LowBalanceNotificationConfig {
  notificationDuration?: number;
  depositTargets?: { depositSize?: number; showLessDeposits?: number; showMoreDeposits?: number };
  /** By lower-case currency code, plus "default". */
  averageDeposits?: Record<string, LowBalanceThresholds>;
}

export interface LowBalanceThresholds {
  promptOnAmount?: Record<string, { averageDepositMin: number; averageDepositMax: number; promptOn: number }>;
  promptOnPercentage?: { promptOnPercentage: number; roundUpTo: number; averageDepositTarget: number };
}

/** A node of an operator's content page; its further properties depend on the type. */
export interface StaticContentElement {
  type: string;
  key?: string;
  props?: {
    children?: unknown;
    target?: string;
    key?: string;
    content?: unknown;
    floatingBannerTags?: { name: string }[];
    [property: string]: unknown;
  };
}

export interface StaticPage {
  ROOT?: StaticContentElement;
}
