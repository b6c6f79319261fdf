import { httpConfigService } from '#/api/config/http-config-service';
import { startScriptedServer } from '#/api/testing/scripted-server';
import { setInitialRedirect } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { setAuth, setPendingRegulatorySteps } from '#/core/auth/slice';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { type BaseQueryArgs, bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState, getStore } from '#/core/store/store';
import { type ToastOptions, toastOverlay } from '#/core/toast';
import { userInstance } from './user';

jest.mock('axios', () => jest.requireActual('#/api/testing/node-axios'));

const { dispatch } = getStore();
const user = userInstance();
const session = (name: string) => ({
  accessToken: `${name}-access`,
  refreshToken: `${name}-refresh`,
  userInfo: { user: { id: name } },
});
const creds = { email: ' mia@example.com ', password: 'Sandbox1!' };

/** The platform layer: an HTTP status above 200 refuses the call. */
interface Answer {
  status?: number;
  data: unknown;
}
let layer: (call: BaseQueryArgs) => Answer | Promise<Answer>;
const calls: BaseQueryArgs[] = [];
bindBaseQuery(ostrixlayerApi, async (call) => {
  calls.push(call);
  const { status = 200, data } = await layer(call);
  return status === 200 ? { data } : { error: { status, data } };
});

const toasts: ToastOptions[] = [];
toastOverlay.mount({ current: { show: (options) => toasts.push(options), hide() {} } });
const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
const afterLogin = jest.fn();
const afterLogout = jest.fn();
eventManager.on(AppEventsList.afterLogin, afterLogin);
eventManager.on(AppEventsList.afterLogout, afterLogout);

let server: Awaited<ReturnType<typeof startScriptedServer>>;
beforeAll(async () => {
  server = await startScriptedServer();
  httpConfigService.apiBaseUrl = `${server.url}/api/`;
});
afterAll(() => server.stop());

beforeEach(() => {
  dispatch(setAuth({}));
  jest.clearAllMocks();
  calls.length = toasts.length = 0;
  layer = () => ({ data: {} });
});

test('a login shows as one change, and keeps the e-mail but never the password', async () => {
  layer = () => ({ data: { status: 'Success', data: session('mia') } });
  const seen = new Set<string>();
  const stop = getStore().subscribe(() => {
    const { accessToken, userInfo } = getState().auth;
    seen.add(JSON.stringify([selectIsLoggedIn(getState()), Boolean(accessToken), Boolean(userInfo)]));
  });
  expect(await user.login({ creds })).toEqual({ isSuccess: true });
  stop();

  expect([...seen]).toEqual(['[false,false,false]', '[true,true,true]']);
  expect(calls[0]?.body).toEqual({ email: 'mia@example.com', password: 'Sandbox1!' });
  expect(MMKVEncryptedStorage.getString('email')).toBe('mia@example.com');
  expect(JSON.stringify([getState(), { ...localStorage }])).not.toContain(creds.password);
  expect(afterLogin).toHaveBeenCalledTimes(1);
});

test.each([
  ['OTP', 'VerifyOtpCodeOnLoginModal'],
  ['APP', 'VerifyAppCodeOnLoginModal'],
])('a second factor of the kind %s is asked for before anything is stored', async (type, screen) => {
  layer = () => ({ data: { status: 'Success', data: { accessToken: 'T', mfa: true, type } } });
  expect(await user.login({ creds })).toEqual({ isSuccess: false, isCodeAsked: true });
  expect(navigate).toHaveBeenCalledWith(screen, { accessToken: 'T' });
  expect(getState().auth).toMatchObject({ accessToken: null, isLoading: false });
});

test('a code logs in only when the platform layer says so', async () => {
  layer = () => ({ data: { status: 'Error', data: { message: ['error.otp.token-invalid', 'other'] } } });
  expect(await user.loginByMFA('1', 'T')).toBe('errors.otpMfaInvalid\nother');
  expect(afterLogin).not.toHaveBeenCalled();

  layer = () => ({ data: { status: 'Success', data: session('otto') } });
  expect(await user.loginByMFA('2', 'T')).toBeUndefined();
  expect(calls.at(-1)?.headers).toEqual({ 'X-Authorization': 'Bearer T' });
  expect(selectIsLoggedIn(getState())).toBe(true);
});

describe('an answer that comes when another player has logged in', () => {
  const refusal = { status: 400, data: { data: { errorCode: 100161 } } };
  const needsCode = { data: { status: 'Success', data: { accessToken: 'T', mfa: true, type: 'APP' } } };
  const granted = { data: { status: 'Success', data: session('mia') } };

  test.each<[string, Answer, () => Promise<unknown>]>([
    ['a login', granted, () => user.login({ creds })],
    ['a refusal', refusal, () => user.login({ creds })],
    ['a question for the second factor', needsCode, () => user.login({ creds })],
    ['an accepted code', granted, () => user.loginByMFA('1', 'T')],
    ['a refused code', refusal, () => user.loginByMFA('1', 'T')],
  ])('%s changes nothing', async (_, late, begin) => {
    let answer = (_late: Answer) => {};
    layer = () =>
      new Promise((resolve) => {
        answer = resolve;
      });
    const first = begin();
    layer = () => ({ data: { status: 'Success', data: session('noah') } });
    await user.login({ creds: { ...creds, email: 'noah@example.com' } });
    navigate.mockClear();
    answer(late);
    await first;

    expect(getState().auth).toMatchObject({ accessToken: 'noah-access', isLoading: false, error: null });
    expect(MMKVEncryptedStorage.getString('email')).toBe('noah@example.com');
    expect(afterLogin).toHaveBeenCalledTimes(1);
    expect(toasts).toEqual([]);
    expect(navigate).not.toHaveBeenCalled();
  });
});

test('a login that was given up neither goes on nor keeps the next one waiting', async () => {
  let answer = (_late: Answer) => {};
  layer = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const first = user.login({ creds });
  user.giveUpLogin();
  expect(getState().auth.isLoading).toBe(false);
  answer({ data: { status: 'Success', data: session('mia') } });
  expect(await first).toEqual({ isSuccess: false });
  expect(selectIsLoggedIn(getState())).toBe(false);
});

test('a login that finds a session ends it first', async () => {
  dispatch(setAuth(session('mia')));
  layer = () => ({ data: { status: 'Success', data: session('noah') } });
  await user.login({ creds });
  expect(afterLogout).toHaveBeenCalledTimes(1);
  expect(getState().auth).toMatchObject({ accessToken: 'noah-access', userInfo: { user: { id: 'noah' } } });
});

test('however many ask, the token is refreshed once', async () => {
  dispatch(setAuth(session('mia')));
  server.answerWith(() => ({ body: { status: 'Success', data: session('new') } }));
  const tokens = await Promise.all([user.refreshToken(), user.refreshToken(), user.refreshToken()]);
  expect(new Set(tokens.map(({ accessToken }) => accessToken))).toEqual(new Set(['new-access']));
  expect(server.received.map(({ url, headers }) => [url, headers['x-authorization']])).toEqual([
    ['/api/dovezodud-middleware/auth/token/refresh', 'Bearer mia-refresh'],
  ]);
  expect(getState().auth).toMatchObject({ accessToken: 'new-access', refreshToken: 'new-refresh' });

  server.answerWith(() => ({ status: 400 }));
  await expect(user.refreshToken()).rejects.toThrow();
  await expect(user.refreshToken()).rejects.toThrow();
  expect(server.received).toHaveLength(2);
  expect(getState().auth.accessToken).toBe('new-access');
});

test('a short outage does not keep the token from its renewal', async () => {
  dispatch(setAuth(session('mia')));
  server.answerWith(() =>
    server.received.length === 1 ? { status: 503 } : { body: { status: 'Success', data: session('new') } },
  );
  expect((await user.refreshToken()).accessToken).toBe('new-access');
});

test('a late refresh neither revives an ended session nor touches the next one', async () => {
  dispatch(setAuth(session('mia')));
  let answer = () => {};
  const isAsked = new Promise<void>((resolve) =>
    server.answerWith(async () => {
      resolve();
      await new Promise<void>((release) => {
        answer = release;
      });
      return { body: { status: 'Success', data: session('late') } };
    }),
  );
  const refresh = user.refreshToken();
  await isAsked;
  await user.logout();
  dispatch(setAuth(session('noah')));
  answer();
  await expect(refresh).rejects.toThrow('The session has ended');
  expect(getState().auth.accessToken).toBe('noah-access');
  expect(MMKVEncryptedStorage.getString('accessToken')).toBe('noah-access');
});

test('a logout runs to its end without a network', async () => {
  dispatch(setAuth(session('mia')));
  dispatch(setInitialRedirect({ screen: 'PromotionsStack' }));
  dispatch(setPendingRegulatorySteps([{ stepName: 'A', enabledLegislations: [], representation: 'modal' }]));
  sessionStorage.setItem('cashier', 'mia');
  layer = () => ({ status: 0, data: 'Network Error' });
  await user.logout({ reason: 'sessionExpired' });
  expect(getState().auth).toMatchObject({ accessToken: null, userInfo: null, pendingRegulatorySteps: [] });
  expect(getState().app.initialRedirect).toBeNull();
  expect(sessionStorage).toHaveLength(0);
  expect(MMKVEncryptedStorage.getString('accessToken')).toBeUndefined();
  expect(afterLogout).toHaveBeenCalledWith({ reason: 'sessionExpired' });
});
