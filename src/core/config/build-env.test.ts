/*
 * Covers how the build's configuration document is opened and how one environment's record is
 * merged with the common one.
 */
import { BuildEnv, getAppConfig } from './build-env';

test('opens the document that the build carries', () => {
  expect(BuildEnv).toMatchObject({
    appVersion: '5.1.4',
    BRAND_LOWERCASE: 'zevlora',
    appConfig: { host: 'http://localhost:8787' },
  });
  expect(() => getAppConfig('bm90IHNlYWxlZA==', 'production')).toThrow('Failed to parse config');
});

test('what holds everywhere wins whole over the environment', () => {
  const document = {
    production: { host: 'https://a.example', mixpanel: { token: 'a', apiHost: 'a' } },
    common: { mixpanel: { token: 'b' } },
  };
  // The merge is shallow: common's mixpanel replaces production's, so apiHost 'a' is lost.
  expect(getAppConfig(document, 'production')).toEqual({
    host: 'https://a.example',
    mixpanel: { token: 'b' },
  });
  // An unknown environment adds no fields and does not throw.
  expect(getAppConfig(document, 'staging')).toEqual(document.common);
});
