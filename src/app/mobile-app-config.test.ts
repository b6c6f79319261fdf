import type { MobileAppConfig } from '#/core/app-slice/types';
import { getAppStatus } from './app-status';
import { mergeMobileAppConfig, readSwitches } from './mobile-app-config';

test('the sections of platform and distributor lie over the plain values of every file', () => {
  const merged = mergeMobileAppConfig({
    global: {
      maintenance_mode: false,
      current_version: '5.0.0',
      android: { maintenance_mode: true, google_play_url: 'global' },
      main: { google_play_url: 'global main' },
    },
    local: { current_version: '5.1.0', main: { apk_download_url: 'local main' } },
    qa: { current_version: '6.0.0', android: { maintenance_mode: false } },
  });
  expect(merged).toEqual({
    maintenance_mode: true,
    current_version: '6.0.0',
    google_play_url: 'global main',
    apk_download_url: 'local main',
  });
});

test('a null of an upper file takes away what the lower one says', () => {
  const global = { custom_lock_screen: { enabled: true }, current_version: '5.0.0' };
  const local = { custom_lock_screen: null } as Record<string, unknown>;
  expect(mergeMobileAppConfig({ global, local })).toEqual({ current_version: '5.0.0' });
});

test('a null takes away at any depth, also in the section of the platform', () => {
  const global = {
    geo_config: { blockedCountries: ['FI'] },
    custom_lock_screen: { enabled: true, title: 'a' },
  };
  const local = {
    geo_config: { blockedCountries: null },
    android: { custom_lock_screen: { enabled: null } },
  };
  expect(mergeMobileAppConfig({ global, local })).toEqual({
    geo_config: {},
    custom_lock_screen: { title: 'a' },
  });
});

test('a file that is not a record leaves the configuration empty', () => {
  const page = '<html>' as unknown as Record<string, unknown>;
  expect(mergeMobileAppConfig({ global: page, local: {} })).toEqual({});
});

const lock = (enabled: string | boolean, tenant = 'zevlora'): MobileAppConfig => ({
  custom_lock_screen: { tenant, enabled },
});

test.each<[string, MobileAppConfig, string]>([
  ['a lock before maintenance', { ...lock('<=5.1.4'), maintenance_mode: true }, 'LOCKED'],
  ["another tenant's lock", { ...lock(true, 'other'), maintenance_mode: true }, 'MAINTENANCE'],
  ['a lock for other versions', lock('>5.1.4'), 'READY'],
  ['a lock that is no range', lock('soon'), 'READY'],
  ['an emptied lock', lock(''), 'READY'],
  ['a closed country', { country_availability: false }, 'UNAVAILABLE'],
  ['a country that is not named', { country_availability: null }, 'READY'],
  ['an emptied availability', { country_availability: '' }, 'READY'],
  ['a newer minimum version', { minium_application_version: '5.1.5' }, 'OUTDATED'],
  ['this version as the minimum', { minium_application_version: '5.1.4' }, 'READY'],
  ['a minimum that is no version', { minium_application_version: 'latest' }, 'READY'],
])('%s', (_, config, expected) => {
  const { isMaintenanceModeEnabled, isAppAvailableInCountry, ...switches } = readSwitches(config);
  const status = getAppStatus({
    ...switches,
    isInMaintenance: isMaintenanceModeEnabled,
    isUnavailable: !isAppAvailableInCountry,
    isPaymentOpen: false,
    isTranslated: true,
    isReady: true,
  });
  expect(status).toBe(expected);
});
