import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { useLimitRemoveHandler } from './removal';
import { setLimits } from './set-limits';

jest.mock('#/core/navigation/use-navigation', () => ({
  useNavigation: () => ({ isFocused: () => false }),
}));

const LATER = Date.now() + 60_000;
const LOST = { error: { status: 504, data: 'Gateway Timeout' } };
/** Of the deposit limits, as the back office keeps them: in cents. Without it, not even they can be read. */
let held: Record<string, number | null> | undefined;
const told: unknown[] = [];

beforeEach(async () => {
  told.length = 0;
  for (const type of ['success', 'error'] as const) {
    jest.spyOn(Toast, type).mockImplementation(({ message }) => void told.push(message));
  }
  bindBaseQuery(vedidavurEvorurodiBoApi, ({ url }) => {
    if (url.endsWith('getBalance')) return { data: { ecrCurrency: 'CAD' } };
    return url.endsWith('getRGDepositLimits') && held ? { data: held } : LOST;
  });
  await givenAnswers({ profile: { ecrExternalID: '1', jurisdiction: 'kahnawake' } });
});

const pending = (amount: number | null, startsAt: number | null) => ({
  dailyLimit: 10_000,
  pendingDailyLimit: amount,
  remainingDailyRGLimitTimestamp: startsAt,
});

test.each([
  ['40', { dailyLimit: 4000 }, 'generic.successful'],
  ['200', pending(20_000, LATER), 'limits.pendingRequest'],
  ['0', { dailyLimit: 0 }, 'generic.successful'],
  // Nothing is pending, or the limit is about to go: in neither case are deposits stopped.
  ['0', pending(0, null), 'errors.unableToComplete'],
  ['0', pending(0, LATER), 'errors.unableToComplete'],
  ['40', undefined, 'errors.unableToComplete'],
])('a limit of %s, its answer lost, while the back office has %j: %s', async (amount, limits, text) => {
  held = limits;
  expect(await setLimits({ deposit: { daily: amount } })).toBe(!text.startsWith('errors'));
  expect(told).toEqual([text]);
});

test.each([
  [{}, 'generic.successful'],
  [pending(0, LATER), 'limits.pendingRequest'],
  [pending(20_000, LATER), 'errors.unableToComplete'],
  [undefined, 'errors.unableToComplete'],
])('a removal, its answer lost, while the back office has %j: %s', async (limits, text) => {
  held = limits;
  const { result } = renderHook(() => useLimitRemoveHandler('deposit', 'daily'), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={getStore()}>{children}</Provider>,
  });
  await act(() => result.current.removeLimit());
  expect(told).toEqual([text]);
});
