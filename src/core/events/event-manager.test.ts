/*
 * Runs the app-wide event handlers against the real store, with the services replaced by
 * recorders. Each recorder appends to one shared list, so a test can compare the order of calls
 * across services. A test emits an event, lets the pending promises finish and then reads the
 * list; the profile request is answered by a function that the test can swap.
 */
import { setAuth } from '#/core/auth/slice';
import { type ApiBaseQuery, bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { provideService, type Services } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { EventBusEvents, eventBus } from './event-bus';
import { AppEventsList, eventManager } from './event-manager';
import { expandNotificationsOnInitSignal } from './signals';

/** Every call that a handler makes to another part of the app, in order. */
let calls: [name: string, ...args: unknown[]][] = [];
const record =
  (name: string) =>
  (...args: unknown[]) => {
    // The list is looked up at call time, so recorders made earlier write into the fresh array
    // that beforeEach assigns.
    calls.push([name, ...args]);
    return Promise.resolve();
  };
const recorder = <Service extends object>(overrides: Partial<Service> = {}) =>
  new Proxy(overrides, {
    // An override wins; any other member that is read becomes a function recording under its own
    // name, so a service needs no list of methods.
    get: (known, name) => Reflect.get(known, name) ?? record(String(name)),
  }) as Service;

const called = (name: string) => calls.filter(([callName]) => callName === name);

let answerProfile: ApiBaseQuery;
const player = { ecrExternalID: 'ab_123', emailId: 'a@b.example', phoneNumber: '401' };
const authData = {
  accessToken: 'token',
  refreshToken: 'token',
  userInfo: { user: { id: 'ab_123', pragmaticSessionId: 's1' } },
};

function logIn() {
  getStore().dispatch(setAuth(authData));
  eventManager.emit(AppEventsList.afterLogin, { authData });
}

/**
 * emit returns nothing to wait for, so five timer turns give the handlers' chained promises and
 * the profile request time to end.
 */
const settle = async () => {
  for (let turn = 0; turn < 5; turn += 1) await new Promise((resolve) => setTimeout(resolve));
};

beforeEach(() => {
  calls = [];
  answerProfile = () => ({ data: player });
  // The wrapper reads answerProfile on each request, so a test can change the answer after this
  // binding.
  bindBaseQuery(vedidavurEvorurodiBoApi, (...args) => answerProfile(...args));
  provideService('attribution', recorder());
  provideService('tracking', recorder());
  provideService('playerTags', recorder());
  provideService('jackpots', recorder());
  provideService('chat', recorder());
  provideService('sessionPing', recorder());
  // A recorder answers with a promise, which is truthy and would count as a due update prompt.
  // This method therefore needs a plain false.
  provideService(
    'redirections',
    recorder<Services['redirections']>({ checkShouldDisplayUpdatePopup: () => false }),
  );
  // The store is shared by the tests, so the cached profile and the session of the previous one
  // are cleared here.
  getStore().dispatch(vedidavurEvorurodiBoApi.util.resetApiState());
  getStore().dispatch(setAuth({}));
});

test('a login is announced, identified and tagged, after the listeners have run', async () => {
  const remove = eventManager.on(AppEventsList.afterLogin, record('listener'));
  logIn();
  await settle();
  remove();

  // af_login precedes the listener because the handler runs up to its first wait before the
  // listeners are called; the rest follows the profile. Tracking gets the id without its prefix,
  // '123' from 'ab_123', while the player tag keeps the whole id.
  expect(calls).toEqual([
    ['af_login', { user_id: '123' }],
    ['listener', { authData }],
    ['dispatchTrackingSiteEventLoggedIn', { autoLogin: false }],
    [
      'identifyUser',
      {
        userId: '123',
        userSessionId: 's1',
        userEmail: 'a@b.example',
        userPhoneNumber: '401',
        userPhoneNumberPrefix: '',
      },
    ],
    ['checkIsPresentAndAddUserTag', { ecrExternalId: 'ab_123', tag: 'APP' }],
  ]);
  expect(expandNotificationsOnInitSignal.value).toBe(true);
});

test('a login that ends with the profile request goes no further', async () => {
  // The session is emptied while the profile request is under way, so the handler resumes without
  // a logged-in player.
  answerProfile = () => {
    getStore().dispatch(setAuth({}));
    return { error: { status: 0 } };
  };
  logIn();
  await settle();

  expect(calls).toEqual([['af_login', { user_id: '123' }]]);
});

test('a login right after a logout sees its own profile, and keeps it', async () => {
  logIn();
  await settle();
  eventManager.emit(AppEventsList.afterLogout, { reason: 'sessionExpired' });
  answerProfile = () => ({ data: { ...player, ecrExternalID: 'cd_456' } });
  // Nothing is awaited between logout and this login, so the logout's cleaning and the new profile
  // request can overlap.
  logIn();
  await settle();

  expect(called('cleanup')).toHaveLength(1);
  expect(called('dispatchTrackingSiteEventLoggedOut')).toEqual([
    ['dispatchTrackingSiteEventLoggedOut', { reason: 'sessionExpired' }],
  ]);
  expect(called('checkIsPresentAndAddUserTag').at(-1)).toEqual([
    'checkIsPresentAndAddUserTag',
    { ecrExternalId: 'cd_456', tag: 'APP' },
  ]);
  // The second profile is still cached at the end: cleaning up after the first player must not
  // erase it.
  expect(coreBackOfficeApi.endpoints.userProfile.select()(getState()).data?.ecrExternalID).toBe('cd_456');
});

test('a first ready state offers each step; a failing one neither stops the rest nor the announcement', async () => {
  const completed = jest.fn();
  const remove = eventBus.on(EventBusEvents.InitialRedirectionsCompleted, completed);
  // Used for both the login offer and the final redirection, so neither appears among the recorded
  // calls.
  const fail = () => Promise.reject(new Error('no screen'));
  provideService(
    'redirections',
    recorder<Services['redirections']>({
      checkShouldDisplayUpdatePopup: () => false,
      offers: {
        language: async () => calls.push(['language']),
        login: fail,
        missingDetails: async () => calls.push(['missingDetails']),
      },
      handleInitialRedirections: fail,
    }),
  );

  // No profile is loaded, so even on an initial load no restored player is identified.
  eventManager.emit(AppEventsList.afterAppReady, { isInitialLoad: true });
  await settle();
  remove();

  expect(calls.map(([name]) => name)).toEqual([
    'startSessionPingWatcher',
    'resetState',
    'dispatchTrackingSiteEventAppReady',
    'language',
    'missingDetails',
    'initialDeeplinkingRedirect',
  ]);
  // handleInitialRedirections rejects here, so the handler raises the event itself, once.
  expect(completed).toHaveBeenCalledTimes(1);
});

test('with a new-version prompt due nothing is offered, but the player is still led on', async () => {
  provideService(
    'redirections',
    recorder<Services['redirections']>({ checkShouldDisplayUpdatePopup: () => true }),
  );
  eventManager.emit(AppEventsList.afterAppReady, { isInitialLoad: false });
  await settle();

  // The first three calls are the session ping, the chat reset and the ready notice; what follows
  // shows that no offer was made.
  expect(calls.slice(3).map(([name]) => name)).toEqual([
    'initialDeeplinkingRedirect',
    'handleInitialRedirections',
  ]);
});

test.each([
  [true, ['first_time_deposit', 'dispatchTrackingOstrixCashierDeposit']],
  [false, ['dispatchTrackingOstrixCashierDeposit']],
])('a deposit with isFTD %s', (isFTD, expected) => {
  eventManager.emit(AppEventsList.afterCashierTransactionCompleted, {
    method: 'deposit',
    payload: { successful: true, isFTD, currency: 'EUR', amount: '20' },
  });
  // Read without settling, so these calls must happen before emit returns.
  expect(calls.map(([name]) => name)).toEqual(expected);
  // The amount arrives as the text '20' and is reported as the number 20.
  expect(called('first_time_deposit').map(([, values]) => values)).toEqual(
    isFTD ? [{ af_currency: 'EUR', af_revenue: 20 }] : [],
  );
});
