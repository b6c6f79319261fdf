import type { AccountVerificationMethod, AuthFlowType } from '#/constants/auth';
import {
  country,
  either,
  flag,
  language,
  list,
  number,
  record,
  type Served,
  type Shape,
  scalar,
  table,
  tableBy,
  text,
  word,
} from '#/core/served/shapes';

/** A layout, or one of which only the default is given. */
const mobileLayout = <Layout>(layout: Shape<Layout>) =>
  record({ mobile: layout, default: record({ mobile: layout }) });
export type MobileLayout<Layout> = Served<ReturnType<typeof mobileLayout<Layout>>>;

const bottomNavEntry = either(
  text,
  record({ item: text, isButton: flag, buttonType: text, hideIcon: flag }, ['item']),
);
export type BottomNavEntry = Served<typeof bottomNavEntry>;
export const bottomNavigation = record({ loggedIn: list(bottomNavEntry), loggedOut: list(bottomNavEntry) });

/** A navigation item, or one that is shown in some languages only. */
const sideBarEntry = either(text, record({ key: text, allowedLang: list(language) }, ['key']));
export type SideBarEntry = Served<typeof sideBarEntry>;
const sideBarSection = record({ loggedIn: list(sideBarEntry), loggedOut: list(sideBarEntry) });

const paymentIqConfig = record({
  /** By lower-case language, plus "default". */
  merchantId: tableBy(language, text),
  baseUrl: text,
  labelId: text,
  productId: text,
});
export type PaymentIqConfig = Served<typeof paymentIqConfig>;

const featureSwitch = record({
  /** 1, "1" and "true" count as true. */
  enabled: scalar,
  markets: tableBy(language, record({ enabled: scalar })),
});
export type FeatureSwitch = Served<typeof featureSwitch>;

const accountVerificationConfig = record({
  enabled: flag,
  /** Players created at or before this date-time are not asked. */
  enableDate: text,
  method: word<AccountVerificationMethod>(),
  codeLength: number,
  codeValidityInMilliseconds: number,
});
export type AccountVerificationConfig = Served<typeof accountVerificationConfig>;

const authFlowConfig = record({
  login: word<AuthFlowType>(),
  registration: word<AuthFlowType>(),
  /** How often the details of a pay-and-play transaction are read again. */
  retryChecks: number,
  accountVerification: accountVerificationConfig,
  isMfaEnabled: flag,
  marketingCommsEnabled: flag,
  isPostRegisterModalEnabled: flag,
  isBriteAutoRegisterFlowEnabled: flag,
  cashierConfig: record({ isAlternativeFtdFlowEnabled: flag }),
});
export type AuthFlowConfig = Served<typeof authFlowConfig>;

/** What the front end configures for the player's IP address, language and legislation. */
const staticConfig = record({
  lang: language,
  country,
  countryRegion: text,
  ip: text,
  legislationByIp: text,
  region: record({
    navigation: mobileLayout(bottomNavigation),
    sideBar: mobileLayout(record({ top: sideBarSection, middle: sideBarSection, bottom: sideBarSection })),
  }),
  middlewareConfig: record({
    /** Origin of the static files. */
    assetsOrigin: text,
    /** Address of the platform-layer socket. */
    wsUrl: text,
  }),
  middlewareImageHost: text,
  paymentIq: paymentIqConfig,
  /** Compared with the app language. */
  faqContactUsTogglerCountries: list(language),
  /** By lower-case language, plus "default". */
  authFlows: tableBy(language, authFlowConfig),
  features: table(featureSwitch),
  /** Feature key to the legislations in which the feature is on. */
  featuresByLegislation: table(list(text)),
  psPartnerId: text,
  thrillTech: record({
    host: text,
    operatorId: text,
    brandId: text,
    protocol: text,
    /** Comma-separated. */
    sources: text,
  }),
  /** By language. */
  sessionInactivity: tableBy(language, record({ enabled: flag })),
});
export type StaticConfig = Served<typeof staticConfig>;

export const remoteConfig = record({ staticConfig });
export type RemoteConfig = Served<typeof remoteConfig>;

/** The options with which a remote configuration was asked for. */
export interface ConfigOptions {
  lang?: string;
  legislation?: string;
}
