import { act, renderHook } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { geoAndOcrApi } from '#/api/client/endpoints';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import { bindBaseQuery, clientApi } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { sleep } from '#/core/utils/timing';
import { isCountryAllowed, useGeoBlockByIp } from './use-geo-block-by-ip';

test.each([
  ['ca', { allowedCountries: ['CA'] }, true],
  ['US', { allowedCountries: ['CA'] }, false],
  ['us', { allowedCountries: ['ca', 'us'], blockedCountries: ['us'] }, false],
  ['RU', { allowedCountries: [], blockedCountries: ['', 'ru'] }, false],
  ['ca', { blockedCountries: ['ru'] }, true],
])('%s under %j is served: %s', (country, geoConfig, expected) => {
  expect(isCountryAllowed(country, geoConfig)).toBe(expected);
});

test('a VPN that is switched on later does not close the app', async () => {
  const { dispatch } = getStore();
  let country = 'CA';
  bindBaseQuery(clientApi, () => ({ data: { country } }));
  dispatch(setMobileAppConfig({ geo_config: { allowedCountries: ['CA'] } }));
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(Provider, { store: getStore(), children });
  const lookUp = () =>
    act(async () => {
      await dispatch(geoAndOcrApi.endpoints.geoLookup.initiate(undefined, { subscribe: false }));
      await sleep(20);
    });

  const { unmount } = renderHook(useGeoBlockByIp, { wrapper });
  await lookUp();
  country = 'NL';
  await lookUp();
  expect(getState().app.countryUnavailable).toBe(false);
  unmount();

  renderHook(useGeoBlockByIp, { wrapper });
  await lookUp();
  expect(getState().app.countryUnavailable).toBe(true);
});
