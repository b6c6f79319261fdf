import type { FormFieldDescriptor } from '#/core/forms/form-description';

/** The operator's app configuration: the file of all markets with that of the player's market over it. */
export interface AppConfig {
  lobby_games_config?: { tags?: { popularSearchTagId?: string; popularLiveSearchTagId?: string } };
  limits_config?: Partial<MinimumLimits>;
  industry_list?: Option[];
  /** By industry value. */
  occupations_list?: Record<string, Option[]>;
  login_modal_background?: { app?: ImageSource; mobile?: ImageSource; desktop?: ImageSource };
  header_logos?: HeaderLogo[];
  limits_notification_time_out_ms?: number;
  /** By search tab. */
  search_categories_tabs?: Record<string, { show?: boolean }>;
  general_tmb_badge?: { tag?: string; watermark?: string };
  /** Watermark file by vendor id. */
  providers_tmb_badge?: Record<string, string>;
  /** Where pictures are kept and the host of the image CDN that serves them. */
  imgIxConfig?: { imagesOrigin: string; imgIxHost: string }[];
  currency?: { separators?: CurrencySeparators };
  cashier_disabled_by_tags?: DisabledByTags;
  deposit_disabled_by_tags?: DisabledByTags;
  is_credit_check_required?: boolean;
  credit_check_associated_tags?: string[];
  all_time_highs_config?: { maxItems?: number; cardBackgroundImage?: ImageSource };
  /** Milliseconds. */
  ticker_pause_time?: number;
  navigation_menu_mobile?: { gamePageMenuIcons?: string[] };
  cashback_max_amount?: number;
  live_spins_config?: { liveSpinsSlug?: string; liveSpinsSdkConfig?: Record<string, unknown> };
  brite_pnp_config?: BritePnpConfig;
  /** By affiliate id. */
  brite_affiliate_pnp_config?: Record<string, BriteAffiliatePnpConfig>;
  brite_payment_providers?: {
    enabled?: boolean;
    maxProvidersToDisplay?: number;
    providerIcons?: ImageSource[];
  };
  brite_post_register_informative_card?: { showCard?: boolean; backgroundImg?: ImageSource };
  /** Of the market; `dashboardCards` and `walletConfig` hold the same settings for all markets. */
  dashboard_cards?: DashboardCardsConfig;
  dashboardCards?: DashboardCardsConfig;
  wallet_config?: WalletConfig;
  walletConfig?: WalletConfig;
  hallOfFame?: {
    nativeScreens?: string[];
    notificationDuration?: number;
    notificationBackground?: ImageSource;
  };
  /** By panel tab. */
  slideInPanel?: Record<string, { position?: number; iconName?: string }>;
  splashGameNavigationApiCallTimeout?: number;
  withdrawalFee?: { type: 'fixed' | 'percent'; amount: number };
  show_crash_games_menu_item?: boolean;
  thrill_tech?: ThrillTechConfig;
  central_self_exclusion_errors?: { registrationErrors?: string[]; loginErrors?: string[] };
  side_menu_config?: { mobile?: { middle?: { items?: SideMenuItem[] } } };
  /** Web domain by market, plus "default". */
  seoOrigins?: Record<string, { domain?: string }>;
  /** Page descriptions of the registration form by step. */
  registration_form?: Partial<Record<'registerStepOne' | 'registerStepTwo', FormFieldDescriptor>>;
}

/** An image path for the image CDN. */
export interface ImageSource {
  src?: string;
}

export interface Option {
  label: string;
  value: string;
}

export interface MinimumLimits {
  minDepositLimit: number;
  minLossLimit: number;
  minWagerLimit: number;
}

export interface HeaderLogo {
  name: string;
  display?: boolean;
  imgUrl?: string;
  url?: string;
}

export interface CurrencySeparators {
  decimalSeparator?: string;
  thousandSeparator?: string;
}

export interface DisabledByTags {
  enabled?: boolean;
  tags?: string[];
}

/** A value for amounts up to `rangeMax`; the first range that fits an amount applies. */
export interface RoundUpRange<Value> {
  rangeMax: number | 'default';
  value?: Value;
}

export interface BritePnpConfig {
  depositRoundUp?: RoundUpRange<number>[];
  withdrawalRoundUp?: RoundUpRange<{ percentage: number; round: number }>[];
  defaultAmount?: number;
  amountButtons?: number[];
  labels?: string[];
  backgroundImage?: ImageSource;
}

export interface BriteAffiliatePnpConfig
  extends Pick<BritePnpConfig, 'depositRoundUp' | 'defaultAmount' | 'amountButtons'> {
  minimumAmount?: number;
  maximumAmount?: number;
}

/** By card kind. */
export type DashboardCardsConfig = Record<
  string,
  { card_background_image?: ImageSource; card_thumbnail_fallback?: ImageSource }
>;

export interface WalletConfig {
  bonus_fallback_image?: ImageSource;
}

export interface ThrillTechConfig {
  enabled?: boolean;
  /** By jackpot instance id. */
  jackpots?: Record<
    string,
    {
      contributionCurrency?: string;
      potsSequence?: string[];
      /** Days. */
      winnersRollingPeriod?: number;
      contributions?: { key: string; value: number; default?: boolean }[];
    }
  >;
}

export interface SideMenuItem {
  key: string;
  label?: string;
  url?: string;
  imageUrl?: ImageSource;
  isHidden?: boolean;
  children?: SideMenuItem[];
}
