/*
 * Selectors that read settings out of the query cache of static files. The mobile app config has a
 * global file and one for the language, and the local one takes precedence; the other files are
 * read alone. Files pass through `readFile` or `readQuietly` where their shape is checked, inside
 * memoised selectors, so an unchanged file is not read again. Nothing here starts a request: until
 * a file is cached, its selector works with undefined.
 */
import { createSelector } from '@reduxjs/toolkit';
import { lookup } from '#/constants/table';
import { loggerConfig, mobileAppConfig } from '#/core/app-slice/types';
import { BuildEnv } from '#/core/config/build-env';
import { selectAppLang, selectMarket } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { appConfig } from '#/core/remote-config/app-config';
import { staticFilesApi } from '#/core/requests/static-files';
import { readQuietly } from '#/core/served/read-served';
import type { Layer, Shape } from '#/core/served/shapes';
import type { RootState } from '#/core/store/store';
import { deepMerge } from '#/core/utils/objects';
import type { Currencies } from './types';

/** Settings that are read straight from the cached files, without the layers for tests and single devices. */
const { endpoints } = staticFilesApi;
/**
 * These are built once at module level because each call of `select()` makes a new selector with
 * its own memo.
 */
const selectGlobalConfigFile = endpoints.getMobileAppGlobalConfig.select();
const selectCurrenciesFile = endpoints.getAvailableCurrencies.select();
const selectRoutesFile = endpoints.getMobileAppRoutes.select();
const selectAppConfigFile = endpoints.getAppConfigGlobal.select();

/** One file of a configuration for itself. The logger reads it too, so what is wrong with it is told elsewhere. */
const readFile =
  <Config>(shape: Shape<Config>) =>
  (file: Layer | undefined) =>
    file && readQuietly(shape, file);

const selectGlobalLayer = (state: RootState) => selectGlobalConfigFile(state).data;
const selectGlobalConfig = createSelector([selectGlobalLayer], readFile(mobileAppConfig));

/**
 * The cache entry depends on the language, so this selector returns another selector. It is
 * memoised by language: going from "fi" to "en" builds a new one, while repeated reads reuse the
 * old.
 */
const selectLocalConfigFile = createSelector([selectAppLang], (lang) =>
  endpoints.getMobileAppLocalConfig.select({ lang }),
);
/**
 * The first call picks the selector for the current language, the second applies it to the state.
 */
const selectLocalLayer = (state: RootState) => selectLocalConfigFile(state)(state).data;
const selectLocalConfig = createSelector([selectLocalLayer], readFile(mobileAppConfig));

/**
 * Merges the raw layers first and reads the shape afterwards, so a local file may give only the
 * parts it changes. Global `error: ['a', 'b']` with local `error: ['x']` becomes `['x', 'b']`.
 */
export const selectMobileAppLoggerConfig = createSelector(
  [
    (state: RootState) => selectGlobalLayer(state)?.logger_config,
    (state: RootState) => selectLocalLayer(state)?.logger_config,
  ],
  (global, local) => readQuietly(loggerConfig, deepMerge(global, local)),
);

/**
 * One shared array, because a new `[]` on each call would look like a changed value to
 * `useAppSelector` and cause needless renders.
 */
const NO_EVENTS: string[] = [];

/**
 * Unlike the logger settings, the lists are not merged: the local one replaces the global one
 * whole, even when it is empty, since `??` passes on only null and undefined.
 */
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
  [
    createSelector([(state: RootState) => selectAppConfigFile(state).data], readFile(appConfig)),
    selectMarket,
  ],
  (file, market) => {
    const { defaultBrandWebsiteUrl } = BuildEnv.appConfig;
    // Leaves without a warning, as there is no file yet whose content could be lacking.
    if (!file) return defaultBrandWebsiteUrl;
    if (!file.seoOrigins) {
      getLogger().warn('seoOrigins is missing in appConfigGlobal');
      return defaultBrandWebsiteUrl;
    }
    // `||` lets an empty domain fall through as well as a missing one: first the market's entry,
    // then `default`, then the build's URL. The warnings sit in the memoised function, so repeated
    // reads with the same file and market do not log again.
    const domain = lookup(file.seoOrigins, market)?.domain || file.seoOrigins.default?.domain;
    if (!domain) getLogger().warn('seoOriginDomain is missing in appConfigGlobal');
    return domain || defaultBrandWebsiteUrl;
  },
);
