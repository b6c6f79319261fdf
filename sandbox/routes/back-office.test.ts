/*
 * Runs the app's back-office calls over real HTTP against a sandbox server in the same process,
 * and checks what is sent, what the player is told and what changes in the world. The server
 * starts once; the world, the login, the API cache and the two recording arrays are put back
 * before each test. Tests that need a failure add it to `world.trouble` before they dispatch, then
 * compare the result with `requests`, `toasts` or the player's cash.
 */
import { setImmediate } from 'node:timers';
import fastify from 'fastify';
import { cashierApi } from '#/api/back-office/cashier';
import { limitsApi } from '#/api/back-office/limits';
import { profileApi } from '#/api/back-office/profile';
import { registrationApi } from '#/api/back-office/registration';
import { verificationApi } from '#/api/back-office/verification';
import { httpConfigService } from '#/api/config/http-config-service';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { startApi } from '#/api/start';
import { appContext } from '#/core/app-context';
import { setAuth, setCiSession } from '#/core/auth/slice';
import { getUserLocalisationPayload } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { setRemoteConfig } from '#/core/remote-config/slice';
import { type ApiErrorResult, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { coreBackOfficeApi, coreClientApi } from '#/core/requests/core-endpoints';
import { provideService } from '#/core/services';
import { getStore } from '#/core/store/store';
import { type ToastOptions, toastOverlay } from '#/core/toast';
import { setLimits } from '#/features/limits/model/set-limits';
import { readSettings } from '../../tools/seal';
import { World } from '../world/world';
import { serveBackOffice } from './back-office';
import { serveControl } from './control';

// Jest lifts these mocks above the imports, so the API modules already load with the replacements.
jest.mock('axios', () => jest.requireActual('../../src/api/testing/node-axios'));
jest.mock('#/core/utils/timing', () => ({
  ...jest.requireActual('#/core/utils/timing'),
  // Deferred work runs at once and sleeping takes no time, so code that waits through this module
  // doesn't slow the tests.
  nextTick: (run: () => void) => run(),
  sleep: async () => {},
}));

const world = new World(readSettings('sandbox'));
/**
 * Filled by the server hook and the toast stub, and emptied in place before each test, since both
 * hold on to these same arrays.
 */
const requests: { url: string; headers: object; body: string }[] = [];
const toasts: (string | undefined)[] = [];
const logout = jest.fn(async () => {});
const { dispatch } = getStore();
const ecrExternalId = '100003';
/**
 * Looks the player up on each call, so that no test keeps hold of an object from before
 * `world.reset()`.
 */
const eva = () => world.players.find(({ id }) => id === ecrExternalId) ?? world.addPlayer({});

const server = fastify({ forceCloseConnections: true });

beforeAll(async () => {
  // Puts Node's own `setImmediate` on the global object before the server starts, whatever the
  // test environment has there.
  Object.assign(globalThis, { setImmediate });
  serveControl(server, world);
  serveBackOffice(server, world);
  // At this stage the body is parsed but the route has not deciphered it yet, so `requests` holds
  // the envelope as it travelled. Fastify takes no more hooks once it listens, so this has to come
  // before `listen`.
  server.addHook('preHandler', async ({ url, headers, body }) => {
    requests.push({ url, headers, body: JSON.stringify(body) });
  });
  // Port 0 lets the system choose a free one; `listen` returns the address with the port it got.
  httpConfigService.apiBaseUrl = `${await server.listen({ port: 0, host: '127.0.0.1' })}/api/`;

  startApi();
  // Refreshing the token always fails here, so no test can pass by way of a renewed login.
  provideService('user', { refreshToken: () => Promise.reject(), logout });
  toastOverlay.mount({ current: { show: ({ message }: ToastOptions) => toasts.push(message), hide() {} } });
  jest.spyOn(getLogger(), 'error').mockImplementation();
  await dispatch(
    coreClientApi.util.upsertQueryData('getUserLocalisation', {}, { market: 'en', license: 'curacao' }),
  );
  dispatch(setRemoteConfig({ staticConfig: { lang: 'en' } }));
});
afterAll(() => server.close());

// The login is set after the reset, so the token is known whatever the reset clears. The arrays
// are emptied after the dispatches, so nothing that the setup causes is counted. `clearAllMocks`
// forgets the calls but keeps the implementations, so the logger stays silent.
beforeEach(() => {
  world.reset();
  world.logins.set('token', ecrExternalId);
  dispatch(vedidavurEvorurodiBoApi.util.resetApiState());
  dispatch(setAuth({ accessToken: 'token', refreshToken: 'token' }));
  dispatch(setCiSession(null));
  requests.length = 0;
  toasts.length = 0;
  jest.clearAllMocks();
});

test('a body travels enciphered, and the proxy names the player', async () => {
  const { updateUserProfile, updatePassword } = profileApi.endpoints;
  await dispatch(updatePassword.initiate({ oldPassword: 'Sandbox1!', newPassword: 'Other1!' })).unwrap();
  await dispatch(updateUserProfile.initiate({ city: 'Jyväskylä' })).unwrap();
  expect(eva()).toMatchObject({ city: 'Jyväskylä', password: 'Other1!' });

  expect(requests[0]?.url).toMatch(/^\/api\/ps-middleware2\/ecr\/ups\/updatePassword\?reqId=[\w-]+$/);
  expect(requests[0]?.headers).toMatchObject({
    'x-app-lang': 'en',
    'x-app-legislation': 'curacao',
    'x-encryption': 'true',
    'x-pop-rx': 'true',
  });
  // Neither the URL, the headers nor the body may show the plain values. Searching for the ASCII
  // start of the city finds it even if the letter after it were escaped.
  expect(JSON.stringify(requests)).not.toMatch(/Sandbox1!|Jyv/);
});

test('the profile names the player for the log; a refused one ends the login', async () => {
  const { userProfile } = coreBackOfficeApi.endpoints;
  await dispatch(userProfile.initiate(undefined, { subscribe: false })).unwrap();
  expect(appContext.userFootprint).toBe(ecrExternalId);
  expect(logout).not.toHaveBeenCalled();

  // Without this, the second call could be answered from the cache with the profile just loaded
  // and never meet the refusal.
  dispatch(vedidavurEvorurodiBoApi.util.resetApiState());
  eva().pausedUntil = Number.POSITIVE_INFINITY;
  const { error } = await dispatch(userProfile.initiate(undefined, { subscribe: false }));
  expect(error).toEqual({ status: 0, data: 'CLOSED_FOR_NO_REASON_CUSTOMER_REQ', isRefused: true });
  expect(logout).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual([]);
});

test('a retried read is sealed once and carries a new id', async () => {
  // Two failures and then a success make three attempts; three different URLs show that the
  // request id in them is new each time.
  world.trouble.add({ status: 500, times: 2 });
  const onSend = jest.spyOn(world.trouble, 'meet');
  const balance = await dispatch(coreBackOfficeApi.endpoints.getBalance.initiate()).unwrap();
  expect(balance).toMatchObject({ realCashBalance: 25_000, ecrCurrency: 'EUR' });
  expect(new Set(onSend.mock.calls.map(([url]) => url)).size).toBe(3);
});

test('logged out, only calls that name nobody leave the device', async () => {
  dispatch(setAuth({}));
  const { error } = await dispatch(coreBackOfficeApi.endpoints.getBalance.initiate());
  // Status 0 together with an empty `requests` shows that the call ended before the network, not
  // at the server.
  expect(error).toMatchObject({ status: 0 });
  expect(requests).toEqual([]);

  const { checkIsUniqueEmail } = registrationApi.endpoints;
  const taken = await dispatch(checkIsUniqueEmail.initiate({ emailID: 'mia@example.com' })).unwrap();
  // The address belongs to another player, whose id the answer gives although nobody is logged in.
  expect(taken.externalId).toBe('100001');
  expect(requests[0]?.headers).toMatchObject({ 'x-self-rx': 'true' });
  expect(toasts).toEqual([]);
});

test('a refusal inside a success fails the call and speaks in the words of its own area', async () => {
  const { updatePassword } = profileApi.endpoints;
  const wrong = await dispatch(updatePassword.initiate({ oldPassword: 'no', newPassword: 'Other1!' }));
  const { uploadKYCVerificationDocuments } = verificationApi.endpoints;
  await dispatch(
    uploadKYCVerificationDocuments.initiate({ ecrExternalId, documentType: [], kycVerificationData: [] }),
  );
  // The server answers both calls with HTTP 200 and a FAILURE inside, so the error has status 0
  // and not an HTTP one. The two toasts show that each call has its own wording.
  expect(wrong.error).toEqual({ status: 0, data: undefined, isRefused: true });
  expect(toasts).toEqual(['errors.wrongPassword', 'errors.fileUploadInvalidRequest']);
});

describe('limits', () => {
  const { deleteLossLimits, deleteDepositLimit, getDepositLimits, getPendingLossLimits } =
    limitsApi.endpoints;
  const { userProfile, getBalance } = coreBackOfficeApi.endpoints;
  // The localisation is cached under a key made from the profile, so the profile has to be loaded
  // first.
  const logIn = async () => {
    const { data: profile } = await dispatch(userProfile.initiate());
    const { upsertQueryData } = coreClientApi.util;
    await dispatch(
      upsertQueryData('getUserLocalisation', getUserLocalisationPayload(profile), { market: 'en' }),
    );
    await dispatch(getBalance.initiate());
  };
  // With `prevent` set, the call fails on the device with `preventReason` as its error and its
  // toast; no request goes out.
  const pending = { ecrExternalId, prevent: true, preventReason: 'wait', displayToast: true };

  test.each([
    ['loss', () => dispatch(deleteLossLimits.initiate({ ...pending, limits: [{ days: 7 }] }))],
    ['deposit', () => dispatch(deleteDepositLimit.initiate({ ...pending, limitTypes: ['DAILY'] }))],
  ])('a pending removal of a %s limit is not asked for again', async (_, remove) => {
    const { error } = await remove();
    expect(error).toEqual({ status: 0, data: 'wait' });
    expect(toasts).toEqual(['wait']);
    expect(requests).toEqual([]);
  });
  test('a looser limit waits, and a second change is refused until then', async () => {
    await logIn();
    // 500 reports success at once, 900 is looser and is accepted but has to wait, and 1000 meets
    // that waiting change and is refused. The three toasts stand in the same order.
    expect(await setLimits({ loss: { monthly: '500' } })).toBe(true);
    expect(await setLimits({ loss: { monthly: '900' } })).toBe(true);
    expect(await setLimits({ loss: { monthly: '1000' } })).toBe(false);
    expect(toasts).toEqual(['generic.successful', 'limits.pendingRequest', 'errors.unableToCompletePending']);

    const waiting = await dispatch(getPendingLossLimits.initiate({ ecrExternalId })).unwrap();
    // The monthly limit comes back as 30 days, and the value that waits is 900, not the refused
    // 1000.
    expect(waiting).toContainEqual({ days: 30, limitValue: 900, pendingStartsAt: expect.any(Date) });
  });

  // Each row gives the fault, what `setLimits` resolves to and the toasts. A limit that was taken
  // counts as success even though its answer never came; a 502 does not.
  test.each([
    ['refused', { body: { status: 'FAILURE', errorId: 100234 } }, false, ['errors.unableToComplete']],
    ['taken, but its answer gets lost', { loseAnswer: true }, true, ['generic.successful']],
    ['lost on its way', { status: 502 }, false, ['errors.unableToComplete']],
  ])('of two limits one is %s: the player hears one word', async (_, fault, isTaken, told) => {
    await logIn();
    // The fault is tied to the path of the loss limits, so the deposit limit goes through
    // untroubled. One toast for the two calls is what the test is about.
    world.trouble.add({ path: 'setUserLossLimits', ...fault });
    const limits = { deposit: { daily: '40' }, loss: { daily: '30', monthly: '600' } };
    expect(await setLimits(limits)).toBe(isTaken);
    expect(toasts).toEqual(told);
  });

  test('a deposit limit goes out in currency units and comes back in cents', async () => {
    await dispatch(deleteDepositLimit.initiate({ ecrExternalId, limitTypes: ['DAILY'] })).unwrap();
    const limits = await dispatch(getDepositLimits.initiate({ ecrExternalId })).unwrap();
    // The removal waits as well: the old limit of 100 still holds, with 0 and a date pending. The
    // week has no limit and nothing pending, hence the nulls.
    expect(limits).toMatchObject({
      dailyLimit: 100,
      pendingDailyLimit: 0,
      pendingDailyStartsAt: expect.any(Date),
      weeklyLimit: null,
      pendingWeeklyStartsAt: null,
    });
    expect(toasts).toEqual([]);
  });
});

describe('a withdrawal whose answer is lost is made once and looked up', () => {
  const { initiateCashout } = cashierApi.endpoints;
  const withdraw = () =>
    dispatch(
      initiateCashout.initiate({
        ecrExternalId,
        instrumentInfo: { type: 'noncc', optionType: 'BRITEPLAY', currency: 'EUR' },
        txnAmount: 40,
      }),
    );
  // Counts the requests that reached the server, which shows whether a withdrawal was sent again.
  const sent = () => requests.filter(({ url }) => url.includes('initiateCashout')).length;

  test('it is there, beside an older one of the same amount', async () => {
    // This is the older withdrawal of the same amount, which the lookup must not take for the new
    // one.
    await withdraw();
    world.trouble.add({ path: 'initiateCashout', loseAnswer: true });
    expect(await withdraw()).toMatchObject({ data: { status: 'SUCCESS', amountInEcrCurrency: 4000 } });
    // Two withdrawals of 4000 cents leave 25,000 - 8000 = 17,000, and two requests mean that
    // neither was repeated.
    expect(eva().cash).toBe(17_000);
    expect(sent()).toBe(2);
  });

  test('it has not arrived', async () => {
    world.trouble.add({ path: 'initiateCashout', status: 500 });
    // The request failed before any money moved; the lookup finds no such withdrawal, which the
    // app reports as a 409.
    expect(await withdraw()).toMatchObject({ error: { status: 409 } });
    expect(eva().cash).toBe(25_000);
  });

  test('nobody knows', async () => {
    // The withdrawal's answer is lost and the lookup fails too, so the app can claim neither
    // success nor failure. It must not send again, hence the single request.
    world.trouble.add({ path: 'initiateCashout', loseAnswer: true });
    world.trouble.add({ path: 'getPendingCashouts', status: 500 });
    const { error } = await withdraw();
    expect(isOutcomeUnknown(error as ApiErrorResult)).toBe(true);
    expect(sent()).toBe(1);
  });

  test('it was refused', async () => {
    eva().cash = 0;
    // A refusal is a definite answer, so the outcome counts as known although the call failed.
    const { error } = await withdraw();
    expect(isOutcomeUnknown(error as ApiErrorResult)).toBe(false);
  });
});
