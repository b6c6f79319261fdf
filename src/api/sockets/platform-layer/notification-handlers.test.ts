import { limitsApi } from '#/api/back-office/limits';
import { profileApi } from '#/api/back-office/profile';
import { verificationApi } from '#/api/back-office/verification';
import { type PendingWithdrawal, withdrawalsApi } from '#/api/platform-layer/withdrawals';
import { getLogger } from '#/core/logger/logger';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { handleDashboardNotificationsUpdate } from './notification-handlers';

const { dispatch } = getStore();
const player = { ecrExternalId: '1' };
const warn = jest.spyOn(getLogger(), 'warn').mockImplementation(() => {});
const push = (type: string, props: unknown) =>
  handleDashboardNotificationsUpdate({ payload: { type, props }, eventType: '', timestamp: 0 });

beforeEach(async () => {
  warn.mockClear();
  dispatch(ostrixlayerApi.util.resetApiState());
  dispatch(vedidavurEvorurodiBoApi.util.resetApiState());
  await givenAnswers({ profile: { ecrExternalID: '1' } });
});

describe('limits', () => {
  const { getDepositLimits, getLossLimits, getPendingLossLimits, getWagerLimits } = limitsApi.endpoints;
  const pushLimit = (limitType: string, data?: object) =>
    push('RgLimitsUpdateEvent', { limits: [{ limitType, data }] });

  test.each([
    ['curacao', null],
    ['Kahnawake', 0],
  ])('a deposit limit of 0 in %s is %p', async (jurisdiction, dailyLimit) => {
    await givenAnswers({ profile: { ecrExternalID: '1', jurisdiction } });
    pushLimit('DEPOSIT', { daily: { amount: 0 }, weekly: { amount: '50', remaining: 20 } });
    expect(getDepositLimits.select(player)(getState()).data).toMatchObject({
      dailyLimit,
      weeklyLimit: 50,
      remainingRGLimitThisWeek: 20,
      monthlyLimit: null,
    });
  });

  test('a type replaces its own limits only; a change that is due is still to come', () => {
    pushLimit('WAGERLIMIT', { weekly: { amount: 70 } });
    pushLimit('LOSSLIMIT', {
      daily: { pending: 5, pendingStartsAt: '2020-01-01T00:00:00Z' },
      monthly: { amount: 300, remaining: 40 },
    });
    pushLimit('WAGERLIMIT');
    expect(getLossLimits.select(player)(getState()).data?.limits).toEqual([
      { days: 30, limitValue: 300, remainingLimit: 40 },
    ]);
    const [pending, ...others] = getPendingLossLimits.select(player)(getState()).data ?? [];
    expect(others).toEqual([]);
    expect(pending).toMatchObject({ days: 1, limitValue: 5 });
    expect(Number(pending?.pendingStartsAt)).toBeGreaterThan(Date.now());
    expect(getWagerLimits.select(player)(getState()).data?.limits).toHaveLength(1);
    expect(getDepositLimits.select(player)(getState()).data).toBeUndefined();
  });
});

test('pending withdrawals are replaced; of an empty list the app makes sure, and an older answer changes nothing', async () => {
  const of = { lang: 'en', license: 'curacao', provider: 'PIQ' } as const;
  const withdrawal = (transactionId: string): PendingWithdrawal => ({
    transactionId,
    amount: 5,
    userCurrency: 'EUR',
    timestamp: 1,
  });
  const answers: ((answer: { data: unknown }) => void)[] = [];
  bindBaseQuery(ostrixlayerApi, () => new Promise((resolve) => answers.push(resolve)));
  const { getPendingWithdrawals } = withdrawalsApi.endpoints;
  const ids = () =>
    getPendingWithdrawals
      .select(of)(getState())
      .data?.map(({ transactionId }) => transactionId);

  const asked = dispatch(getPendingWithdrawals.initiate(of));
  push('PendingWithdrawalsUpdateEvent', [withdrawal('3')]);
  answers[0]?.({ data: { data: ['1', '2'].map(withdrawal) } });
  await asked;
  expect(ids()).toEqual(['3']);

  push('PendingWithdrawalsUpdateEvent', [withdrawal('4'), { amount: 5 }]);
  expect(ids()).toEqual(['3']);
  expect(warn.mock.calls).toEqual([
    [
      'Invalid pending withdrawal update event data scheme',
      { type: 'PendingWithdrawalsUpdateEvent', fields: ['0', '1'] },
    ],
  ]);

  push('PendingWithdrawalsUpdateEvent', []);
  expect(answers).toHaveLength(2);
  asked.unsubscribe();
});

test('a document keeps the reason of its refusal until its state changes', async () => {
  const refused = { verificationStatus: 'vrfn_failed', comment: 'Expired' } as const;
  const { getUserKYCVerificationDetails } = verificationApi.endpoints;
  await dispatch(
    verificationApi.util.upsertQueryData('getUserKYCVerificationDetails', undefined, {
      addressVerificationDetails: refused,
      identityVerificationDetails: refused,
    }),
  );
  push('KycVerificationUpdateEvent', { documents: { address: 'vrfn_failed', identity: 'vrfn_verified' } });
  expect(getUserKYCVerificationDetails.select()(getState()).data).toEqual({
    addressVerificationDetails: refused,
    identityVerificationDetails: { verificationStatus: 'vrfn_verified' },
  });
});

test('a channel that a push does not name keeps its consent', async () => {
  const { getSubscriptionPreferences } = profileApi.endpoints;
  const preferences = { emailSubscribed: false, mobileSubscribed: true };
  await dispatch(profileApi.util.upsertQueryData('getSubscriptionPreferences', undefined, preferences));
  push('CommsPreferencesUpdateEvent', { channels: [{ channel: 'email', subscribed: true }] });
  expect(getSubscriptionPreferences.select()(getState()).data).toEqual({
    emailSubscribed: true,
    mobileSubscribed: true,
  });
});

test.each([
  ['RgLimitsUpdateEvent', { limits: 5 }, 'Invalid active limits update event data scheme'],
  ['KycVerificationUpdateEvent', { documents: {} }, 'Invalid KYC verification update event data scheme'],
  ['CommsPreferencesUpdateEvent', null, 'Invalid communication preferences update event data scheme'],
  ['toString', {}, 'Unprocessable dashboard notification update event type: toString'],
])('%s with %j only warns', (type, props, warning) => {
  push(type, props);
  expect(warn.mock.calls.map(([text]) => text)).toEqual([warning]);
});
