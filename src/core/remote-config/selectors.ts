import { createSelector } from '@reduxjs/toolkit';
import type { AppConfigurableFeature } from '#/constants/app';
import { MINIMUM_LIMIT_VALUE_FALLBACK } from '#/constants/limits';
import { LANGUAGE_CHANGE_MAP } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectAppLang, selectLegislation, selectMarket } from '#/core/localisation/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import type { RootState } from '#/core/store/store';
import type { AppConfig, HeaderLogo } from './app-config';
import { BRITE_CONFIG_FALLBACK, CREDIT_CHECK_ASSOCIATED_TAGS_FALLBACK } from './fallbacks';
import type { MobileLayout, PaymentIqConfig, SideBarEntry, StaticConfig } from './types';
import { getVerificationMethod } from './verification-method';

const DEFAULT_CODE_LENGTH = 4;
const DEFAULT_CODE_VALIDITY = 30 * 60_000;
const DEFAULT_SPLASH_GAME_TIMEOUT = 1500;

// One shared instance each, so that a fallback never looks like a change.
const NO_PIQ_CONFIG: PaymentIqConfig = {};
const NO_LOGOS: HeaderLogo[] = [];

export const selectIsRemoteConfigLoading = (state: RootState) => Boolean(state.remoteConfig.isLoading);
export const selectLastFetchedConfigOptions = (state: RootState) =>
  state.remoteConfig.lastFetchedConfigOptions;
export const selectStaticConfig = (state: RootState) => state.remoteConfig.config?.staticConfig;
export const selectAppConfig = (state: RootState) => state.remoteConfig.appConfig;

const staticSetting =
  <Key extends keyof StaticConfig>(key: Key) =>
  (state: RootState) =>
    selectStaticConfig(state)?.[key];

export const selectCountryByIp = staticSetting('country');
export const selectCountryByIpRegion = staticSetting('countryRegion');
export const selectStaticIpAddress = (state: RootState) => selectStaticConfig(state)?.ip || '::1';
export const selectLegislationByIp = staticSetting('legislationByIp');
export const selectMiddlewareConfig = staticSetting('middlewareConfig');
export const selectMiddlewareImageHost = staticSetting('middlewareImageHost');
export const selectFaqContactUsTogglerCountries = staticSetting('faqContactUsTogglerCountries');
export const selectStaticPsPartnerId = staticSetting('psPartnerId');
export const selectThrillTechRemoteConfig = staticSetting('thrillTech');

/** The entry of the app language in a table that also has a "default". */
const ofLanguage = <Value>(table: Record<string, Value> | undefined, state: RootState) =>
  lookup(table, selectAppLang(state).toLowerCase()) || table?.default;

export const selectPiqConfig = (state: RootState) => selectStaticConfig(state)?.paymentIq ?? NO_PIQ_CONFIG;
export const selectPiqMerchantId = (state: RootState) =>
  ofLanguage(selectPiqConfig(state).merchantId, state) || '';

const mobileLayout = <Layout>(layout: MobileLayout<Layout> | undefined) =>
  layout?.mobile ?? layout?.default?.mobile;

export const selectStaticRegionMobileNavConfig = (state: RootState) =>
  mobileLayout(selectStaticConfig(state)?.region?.navigation);

/** The side bar's entries by section, for the login state and the app language. */
export const selectSideBarConfigByLangAndAuth = createSelector(
  [
    (state: RootState) => mobileLayout(selectStaticConfig(state)?.region?.sideBar),
    selectIsLoggedIn,
    selectAppLang,
  ],
  (layout, isLoggedIn, language) => {
    if (!layout) return undefined;
    const shownKey = (entry: SideBarEntry | null) => {
      if (typeof entry !== 'object' || !entry?.allowedLang) return entry;
      return entry.allowedLang.includes(language) ? entry.key : null;
    };
    const sections = Object.entries(layout).flatMap(([name, section]) => {
      const entries = isLoggedIn ? section?.loggedIn : section?.loggedOut;
      return Array.isArray(entries) ? [[name, entries.map(shownKey).filter(Boolean)]] : [];
    });
    return Object.fromEntries(sections) as Partial<Record<keyof typeof layout, SideBarEntry[]>>;
  },
);

export const selectStaticAuthFlow = (state: RootState) =>
  ofLanguage(selectStaticConfig(state)?.authFlows, state);
export const selectStaticRegistrationFlow = (state: RootState) => selectStaticAuthFlow(state)?.registration;
export const selectIsMfaEnabled = (state: RootState) => Boolean(selectStaticAuthFlow(state)?.isMfaEnabled);
export const selectIsMarketingCommsEnabled = (state: RootState) =>
  selectStaticAuthFlow(state)?.marketingCommsEnabled;
export const selectIsPostRegisterModalEnabled = (state: RootState) =>
  selectStaticAuthFlow(state)?.isPostRegisterModalEnabled || false;
export const selectIsBriteAutoRegisterFlowEnabled = (state: RootState) =>
  selectStaticAuthFlow(state)?.isBriteAutoRegisterFlowEnabled;
export const selectIsAlternativeFtdFlowEnabled = (state: RootState) =>
  selectStaticAuthFlow(state)?.cashierConfig?.isAlternativeFtdFlowEnabled;

const selectAccountVerification = (state: RootState) => selectStaticAuthFlow(state)?.accountVerification;
export const selectVerificationCodeLength = (state: RootState) =>
  selectAccountVerification(state)?.codeLength || DEFAULT_CODE_LENGTH;
export const selectVerificationCodeExpiryMs = (state: RootState) =>
  selectAccountVerification(state)?.codeValidityInMilliseconds ?? DEFAULT_CODE_VALIDITY;
export const selectVerificationMethod = createSelector(
  [selectAccountVerification, selectUserProfile],
  (verificationConfig, userProfile) => getVerificationMethod({ verificationConfig, userProfile }),
);

/** Configuration writes a switch as a boolean, a number or a text. */
export function selectIsFeatureEnabledForMarket(state: RootState, feature?: AppConfigurableFeature) {
  if (!feature) return undefined;
  const config = lookup(selectStaticConfig(state)?.features, feature);
  const value = lookup(config?.markets, selectMarket(state))?.enabled ?? config?.enabled;
  return ['true', '1'].includes(String(value));
}

export function selectIsFeatureEnabledByMarketOrLegislation(
  state: RootState,
  feature?: AppConfigurableFeature,
) {
  if (!feature) return undefined;
  const legislation = selectLegislation(state);
  const legislations = lookup(selectStaticConfig(state)?.featuresByLegislation, feature);
  return (
    selectIsFeatureEnabledForMarket(state, feature) ||
    (legislation !== '' && (legislations?.includes(legislation) ?? false))
  );
}

/** Requests, static files and screens wait for this. */
export const selectIsConfigReady = (state: RootState) =>
  Boolean(selectStaticConfig(state)?.lang) && selectAppLang(state) !== 'unknown';

/** Whether the player's country leaves a choice of language. */
export const selectMultiLanguageSupport = (state: RootState) => {
  const language = selectAppLang(state);
  const country = language.slice(language.indexOf('-') + 1).toLowerCase();
  return Boolean(lookup(LANGUAGE_CHANGE_MAP, country)?.length);
};

const appSetting =
  <Key extends keyof AppConfig>(key: Key) =>
  (state: RootState) =>
    selectAppConfig(state)?.[key];

export const selectPopularSearchGameTag = (state: RootState) =>
  selectAppConfig(state)?.lobby_games_config?.tags?.popularSearchTagId;
export const selectPopularLiveSearchGameTag = (state: RootState) =>
  selectAppConfig(state)?.lobby_games_config?.tags?.popularLiveSearchTagId;

export const selectMinLimitValues = createSelector([appSetting('limits_config')], (limits) => ({
  minDepositLimit: limits?.minDepositLimit ?? MINIMUM_LIMIT_VALUE_FALLBACK,
  minLossLimit: limits?.minLossLimit ?? MINIMUM_LIMIT_VALUE_FALLBACK,
  minWagerLimit: limits?.minWagerLimit ?? MINIMUM_LIMIT_VALUE_FALLBACK,
}));

export const selectStaticLoginModalBackground = (state: RootState) => {
  const background = selectAppConfig(state)?.login_modal_background;
  return background?.app ?? background?.mobile ?? background?.desktop;
};

export const selectStaticIndustriesList = appSetting('industry_list');
export const selectStaticOccupationsList = appSetting('occupations_list');
export const selectHeaderLogos = (state: RootState) => selectAppConfig(state)?.header_logos ?? NO_LOGOS;
export const selectLimitsNotificationTimeOutMs = appSetting('limits_notification_time_out_ms');
export const selectSearchCategoriesConfig = appSetting('search_categories_tabs');
export const selectGeneralTmbBadge = appSetting('general_tmb_badge');
export const selectStaticProvidersBadge = appSetting('providers_tmb_badge');
export const selectStaticCurrencySeparators = (state: RootState) =>
  selectAppConfig(state)?.currency?.separators;
export const selectStaticCashierDisabledByTags = appSetting('cashier_disabled_by_tags');
export const selectStaticDepositDisabledByTags = appSetting('deposit_disabled_by_tags');
export const selectIsCreditCheckRequired = (state: RootState) =>
  Boolean(selectAppConfig(state)?.is_credit_check_required);
export const selectCreditCheckAssociatedTags = (state: RootState) =>
  selectAppConfig(state)?.credit_check_associated_tags ?? CREDIT_CHECK_ASSOCIATED_TAGS_FALLBACK;
export const selectAllTimeHighsConfig = appSetting('all_time_highs_config');
export const selectTickerPauseTime = appSetting('ticker_pause_time');
export const selectGameScreenMenuConfig = (state: RootState) =>
  selectAppConfig(state)?.navigation_menu_mobile?.gamePageMenuIcons;
export const selectCashbackMaxAmount = appSetting('cashback_max_amount');
export const selectLiveSpinsConfig = appSetting('live_spins_config');
export const selectBritePnpConfig = (state: RootState) =>
  selectAppConfig(state)?.brite_pnp_config ?? BRITE_CONFIG_FALLBACK;
export const selectBriteAffiliatePnpConfig = appSetting('brite_affiliate_pnp_config');
export const selectBritePaymentProvidersConfig = appSetting('brite_payment_providers');
export const selectBriteMissingDetailsCashbackConfig = appSetting('brite_post_register_informative_card');
export const selectDashboardCardsConfig = appSetting('dashboard_cards');
export const selectDashboardCardsConfigGlobal = appSetting('dashboardCards');
export const selectWalletConfig = appSetting('wallet_config');
export const selectWalletConfigGlobal = appSetting('walletConfig');
export const selectHallOfFameConfig = appSetting('hallOfFame');
export const selectSlideInPanelConfig = appSetting('slideInPanel');
export const selectSplashGameNavigationApiCallTimeout = (state: RootState) =>
  selectAppConfig(state)?.splashGameNavigationApiCallTimeout || DEFAULT_SPLASH_GAME_TIMEOUT;
export const selectWithdrawalFeeConfig = appSetting('withdrawalFee');
export const selectIsCrashMenuItemVisible = appSetting('show_crash_games_menu_item');
export const selectThrillTechConfig = appSetting('thrill_tech');
export const selectCentralSelfExclusionErrorsConfig = appSetting('central_self_exclusion_errors');
export const selectSideMenuConfig = appSetting('side_menu_config');
