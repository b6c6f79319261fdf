import { imageSource } from '#/core/remote-config/app-config';
import {
  anything,
  country,
  currency,
  either,
  flag,
  list,
  number,
  record,
  type Served,
  type Shape,
  table,
  tableBy,
  text,
  withDefaults,
  word,
} from '#/core/served/shapes';

const currencies = tableBy(
  country,
  withDefaults(record({ currency, symbol: text }, ['currency']), { symbol: '' }),
);
export type Currencies = Served<typeof currencies>;

/** By country code. */
export const currencyDetails = record({ currencydetails: currencies });

const mobileAppRoute = record(
  {
    /** A regular expression over the link's path. */
    pattern: text,
    loginRequired: flag,
    action: word<'externalLink' | 'openChat' | 'openHelpCenter'>(),
    screen: text,
    previewScreen: text,
    params: table(anything),
    /** The parameter that takes the value found in the link. */
    dynamicParam: text,
  },
  ['pattern'],
);
export type MobileAppRoute = Served<typeof mobileAppRoute>;

/** The first route that matches a link applies. */
export const mobileAppRoutes = record({ routes_list: list(mobileAppRoute) });
export type MobileAppRoutes = Served<typeof mobileAppRoutes>;

/** Texts by key, or by namespace and key. */
export interface TranslationTable {
  [key: string]: string | TranslationTable;
}
export const translationTable = table(anything) as Shape<TranslationTable>;

export const welcomePageConfig = record({
  welcome_banner_slug: text,
  welcome_offer_video: record({ isvideoenabled: flag, videoapp: text, videofallbackimgapp: text }),
});

/** A picture or a link of the footer. */
const footerEntry = { image: imageSource, url: text, label: text, type: text, name: text };
export type FooterEntry = Served<ReturnType<typeof record<typeof footerEntry>>>;

/** Some entries are groups of others. */
const footerItem = record({ ...footerEntry, isHidden: flag, items: list(record(footerEntry)) });
export type FooterItem = Served<typeof footerItem>;

const reviewSite = record({ logo_mobile: record({ img: imageSource, title: text }) });

/** What `items` holds depends on the type: a text, the entries or the review site. */
const footerBlock = record(
  { type: text, items: either(text, either(list(footerItem), reviewSite)), items_per_row: number },
  ['type'],
);
export type FooterBlock = Served<typeof footerBlock>;
export const footerConfig = record({
  new_footer_items: list(footerBlock),
  footer_items: list(footerBlock),
});
export type FooterConfig = Served<typeof footerConfig>;

export const raffleConfig = record({
  default_image: imageSource,
  games: record({ all: record({ background: imageSource }) }),
});

export const lowBalanceThresholds = record({
  promptOnAmount: table(
    record({ averageDepositMin: number, averageDepositMax: number, promptOn: number }, ['promptOn']),
  ),
  promptOnPercentage: record({ promptOnPercentage: number, roundUpTo: number, averageDepositTarget: number }),
});
export type LowBalanceThresholds = Served<typeof lowBalanceThresholds>;

/** Amounts are in currency units. */
const lowBalanceNotificationConfig = record({
  notificationDuration: number,
  depositTargets: record({ depositSize: number, showLessDeposits: number, showMoreDeposits: number }),
  /** By currency, plus "default". */
  averageDeposits: tableBy(currency, lowBalanceThresholds),
});
export type LowBalanceNotificationConfig = Served<typeof lowBalanceNotificationConfig>;
export const balanceConfig = record({ low_balance_notification: lowBalanceNotificationConfig });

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

const staticContentElement = record({ type: text, key: text, props: table(anything) }, [
  'type',
]) as Shape<StaticContentElement>;

/** What a page is made of: an element, a text, or several of them. */
export type StaticContentTree = StaticContentElement | string | StaticContentTree[];
const staticContentTree: Shape<StaticContentTree> = either(
  either(staticContentElement, text),
  (value, reading) => (Array.isArray(value) ? list(staticContentTree)(value, reading) : undefined),
);

// A page is the first of its file; some files hold it in a record of its own.
export const staticTrees = list(staticContentTree);
export const staticPages = list(record({ ROOT: staticContentElement }, ['ROOT']));
export type StaticPage = Served<typeof staticPages>[number];
export const seoPages = list(record({ ROOT: record({ type: text, props: table(anything) }) }, ['ROOT']));
export type SeoPage = Partial<StaticContentElement>;
