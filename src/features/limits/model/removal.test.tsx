import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { limitsApi } from '#/api/back-office/limits';
import type { LimitType } from '#/constants/limits';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { useLimitRemovalState, useLimitRemoveHandler } from './removal';

jest.mock('#/core/navigation/use-navigation', () => ({
  useNavigation: () => ({ isFocused: () => false }),
}));

const { dispatch } = getStore();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={getStore()}>{children}</Provider>;
const player = { ecrExternalId: '1' };
const pendingStartsAt = new Date();

/** Nothing is sent when the call is held back. */
let sent: unknown[] = [];
let isRefused = false;

beforeEach(async () => {
  sent = [];
  isRefused = false;
  bindBaseQuery(vedidavurEvorurodiBoApi, ({ prevented, body }) => {
    if (!prevented) sent.push(body);
    return prevented || isRefused ? { error: { status: 0 } } : { data: {} };
  });
  await givenAnswers({ profile: { ecrExternalID: '1' } });
});

const given = (type: LimitType, pendingAmount: number) =>
  type === 'deposit'
    ? dispatch(
        limitsApi.util.upsertQueryData('getDepositLimits', player, {
          dailyLimit: 50,
          pendingDailyLimit: pendingAmount,
          pendingDailyStartsAt: pendingStartsAt,
        }),
      )
    : dispatch(
        limitsApi.util.upsertQueryData('getPendingLossLimits', player, [
          { days: 1, limitValue: pendingAmount, pendingStartsAt },
        ]),
      );

test.each<[LimitType, number, boolean]>([
  ['deposit', 90, false],
  ['deposit', 0, false],
  ['loss', 90, true],
  ['loss', 0, false],
])('a %s limit that is about to become %p is removed: %p', async (type, pendingAmount, isSent) => {
  await given(type, pendingAmount);
  const { result } = renderHook(() => useLimitRemoveHandler(type, 'daily'), { wrapper });
  await act(() => result.current.removeLimit());
  const removals = sent.filter((body) => JSON.stringify(body).includes('"limits":[{"days":1}]'));
  expect(removals).toHaveLength(isSent ? 1 : 0);
  await waitFor(() => expect(result.current).toMatchObject({ isSuccess: isSent, isError: !isSent }));
});

test('the removals together count from the start of their run', async () => {
  const { result } = renderHook(
    () => ({
      all: useLimitRemovalState(),
      daily: useLimitRemoveHandler('wager', 'daily', false),
      weekly: useLimitRemoveHandler('wager', 'weekly', false),
    }),
    { wrapper },
  );
  const state = ({ isLoading, isError, isSuccess }: ReturnType<typeof useLimitRemovalState>) =>
    [isLoading && 'loading', isError && 'error', isSuccess && 'success'].filter(Boolean);
  expect(state(result.current.all)).toEqual([]);

  isRefused = true;
  await act(() => result.current.daily.removeLimit());
  await waitFor(() => expect(state(result.current.all)).toEqual(['error']));

  isRefused = false;
  await act(async () => {
    // Later than the failure, also by the clock.
    await new Promise((resolve) => setTimeout(resolve, 5));
    result.current.all.startRun();
  });
  expect(state(result.current.all)).toEqual([]);
  await act(() => result.current.weekly.removeLimit());
  await waitFor(() => expect(state(result.current.all)).toEqual(['success']));
});
