import type { AccountVerificationMethod, AuthFlowType } from '#/constants/auth';

/** A configured switch; 1, "1" and "true" count as true. */
type Switch = boolean | number | string;

export interface RemoteConfig {
  staticConfig?: StaticConfig;
}

/** What the front end configures for the player's IP address, language and legislation. */
export interface StaticConfig {
  lang?: string;
  country?: string;
  countryRegion?: string;
  ip?: string;
  legislationByIp?: string;
  region?: {
    navigation?: MobileLayout<BottomNavigation>;
    sideBar?: MobileLayout<SideBarLayout>;
  };
  middlewareConfig?: MiddlewareConfig;
  middlewareImageHost?: string;
  paymentIq?: PaymentIqConfig;
  faqContactUsTogglerCountries?: string[];
  /** By lower-case language, plus "default". */
  authFlows?: Record<string, AuthFlowConfig>;
  features?: Record<string, FeatureSwitch>;
  /** Feature key to the legislations in which the feature is on. */
  featuresByLegislation?: Record<string, string[]>;
  psPartnerId?: string;
  thrillTech?: {
    host?: string;
    operatorId?: string;
    brandId?: string;
    protocol?: string;
    /** Comma-separated. */
    sources?: string;
  };
  /** By language. */
  sessionInactivity?: Record<string, { enabled?: boolean }>;
}

export interface MiddlewareConfig {
  /** Origin of the static files. */
  assetsOrigin?: string;
  /** Address of the platform-layer socket. */
  wsUrl?: string;
}

export interface PaymentIqConfig {
  /** By lower-case language, plus "default". */
  merchantId?: Record<string, string>;
  baseUrl?: string;
  labelId?: string;
  productId?: string;
}

export interface FeatureSwitch {
  enabled?: Switch | null;
  markets?: Record<string, { enabled?: Switch | null }>;
}

export interface AuthFlowConfig {
  login?: AuthFlowType;
  registration?: AuthFlowType;
  /** How often the details of a pay-and-play transaction are read again. */
  retryChecks?: number;
  accountVerification?: AccountVerificationConfig;
  isMfaEnabled?: boolean;
  marketingCommsEnabled?: boolean;
  isPostRegisterModalEnabled?: boolean;
  isBriteAutoRegisterFlowEnabled?: boolean;
  cashierConfig?: { isAlternativeFtdFlowEnabled?: boolean };
}

export interface AccountVerificationConfig {
  enabled?: boolean;
  /** Players created at or before this date-time are not asked. */
  enableDate?: string;
  method?: AccountVerificationMethod;
  codeLength?: number;
  codeValidityInMilliseconds?: number | null;
}

/** A layout, or one of which only the default is given. */
export interface MobileLayout<Layout> {
  mobile?: Layout;
  default?: { mobile?: Layout };
}

export interface BottomNavigation {
  loggedIn?: BottomNavEntry[];
  loggedOut?: BottomNavEntry[];
}

export type BottomNavEntry =
  string | { item: string; isButton?: boolean; buttonType?: string; hideIcon?: boolean };

export type SideBarSection = 'top' | 'middle' | 'bottom';
export type SideBarLayout = Partial<
  Record<SideBarSection, { loggedIn?: SideBarEntry[]; loggedOut?: SideBarEntry[] }>
>;
/** A navigation item, or one that is shown in some languages only. */
export type SideBarEntry = string | { key: string; allowedLang?: string[] };

/** The options with which a remote configuration was asked for. */
export interface ConfigOptions {
  lang?: string;
  legislation?: string;
}
