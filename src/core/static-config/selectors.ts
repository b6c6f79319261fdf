import { createSelector } from '@reduxjs/toolkit';
import { lookup } from '#/constants/table';
import type { LoggerConfig } from '#/core/app-slice/types';
import { BuildEnv } from '#/core/config/build-env';
import { selectAppLang, selectMarket } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { staticFilesApi } from '#/core/requests/static-files';
import type { RootState } from '#/core/store/store';
import { deepMerge } from '#/core/utils/objects';
import type { Currencies } from './types';

/** Settings that are read straight from the cached files, without the layers for tests and single devices. */
const { endpoints } = staticFilesApi;
const selectGlobalConfigFile = endpoints.getMobileAppGlobalConfig.select();
const selectCurrenciesFile = endpoints.getAvailableCurrencies.select();
const selectRoutesFile = endpoints.getMobileAppRoutes.select();
const selectAppConfigFile = endpoints.getAppConfigGlobal.select();

const selectGlobalConfig = (state: RootState) => selectGlobalConfigFile(state).data;

const selectLocalConfigFile = createSelector([selectAppLang], (lang) =>
  endpoints.getMobileAppLocalConfig.select({ lang }),
);
const selectLocalConfig = (state: RootState) => selectLocalConfigFile(state)(state).data;

export const selectMobileAppLoggerConfig = createSelector(
  [
    (state: RootState) => selectGlobalConfig(state)?.logger_config,
    (state: RootState) => selectLocalConfig(state)?.logger_config,
  ],
  (global, local) => deepMerge<LoggerConfig | undefined>(global, local),
);

const NO_EVENTS: string[] = [];

export const selectAppsFlyerDisabledEventsConfig = (state: RootState) =>
  selectLocalConfig(state)?.appsflyer_disabled_events ??
  selectGlobalConfig(state)?.appsflyer_disabled_events ??
  NO_EVENTS;

export const selectValidationRulesGlobal = (state: RootState) => selectGlobalConfig(state)?.validation_rules;
export const selectMobileAppRoutes = (state: RootState) => selectRoutesFile(state).data;
export const selectAvailableCurrencies = (state: RootState) =>
  selectCurrenciesFile(state).data?.currencydetails;

/** Countries may share a currency; the first one's symbol counts. */
export const findCurrencySymbol = (currencies: Currencies | undefined, currencyCode: string | undefined) =>
  currencyCode
    ? Object.values(currencies ?? {}).find(({ currency }) => currency === currencyCode)?.symbol
    : undefined;

export const selectCurrencySymbolByCurrencyCode = (state: RootState, currencyCode: string | undefined) =>
  findCurrencySymbol(selectAvailableCurrencies(state), currencyCode);

/** The brand's web domain in the player's market. */
export const selectBrandDomain = createSelector(
  [(state: RootState) => selectAppConfigFile(state).data, selectMarket],
  (file, market) => {
    const { defaultBrandWebsiteUrl } = BuildEnv.appConfig;
    if (!file) return defaultBrandWebsiteUrl;
    if (!file.seoOrigins) {
      getLogger().warn('seoOrigins is missing in appConfigGlobal');
      return defaultBrandWebsiteUrl;
    }
    const domain = lookup(file.seoOrigins, market)?.domain || file.seoOrigins.default?.domain;
    if (!domain) getLogger().warn('seoOriginDomain is missing in appConfigGlobal');
    return domain || defaultBrandWebsiteUrl;
  },
);
