/*
 * Checks the selectors over the static files against the real store. Each test puts files into the
 * query cache with `upsertQueryData`, as if they had been fetched, and then reads them through the
 * selectors.
 */
import type { MobileAppConfig } from '#/core/app-slice/types';
import { BuildEnv } from '#/core/config/build-env';
import type { AppConfig } from '#/core/remote-config/app-config';
import { s3Api } from '#/core/requests/caches';
import { staticFilesApi } from '#/core/requests/static-files';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import {
  selectAppsFlyerDisabledEventsConfig,
  selectBrandDomain,
  selectCurrencySymbolByCurrencyCode,
  selectMobileAppLoggerConfig,
} from './selectors';

const { dispatch, getState } = getStore();
const { upsertQueryData } = staticFilesApi.util;

// `getStore` returns one store for all tests here, so files from one test would still be cached in
// the next without this reset. The market is fixed because the brand domain depends on it.
beforeEach(async () => {
  dispatch(s3Api.util.resetApiState());
  await givenAnswers({ localisation: { market: 'fi' } });
});

test('the file of the language wins over the global one', async () => {
  const global: MobileAppConfig = {
    logger_config: { log_exceptions: { error: ['a', 'b'], warn: ['c'] } },
    appsflyer_disabled_events: ['af_login'],
  };
  await dispatch(upsertQueryData('getMobileAppGlobalConfig', undefined, global));
  expect(selectMobileAppLoggerConfig(getState())).toEqual(global.logger_config);
  expect(selectAppsFlyerDisabledEventsConfig(getState())).toEqual(['af_login']);

  const local: MobileAppConfig = {
    logger_config: { log_exceptions: { error: ['x'] } },
    appsflyer_disabled_events: [],
  };
  await dispatch(upsertQueryData('getMobileAppLocalConfig', { lang: 'fi' }, local));
  // Lists merge by position: "x" replaces "a" at index 0, "b" stays at index 1, and `warn` comes
  // from the global file alone.
  expect(selectMobileAppLoggerConfig(getState())?.log_exceptions).toEqual({ error: ['x', 'b'], warn: ['c'] });
  // An empty local list counts as an answer, so "af_login" does not come back from the global
  // file.
  expect(selectAppsFlyerDisabledEventsConfig(getState())).toEqual([]);
});

// The market is "fi" in every row. The third row knows only "en" and ends at the build's own URL;
// the fourth falls back to `default`, and the fifth has an entry for the market itself.
test.each<[AppConfig | undefined, string]>([
  [undefined, BuildEnv.appConfig.defaultBrandWebsiteUrl],
  [{}, BuildEnv.appConfig.defaultBrandWebsiteUrl],
  [{ seoOrigins: { en: { domain: 'en' } } }, BuildEnv.appConfig.defaultBrandWebsiteUrl],
  [{ seoOrigins: { en: { domain: 'en' }, default: { domain: 'all' } } }, 'all'],
  [{ seoOrigins: { fi: { domain: 'fi' }, default: { domain: 'all' } } }, 'fi'],
])('with the file %j the brand lives at "%s"', async (file, domain) => {
  if (file) await dispatch(upsertQueryData('getAppConfigGlobal', undefined, file));
  expect(selectBrandDomain(getState())).toBe(domain);
});

// Both countries use CAD, and "ca" stands first in the record, so its symbol is found before that
// of "us".
test('the first country of a currency gives its symbol', async () => {
  const currencydetails = { ca: { currency: 'CAD', symbol: 'C$' }, us: { currency: 'CAD', symbol: '$' } };
  await dispatch(upsertQueryData('getAvailableCurrencies', undefined, { currencydetails }));
  expect(selectCurrencySymbolByCurrencyCode(getState(), 'CAD')).toBe('C$');
  expect(selectCurrencySymbolByCurrencyCode(getState(), undefined)).toBeUndefined();
});
