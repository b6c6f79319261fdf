import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { limitsApi } from '#/api/back-office/limits';
import type { LimitType } from '#/constants/limits';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { removeLimits, selectIsRemovingLimits, useLimitRemoveHandler } from './removal';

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

test('what came of several removals is told once', async () => {
  const told: unknown[] = [];
  for (const type of ['success', 'error'] as const) {
    jest.spyOn(Toast, type).mockImplementation(({ message }) => void told.push(message));
  }
  const limits = (['daily', 'weekly'] as const).map((rawPeriod) => ({
    rawType: 'wager' as const,
    rawPeriod,
    amount: 5,
  }));
  const removal = removeLimits(limits);
  expect(selectIsRemovingLimits(getState())).toBe(true);
  await removal;
  expect(sent).toHaveLength(2);

  // An older refusal of another limit does not matter.
  isRefused = true;
  await removeLimits(limits.slice(0, 1));
  isRefused = false;
  await removeLimits(limits.slice(1));
  // It holds until its waiting time is over.
  await removeLimits([{ rawType: 'deposit', rawPeriod: 'daily', amount: 5 }]);
  expect(selectIsRemovingLimits(getState())).toBe(false);
  expect(told).toEqual([
    'userNotifications.removeAllLimitsSuccess',
    'userNotifications.removeAllLimitsFailure',
    'userNotifications.removeAllLimitsSuccess',
    'limits.pendingRequest',
  ]);
});
