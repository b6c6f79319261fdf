import type { FormFieldDescriptor } from '#/core/forms/form-description';
import {
  anything,
  currency,
  either,
  flag,
  id,
  language,
  layered,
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

/** An image path for the image CDN. */
export const imageSource = record({ src: text });
export type ImageSource = Served<typeof imageSource>;

const option = record({ label: text, value: text }, ['label', 'value']);

/** Of a kind that the app does not know there is none. */
export const withdrawalFee = withDefaults(record({ type: word<'fixed' | 'percent'>(), amount: number }), {
  type: 'fixed',
  amount: 0,
});

const headerLogo = record({ name: text, display: flag, imgUrl: text, url: text }, ['name']);
export type HeaderLogo = Served<typeof headerLogo>;

const disabledByTags = record({ enabled: flag, tags: list(text) });

/** A value for amounts up to `rangeMax`; the first range that fits an amount applies. */
const roundUpRange = <Value>(value: Shape<Value>) =>
  record({ rangeMax: either(number, word<'default'>()), value }, ['rangeMax']);
export type RoundUpRange<Value> = Served<ReturnType<typeof roundUpRange<Value>>>;

const depositSuggestions = {
  depositRoundUp: list(roundUpRange(number)),
  defaultAmount: number,
  amountButtons: list(number),
};
const britePnpConfig = record({
  ...depositSuggestions,
  withdrawalRoundUp: list(
    roundUpRange(record({ percentage: number, round: number }, ['percentage', 'round'])),
  ),
  labels: list(text),
  backgroundImage: imageSource,
});
export type BritePnpConfig = Served<typeof britePnpConfig>;

/** By card kind. */
const dashboardCardsConfig = table(
  record({ card_background_image: imageSource, card_thumbnail_fallback: imageSource }),
);
export type DashboardCardsConfig = Served<typeof dashboardCardsConfig>;

const walletConfig = record({ bonus_fallback_image: imageSource });
export type WalletConfig = Served<typeof walletConfig>;

const thrillTechConfig = record({
  enabled: flag,
  /** By jackpot instance id. */
  jackpots: table(
    record({
      contributionCurrency: currency,
      /** Comma-separated. */
      potsSequence: text,
      /** Days. */
      winnersRollingPeriod: number,
      contributions: list(record({ key: text, value: number, default: flag }, ['key', 'value'])),
    }),
  ),
});

export interface SideMenuItem {
  key: string;
  label?: string;
  url?: string;
  imageUrl?: ImageSource;
  isHidden?: boolean;
  children?: SideMenuItem[];
}
const sideMenuItem: Shape<SideMenuItem> = record(
  {
    key: text,
    label: text,
    url: text,
    imageUrl: imageSource,
    isHidden: flag,
    children: list((value, reading) => sideMenuItem(value, reading)),
  },
  ['key'],
);

const formField: Shape<FormFieldDescriptor> = record(
  {
    component: word<FormFieldDescriptor['component']>(),
    id: text,
    name: text,
    label: text,
    fields: list((value, reading) => formField(value, reading)),
    optionsProp: text,
    restrictions: table(list(text)),
    validationType: text,
    validations: list(record({ type: text, params: list(anything) }, ['type'])),
  },
  ['component', 'id', 'name'],
);

/** The operator's app configuration: the file of all markets with that of the player's market over it. */
export const appConfig = layered(
  record({
    lobby_games_config: record({ tags: record({ popularSearchTagId: id, popularLiveSearchTagId: id }) }),
    limits_config: record({ minDepositLimit: number, minLossLimit: number, minWagerLimit: number }),
    industry_list: list(option),
    /** By industry value. */
    occupations_list: table(list(option)),
    login_modal_background: record({ app: imageSource, mobile: imageSource, desktop: imageSource }),
    header_logos: list(headerLogo),
    limits_notification_time_out_ms: number,
    /** By search tab. */
    search_categories_tabs: table(record({ show: flag })),
    general_tmb_badge: record({ tag: text, watermark: text }),
    /** Watermark file by vendor id. */
    providers_tmb_badge: table(text),
    /** Where pictures are kept and the host of the image CDN that serves them. */
    imgIxConfig: list(record({ imagesOrigin: text, imgIxHost: text }, ['imagesOrigin', 'imgIxHost'])),
    currency: record({ separators: record({ decimalSeparator: text, thousandSeparator: text }) }),
    cashier_disabled_by_tags: disabledByTags,
    deposit_disabled_by_tags: disabledByTags,
    is_credit_check_required: flag,
    credit_check_associated_tags: list(text),
    all_time_highs_config: record({ maxItems: number, cardBackgroundImage: imageSource }),
    /** Milliseconds. */
    ticker_pause_time: number,
    navigation_menu_mobile: record({ gamePageMenuIcons: list(text) }),
    cashback_max_amount: number,
    live_spins_config: record({ liveSpinsSlug: text, liveSpinsSdkConfig: table(anything) }),
    brite_pnp_config: britePnpConfig,
    /** By affiliate id. */
    brite_affiliate_pnp_config: table(
      record({ ...depositSuggestions, minimumAmount: number, maximumAmount: number }),
    ),
    brite_payment_providers: record({
      enabled: flag,
      maxProvidersToDisplay: number,
      providerIcons: list(imageSource),
    }),
    brite_post_register_informative_card: record({ showCard: flag, backgroundImg: imageSource }),
    /** Of the market; `dashboardCards` and `walletConfig` hold the same settings for all markets. */
    dashboard_cards: dashboardCardsConfig,
    dashboardCards: dashboardCardsConfig,
    wallet_config: walletConfig,
    walletConfig: walletConfig,
    hallOfFame: record({
      nativeScreens: list(text),
      notificationDuration: number,
      notificationBackground: imageSource,
      /** Of a win in a game that is not in the catalogue. */
      cardThumbnail: imageSource,
    }),
    /** By panel tab. */
    slideInPanel: table(record({ position: number, iconName: text })),
    splashGameNavigationApiCallTimeout: number,
    withdrawalFee,
    show_crash_games_menu_item: flag,
    thrill_tech: thrillTechConfig,
    central_self_exclusion_errors: record({ registrationErrors: list(text), loginErrors: list(text) }),
    side_menu_config: record({ mobile: record({ middle: record({ items: list(sideMenuItem) }) }) }),
    /** Web domain by market, plus "default". */
    seoOrigins: tableBy(language, record({ domain: text })),
    /** Page descriptions of the registration form by step. */
    registration_form: record({ registerStepOne: formField, registerStepTwo: formField }),
  }),
);
export type AppConfig = Served<typeof appConfig>;
