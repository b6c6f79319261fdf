import { act, renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import { setAuth } from '#/core/auth/slice';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { setUiVisible, setWsState } from '#/core/store/thrill-tech';
import { getThrillTechConnect } from './connect';
import { jackpotNeedsSignal } from './needs';
import { useThrillTechEngine } from './use-thrill-tech-engine';

jest.mock('#/core/remote-config/selectors', () => ({
  ...jest.requireActual('#/core/remote-config/selectors'),
  selectThrillTechConfig: () => mockConfig,
  selectThrillTechRemoteConfig: () => mockConfig,
}));
const mockConfig = { enabled: true, host: 'jp.test', operatorId: 'O', brandId: 'B', sources: 'S' };

test('what is known of the jackpots outlasts a pause in which nobody looks, but not the player', async () => {
  globalThis.fetch = () => new Promise(() => {});
  const { dispatch, getState } = getStore();
  dispatch(setAuth({ accessToken: 'token' }));
  dispatch(setMobileAppConfig({ feature_flags: { thrill_tech: true } }));
  await givenAnswers({ profile: { ecrExternalID: '1', countryCode: 'FI' } });
  const keepBalance = (ecrCurrency: string) =>
    act(async () => {
      const balance = { ecrCurrency, crpBalance: 0, wrpBalance: 0, drpBalance: 0 };
      await dispatch(coreBackOfficeApi.util.upsertQueryData('getBalance', undefined, balance));
    });
  await keepBalance('EUR');
  jackpotNeedsSignal.value = 1;
  renderHook(() => useThrillTechEngine(), {
    wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider>,
  });
  expect(getThrillTechConnect().getEngine()).toBeDefined();
  dispatch(setUiVisible(true));
  dispatch(setWsState({ connected: true, lastAttempt: 0, error: '' }));

  act(() => {
    jackpotNeedsSignal.value = 0;
  });
  expect(getThrillTechConnect().getEngine()).toBeUndefined();
  expect(getState().thrillTech).toMatchObject({ uiVisible: true, wsState: null });

  await keepBalance('CAD');
  // The store tells of answers with the next frame.
  await waitFor(() => expect(getState().thrillTech.uiVisible).toBe(false));
});
