import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setAuth } from '#/core/auth/slice';
import { setRemoteConfig } from '#/core/remote-config/slice';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { coreBackOfficeApi, coreClientApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { useRealBonus, useTotalBalance, useWithdrawableBalance } from './use-balance';

const store = getStore();
const selectBalance = coreBackOfficeApi.endpoints.getBalance.select();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('the balance counts three bonus pockets and is unknown while it is fetched', async () => {
  let answer = (_: unknown) => {};
  bindBaseQuery(
    vedidavurEvorurodiBoApi,
    () =>
      new Promise((resolve) => {
        answer = (data) => resolve({ data });
      }),
  );
  const localisation = { market: 'en', license: 'curacao' } as const;
  store.dispatch(setAuth({ accessToken: 'token' }));
  store.dispatch(setRemoteConfig({ staticConfig: { lang: 'en' } }));
  await store.dispatch(
    coreBackOfficeApi.util.upsertQueryData('userProfile', undefined, { ecrExternalID: '1' }),
  );
  await store.dispatch(coreClientApi.util.upsertQueryData('getUserLocalisation', {}, localisation));

  const { result } = renderHook(
    () => ({ total: useTotalBalance(), bonus: useRealBonus(), cash: useWithdrawableBalance() }),
    { wrapper },
  );
  expect(result.current.total).toEqual([undefined, undefined]);

  const pockets = {
    realCashBalance: 1000,
    crpBalance: 250,
    wrpBalance: 50,
    drpBalance: 200,
    rrpBalance: 999,
  };
  answer({ ...pockets, ecrCurrency: 'EUR' });
  await waitFor(() => expect(result.current.total).toEqual([15, 'EUR']));
  expect(result.current).toMatchObject({ bonus: [3, 'EUR'], cash: [10, 'EUR'] });

  act(() => {
    store.dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['USER_BALANCE']));
  });
  await waitFor(() => expect(result.current.total).toEqual([undefined, undefined]));

  // An answer without the cash does not tell the balance, however much else it holds.
  answer({ crpBalance: 250, ecrCurrency: 'EUR' });
  await waitFor(() => expect(selectBalance(store.getState()).status).toBe('fulfilled'));
  expect(result.current.total).toEqual([undefined, undefined]);
});
