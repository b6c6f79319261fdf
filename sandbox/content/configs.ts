import { BANK_FEE } from '../back-office/funds';
import { JACKPOT_ID } from '../jackpots/house';
import type { World } from '../world/world';
import { appPackage } from './app-package';
import { countryList } from './countries';
import { footerOf } from './footer';
import { gameSettings } from './games';
import { inWordsOf, type Market } from './languages';
import { marketRules } from './market-rules';
import { addressOfMark } from './marks';
import { mobileAppRoutes } from './mobile-app-routes';
import { currencies } from './money';

/** `/configs/…`: the operator's published configuration, global files first, then the ones of a market. */
type Config = (world: World, market: Market) => unknown;

const phoneRule = { length: { fi_358: { min: 6, max: 10 }, default: { min: 6, max: 13 } } };

/** What a form's field has to look like, by country or dialling code. Forms name the number in two ways. */
const validationRules = {
  zip: {
    length: { ca: { min: 6, max: 7 }, default: { min: 3, max: 10 } },
    pattern: { ca: '/^[A-Za-z]\\d[A-Za-z] ?\\d[A-Za-z]\\d$/', fi: '/^\\d{5}$/' },
    errorMessages: { invalidInput: 'errors.zipCodeInvalid' },
  },
  phone: phoneRule,
  phoneNumber: phoneRule,
};

/** What the regulator wants to know of a player's work. */
const industries = [
  'Construction',
  'Education',
  'Finance',
  'Health care',
  'Hospitality',
  'Technology',
  'Other',
];
const occupations = ['Employee', 'Manager', 'Owner', 'Trainee', 'Other'];
const toOption = (label: string) => ({ label, value: label });

export const globalConfigs: Record<string, Config> = {
  'country-details': () => ({ countryList }),
  'mobile-app-global-config': ({ switches }) => ({
    current_version: '5.1.4',
    minium_application_version: '5.0.0',
    zip_download_url: '/ext/download/apps/Zevlora.zip',
    apk_sha256: appPackage.digest,
    feature_flags: {
      active_cashback: true,
      all_time_highs: true,
      bottom_nav_with_buttons: false,
      confirm_user_details_screen: true,
      dashboard_notifications: true,
      dashboard_pending_deposits: true,
      fcm_tokens_collection: true,
      gtm: true,
      hall_of_fame: true,
      jackpot_ticker: true,
      livespins: true,
      mixpanel: true,
      ms_clarity: true,
      pending_transactions_screen: true,
      quick_deposit: true,
      replace_content_variables: true,
      seo_pages: true,
      show_login_tnc: true,
      show_ocse_message: true,
      show_withdrawal_fee: true,
      slide_in_panel: true,
      thrill_tech: true,
      tournaments: true,
      vertical_ticker: true,
      vpn_check: true,
    },
    logger_config: { log_exceptions: {} },
    validation_rules: validationRules,
    ...switches,
  }),
  'currency-details-global': () => ({ currencydetails: currencies }),
  'mobile-app-routes': () => mobileAppRoutes,
  'app-config-global': ({ origin }) => ({
    seoOrigins: { default: { domain: origin } },
    search_categories_tabs: { allGames: { show: true }, liveGames: { show: true } },
    ...gameSettings,
    thrill_tech: {
      enabled: true,
      jackpots: {
        [JACKPOT_ID]: {
          contributionCurrency: 'EUR',
          potsSequence: 'mega, major, minor, mini',
          winnersRollingPeriod: 30,
          contributions: [
            { key: 'stake_1', value: 0.1 },
            { key: 'stake_2', value: 0.2, default: true },
            { key: 'stake_5', value: 0.5 },
          ],
        },
      },
    },
    slideInPanel: {
      tournaments: { position: 1, iconName: 'Trophy' },
      hallOfFame: { position: 2, iconName: 'Crown' },
      allTimeHighs: { position: 3, iconName: 'Diamond' },
      raffles: { position: 4, iconName: 'Ticket' },
      loyalty: { position: 0, iconName: 'Star' },
    },
    all_time_highs_config: { maxItems: 10 },
    dashboard_cards: { cashback: { card_thumbnail_fallback: { src: '/promotions/cashback.jpg' } } },
    hallOfFame: { nativeScreens: ['HomeTab'], cardThumbnail: { src: '/icons/star-light.svg' } },
    cashier_disabled_by_tags: { enabled: true, tags: ['CASHIER_CLOSED'] },
    deposit_disabled_by_tags: { enabled: true, tags: ['DEPOSITS_CLOSED'] },
    industry_list: industries.map(toOption),
    occupations_list: Object.fromEntries(industries.map((industry) => [industry, occupations.map(toOption)])),
    limits_notification_time_out_ms: 7000,
    currency: { separators: { decimalSeparator: '.', thousandSeparator: ',' } },
  }),
  'mobile-app-qa-config': () => ({}),
  'chat-config-global': () => ({ isIntercomOperational: true }),
};

const helpMenu = {
  show_crash_games_menu_item: true,
  side_menu_config: {
    mobile: {
      middle: {
        items: [
          {
            key: 'helpDropdown',
            label: 'Good to know',
            children: [
              { key: 'terms', label: 'Terms and conditions', url: '/terms-and-conditions' },
              { key: 'privacy', label: 'Privacy policy', url: '/privacy-policy' },
              { key: 'responsibleGambling', label: 'Responsible gambling', url: '/responsible-gambling' },
            ],
          },
        ],
      },
    },
  },
};

/** Ontario's regulator wants its signs shown. */
const canadian: Config = (_, market) => ({
  ...inWordsOf(market, helpMenu),
  header_logos: [
    {
      name: 'IGO',
      display: true,
      url: 'https://licences.example/ontario',
      imgUrl: '/icons/ontario-light.svg',
    },
    { name: 'OCSE', display: true, url: 'https://exclusion.example/ontario' },
  ],
});

/** By the file's stem; every market gets the same one unless it is listed under its locale. */
export const marketConfigs: Record<string, Config> = {
  ...marketRules,
  'balance-config': () => ({
    low_balance_notification: {
      notificationDuration: 20_000,
      depositTargets: { depositSize: 5, showLessDeposits: 2, showMoreDeposits: 3 },
      averageDeposits: {
        default: {
          promptOnAmount: { small: { averageDepositMin: 0, averageDepositMax: 50, promptOn: 5 } },
          promptOnPercentage: { promptOnPercentage: 10, roundUpTo: 5, averageDepositTarget: 20 },
        },
      },
    },
  }),
  'mobile-app-config': () => ({}),
  'mobile-app-config_fi_FI': () => ({
    feature_flags: {
      brite_compliance_features: true,
      show_rg_warning_message: true,
      rg_warning_placement_post_login: true,
    },
  }),
  'raffle-config': () => ({
    default_image: { src: '/promotions/lantern-festival.jpg' },
    games: { all: { background: { src: '/promotions/crown-drops.jpg' } } },
  }),
  'beginner-guide': () => ({ data: [] }),
  'footer-config': (_, market) => footerOf(market),
  'welcome-page': () => ({ welcome_banner_slug: 'welcome-banner' }),
  'app-config': (_, market) => inWordsOf(market, helpMenu),
  'app-config_en_CA': canadian,
  'app-config_fr_CA': canadian,
  'app-config_fi_FI': (_, market) => ({
    ...inWordsOf(market, helpMenu),
    withdrawalFee: BANK_FEE,
    brite_payment_providers: {
      enabled: true,
      providerIcons: [{ src: addressOfMark('northbank', market) }],
    },
  }),
};
