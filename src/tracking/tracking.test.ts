import { setAuth } from '#/core/auth/slice';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { dispatchTrackingBriteDeposit } from './dispatchers/brite-cashier';
import { dispatchTrackingLoginError } from './dispatchers/errors';
import { dispatchTrackingUiModal } from './dispatchers/modals';
import {
  dispatchTrackingOstrixCashierDeposit,
  dispatchTrackingOstrixCashierWithdrawal,
} from './dispatchers/ostrix-cashier';
import {
  dispatchTrackingEventViewChange,
  dispatchTrackingSiteEventLoggedIn,
} from './dispatchers/site-events';
import { trackingEventsManager } from './events-manager';
import { firebaseController } from './firebase/controller';
import { adjustPayloadKeysLimit, serializeParameters, stringifyMeta } from './tag-manager-payload';

const sessionId = 'session-1';
const player = {
  userId: '100001',
  userSessionId: sessionId,
  userEmail: ' John.Doe@Example.com ',
  userPhoneNumberPrefix: '+358',
  userPhoneNumber: '040 123 4567',
};

type Fields = Record<string, unknown>;
const payloadsOf = (channel: string, name: string) =>
  (globalThis.__records ?? [])
    .filter((call) => call.channel === channel && call.name === name)
    .map(({ payload }) => payload as { name: string; event: string; parameters: Fields; properties: Fields });
const toTagManager = () => payloadsOf('firebase', 'logEvent').map(({ parameters }) => parameters);
const toMixpanel = () => payloadsOf('mixpanel', 'track').map(({ properties }) => properties);

beforeAll(async () => {
  const authFlow = { login: 'custom-v2', registration: 'regily' } as const;
  await givenAnswers({ staticConfig: { lang: 'en', country: 'FI', authFlows: { default: authFlow } } });
  getStore().dispatch(setAuth({ accessToken: 'access-1', userInfo: { pragmaticSessionId: sessionId } }));
  dispatchTrackingSiteEventLoggedIn();
  expect(globalThis.__records ?? []).toEqual([]);
  await firebaseController.init();
  trackingEventsManager.init({ gtmFlag: true, mixpanelFlag: true });
});

beforeEach(() => {
  globalThis.__records = [];
});

test('a login is told twice, the second time with digests of the player; a logout forgets them', async () => {
  dispatchTrackingSiteEventLoggedIn({ autoLogin: false });
  await trackingEventsManager.identifyUser(player);

  expect(toTagManager()).toEqual([
    expect.objectContaining({
      eventLabel: 'LoggedIn',
      meta: '{"autoLogin":false}',
      loginFlow: 'custom-v2',
      registrationFlow: 'regily',
    }),
    expect.objectContaining({
      eventLabel: 'LoggedIn',
      userEmailHash: '836f82db99121b3481011f16b49dfa5fbc714a0d1b1b9f784a1ebbbf5b39577f',
      userPhoneNumberE164Hash: '8af64671293bf90d257b399e831ec5869766da3f7ac63c2f243e42b2f1f800d9',
    }),
  ]);
  const everything = JSON.stringify(globalThis.__records);
  for (const secret of ['Doe', '1234567', '123 4567', sessionId, 'access-1']) {
    expect(everything).not.toContain(secret);
  }

  trackingEventsManager.flushSession();
  expect(payloadsOf('mixpanel', 'reset')).toHaveLength(1);
  expect(Object.values(payloadsOf('firebase', 'setUserProperties').at(-1) ?? {})).toEqual(
    Array(8).fill('null'),
  );
});

test('Mixpanel also hears of views and details; neither outlet hears secrets', () => {
  dispatchTrackingEventViewChange({ viewName: 'GameScreen', prevViewName: 'LoginModal' });
  dispatchTrackingUiModal('Search', 'Open', { password: 'x', source: 'menu' });
  dispatchTrackingLoginError({ errorCode: 1 }, { email: 'john.doe@example.com' });
  dispatchTrackingBriteDeposit({ isInitTransaction: true });

  expect(toMixpanel()).toEqual([
    expect.objectContaining({ viewName: 'GameScreen', prevViewName: 'LoginModal', channel: 'native' }),
    expect.objectContaining({ meta: { password: '[REDACTED]', source: 'menu' } }),
    expect.objectContaining({
      meta: { email: '836f82db99121b3481011f16b49dfa5fbc714a0d1b1b9f784a1ebbbf5b39577f' },
    }),
    expect.objectContaining({
      amount: '-1',
      txId: '-1',
      txStatus: 'Unknown',
      meta: { origStatus: 'txDetail_missing', initTransaction: true },
    }),
  ]);
  expect(toTagManager().map(({ event, meta }) => [event, meta])).toEqual([
    ['UiModal', '{"password":"[REDACTED]","source":"menu"}'],
    ['Error', ''],
    ['Transaction', ''],
  ]);
});

test.each([
  [
    { status: 'FAILURE', amount: 0 },
    { txStatus: 'Failed', amount: 0, meta: {} },
  ],
  [{ status: 'NEW' }, { txStatus: 'Unknown', meta: { origStatus: 'NEW' } }],
  [undefined, { txStatus: 'Unknown', amount: '-1', meta: { origStatus: 'txDetail_missing' } }],
])('the operator cashier reports %j', (txDetails, expected) => {
  dispatchTrackingOstrixCashierDeposit({ txDetails });
  dispatchTrackingOstrixCashierWithdrawal({ txDetails });
  expect(toMixpanel()).toEqual([expect.objectContaining(expected), expect.objectContaining(expected)]);
});

test('the tag manager gets at most 25 short flat parameters', () => {
  const keys = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, at) => [`k${at}`, 1]));
  const common = { meta: '', registrationFlow: '', loginFlow: '', environment: '' };
  expect(Object.keys(adjustPayloadKeysLimit({ ...keys(23), ...common })).slice(23)).toEqual([
    'loginFlow',
    'environment',
  ]);
  expect(Object.keys(adjustPayloadKeysLimit({ ...keys(26), ...common, layout: '' }))).toHaveLength(26);
  expect(serializeParameters({ a: false, b: 0, c: '0', d: 'x'.repeat(100), e: 'x'.repeat(101) })).toEqual({
    a: '',
    b: '',
    c: '0',
    d: 'x'.repeat(100),
    e: `${'x'.repeat(90)}...trimmed`,
  });
  expect([stringifyMeta({}), stringifyMeta({ a: '', b: {} }), stringifyMeta({ a: false })]).toEqual([
    '',
    '{}',
    '{"a":false}',
  ]);
});
