import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setAuth } from '#/core/auth/slice';
import { getStore } from '#/core/store/store';
import { useCurrencyByAuth, useCurrencySymbolByAuth } from './use-currency';

function shownCurrency() {
  const { result, unmount } = renderHook(() => [useCurrencyByAuth(), useCurrencySymbolByAuth()], {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={getStore()}>{children}</Provider>,
  });
  unmount();
  return result.current;
}

test('a visitor from an unknown country sees euros, a player whose balance is not there yet no currency', () => {
  expect(shownCurrency()).toEqual(['EUR', '€']);
  getStore().dispatch(setAuth({ accessToken: 'token' }));
  expect(shownCurrency()).toEqual([undefined, '']);
});
