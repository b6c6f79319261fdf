import { AxiosError, type AxiosResponse } from 'axios';
import { setOstrixMaintenanceModeEnabled } from '#/core/app-slice/slice';
import { setAccessToken, setAuth, setCiSession } from '#/core/auth/slice';
import { eventBus } from '#/core/events/event-bus';
import { getLogger } from '#/core/logger/logger';
import { setRemoteConfig } from '#/core/remote-config/slice';
import type { ApiBaseQuery, BaseQueryArgs } from '#/core/requests/caches';
import { coreClientApi } from '#/core/requests/core-endpoints';
import { provideService } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { type ToastOptions, toastOverlay } from '#/core/toast';
import { type ScriptedAnswer, startScriptedServer } from '../testing/scripted-server';
import { type BaseQueryOptions, httpBaseQuery } from './base-query';
import { isOutcomeUnknown } from './send-once';

jest.mock('axios', () => jest.requireActual('../testing/node-axios'));

const mockWaits: number[] = [];
jest.mock('#/core/utils/timing', () => ({
  ...jest.requireActual('#/core/utils/timing'),
  nextTick: (run: () => void) => run(),
  sleep: async (milliseconds: number) => mockWaits.push(milliseconds),
}));

const { dispatch } = getStore();
const toasts: ToastOptions[] = [];
const logged = jest.spyOn(getLogger(), 'error').mockImplementation();
const debugged = jest.spyOn(getLogger(), 'debug').mockImplementation();
const warned = jest.spyOn(getLogger(), 'warn').mockImplementation();

const user = {
  refreshToken: jest.fn<Promise<{ accessToken: string; refreshToken: string }>, []>(),
  logout: jest.fn(async () => logOut()),
};

const logIn = (name: string) =>
  dispatch(setAuth({ accessToken: name, refreshToken: name, userInfo: { ecrExternalId: name } }));
const logOut = () => {
  dispatch(setAuth({}));
  dispatch(setCiSession(null));
};

let server: Awaited<ReturnType<typeof startScriptedServer>>;

beforeAll(async () => {
  server = await startScriptedServer();
  provideService('user', user);
  toastOverlay.mount({ current: { show: (options) => toasts.push(options), hide() {} } });
  await dispatch(
    coreClientApi.util.upsertQueryData('getUserLocalisation', {}, { market: 'en', license: 'curacao' }),
  );
});
afterAll(() => server.stop());

beforeEach(() => {
  jest.clearAllMocks();
  user.refreshToken.mockRejectedValue('refused');
  mockWaits.length = 0;
  toasts.length = 0;
  logOut();
  dispatch(setOstrixMaintenanceModeEnabled(false));
  dispatch(setRemoteConfig({ staticConfig: { lang: 'en' } }));
});

function send(call: Partial<BaseQueryArgs> = {}, options: Partial<BaseQueryOptions> = {}) {
  const query = httpBaseQuery({ baseUrl: server.url, ...options });
  return query({ url: '/call', patience: 'long', ...call }, {} as Parameters<ApiBaseQuery>[1], {});
}

test.each([
  // method, status, attempts, toast, maintenance, log record
  ['GET', 503, 5, true, true, true],
  ['POST', 500, 5, true, false, true],
  ['GET', 429, 5, true, false, true],
  ['GET', 599, 1, false, true, false],
  ['PATCH', 500, 1, true, false, true],
  ['GET', 404, 1, true, false, true],
  ['GET', 403, 1, false, false, true],
  ['GET', 401, 1, false, false, false],
] as const)('%s answered %i', async (method, status, attempts, toast, maintenance, log) => {
  server.answerWith(() => ({ status, body: { code: 7 } }));

  expect(await send({ method })).toEqual({ error: { status, data: { code: 7 } } });

  expect(server.received).toHaveLength(attempts);
  expect(new Set(server.received.map(({ headers }) => headers['x-correlation-id'])).size).toBe(1);
  expect(mockWaits).toEqual([1000, 2719, 5000, 5000].slice(0, attempts - 1));
  expect(toasts.map(({ title }) => title)).toEqual(toast ? ['Network error'] : []);
  expect(getState().app.ostrixMaintenanceModeEnabled).toBe(maintenance);
  expect(logged).toHaveBeenCalledTimes(Number(log));
});

test('a refusal that says why by a code is not asked for again', async () => {
  server.answerWith(() => ({
    status: 500,
    body: { status: 'Error', data: { code: 'DAILY_LIMIT_REACHED' } },
  }));
  const { error } = await send();
  expect(server.received).toHaveLength(1);
  expect(isOutcomeUnknown(error ?? {})).toBe(false);
});

test('a call that must not take effect twice is sent once and does not lock the app', async () => {
  server.answerWith(() => ({ status: 503 }));
  await send({ method: 'POST', patience: 'once' });
  expect(server.received).toHaveLength(1);
  expect(getState().app.ostrixMaintenanceModeEnabled).toBe(false);
});

test.each([
  ['late', 3, 'fine'],
  ['short', 1, undefined],
] as const)(
  'nobody hears of an outage that meets a question of %s patience',
  async (patience, tries, data) => {
    server.answerWith(() => (server.received.length < 3 ? { status: 503 } : { body: 'fine' }));
    expect((await send({ patience })).data).toBe(data);
    expect(server.received).toHaveLength(tries);
    expect(toasts).toEqual([]);
    expect(getState().app.ostrixMaintenanceModeEnabled).toBe(false);
  },
);

test('a retried body arrives unchanged, and no log record holds it', async () => {
  const body = { newPassword: 'hunter2', note: 'äö' };
  server.answerWith(() => ({ status: server.received.length < 3 ? 500 : 404 }));
  logIn('secret-token');
  await send({ method: 'POST', body, url: '/path?email=a@b.c', params: { phone: 'typed-number' } });

  expect(server.received.map((request) => JSON.parse(request.body))).toEqual([body, body, body]);
  const records = JSON.stringify(
    logged.mock.calls.map(([error, metadata]) => [error?.message, error?.cause, metadata]),
  );
  expect(records).toContain('/path');
  expect(records).not.toMatch(/hunter2|secret-token|a@b\.c|typed-number/);
});

describe('an expired token', () => {
  const acceptOnly = (token: string) =>
    server.answerWith(({ headers }) =>
      headers['x-authorization'] === `Bearer ${token}` ? { body: 'fine' } : { status: 401 },
    );

  test('three calls share one refresh and all succeed', async () => {
    logIn('old');
    acceptOnly('new');
    let refresh: ReturnType<typeof user.refreshToken> | undefined;
    const refreshed = jest.fn(async () => ({ accessToken: 'new', refreshToken: 'new' }));
    user.refreshToken.mockImplementation(() => {
      refresh ??= refreshed();
      return refresh;
    });
    const pinged = jest.fn();
    const stop = eventBus.on('apiCall', pinged);

    const answers = await Promise.all([send(), send(), send()]);
    stop();

    expect(answers.map(({ data }) => data)).toEqual(['fine', 'fine', 'fine']);
    expect(refreshed).toHaveBeenCalledTimes(1);
    expect(server.received).toHaveLength(6);
    expect(pinged).toHaveBeenCalledTimes(3);
  });

  test('a failed refresh ends the login once', async () => {
    logIn('old');
    acceptOnly('new');
    const answers = await Promise.all([send(), send(), send()]);
    expect(answers.map(({ error }) => error?.status)).toEqual([401, 401, 401]);
    expect(user.logout.mock.calls).toEqual([[{ reason: 'manual' }]]);
  });

  test.each([
    ['no answer', new AxiosError('Network Error')],
    ['a short outage', new AxiosError('', '', undefined, undefined, { status: 503 } as AxiosResponse)],
  ])('%s to its renewal ends no login', async (_, lost) => {
    logIn('old');
    acceptOnly('new');
    user.refreshToken.mockRejectedValue(lost);
    const { error } = await send({ patience: 'once' });
    expect(error?.status).toBe(0);
    expect(isOutcomeUnknown(error ?? {})).toBe(false);
    expect(user.logout).not.toHaveBeenCalled();
  });

  test('a refusal that comes after its renewal is answered with the newest token', async () => {
    logIn('old');
    server.answerWith(({ headers }) => {
      if (headers['x-authorization'] === 'Bearer new') return { body: 'fine' };
      dispatch(setAccessToken('new'));
      return { status: 401 };
    });
    expect((await send()).data).toBe('fine');
    expect(user.refreshToken).not.toHaveBeenCalled();
  });

  test.each([
    ['a token of the call’s own', { headers: { 'X-Authorization': 'ocr' } }, 0],
    ['the code of a second factor', { url: '/auth/mfa/complete' }, 1],
  ])('%s says nothing about the login', async (_, call, refreshes) => {
    logIn('old');
    acceptOnly('new');
    expect((await send(call)).error?.status).toBe(401);
    expect(user.refreshToken).toHaveBeenCalledTimes(refreshes);
    expect(user.logout).not.toHaveBeenCalled();
  });
});

describe('an answer that arrives after the next player logged in', () => {
  async function answerLate(answer: ScriptedAnswer) {
    logIn('first');
    server.answerWith(() => {
      logOut();
      logIn('second');
      return answer;
    });
    return send();
  }

  test('does not touch the new login', async () => {
    await answerLate({ status: 401 });
    expect(server.received).toHaveLength(1);
    expect(user.refreshToken).not.toHaveBeenCalled();
    expect(user.logout).not.toHaveBeenCalled();
    expect(debugged).not.toHaveBeenCalled();
  });

  test('leaves its session cookie behind', async () => {
    await answerLate({ headers: { 'x-ci_session': 'first' } });
    expect(getState().auth.ci_session).toBeNull();
  });
});

test('headers are laid over each other, and a new session cookie is kept', async () => {
  logIn('token');
  dispatch(setCiSession('one'));
  server.answerWith(() => ({ headers: { 'x-ci_session': 'two' } }));
  await send(
    { headers: { Accept: 'application/json;v=3', 'x-pop-rx': true } },
    { prepareHeaders: (headers) => ({ Accept: 'v=1', Cookie: `userLang=en;${headers.get('Cookie')}` }) },
  );
  expect(server.received[0]?.headers).toMatchObject({
    'x-client-channel': 'native',
    'x-authorization': 'Bearer token',
    authorization: expect.stringMatching(/^Basic /),
    cookie: 'userLang=en;ci_session=one',
    accept: 'application/json;v=3',
    'x-pop-rx': 'true',
  });
  expect(getState().auth.ci_session).toBe('two');
});

test('a refusal inside a success fails the call; an expired session ends the login', async () => {
  logIn('token');
  const refuse: BaseQueryOptions['responseInterceptor'] = (answer) => {
    throw answer;
  };
  server.answerWith(() => ({ body: { errorId: 100187 } }));

  expect(await send({ responseInterceptor: false }, { responseInterceptor: refuse })).toMatchObject({
    data: { errorId: 100187 },
  });
  await send({ url: '/ecr/ups/uploadKYCVerificationDocuments' }, { responseInterceptor: refuse });
  expect(user.logout).not.toHaveBeenCalled();

  const refused = await send({}, { responseInterceptor: refuse });
  expect(refused).toEqual({ error: { status: 0, data: undefined, isRefused: true } });
  expect(user.logout.mock.calls).toEqual([[{ reason: 'sessionExpired' }]]);
  expect(toasts).toEqual([]);
});

test('nothing is sent without a configuration or a live domain', async () => {
  server.answerWith(() => ({}));
  expect(await send({}, { baseUrl: async () => '/dovezodud-middleware' })).toEqual({
    error: { status: 0, data: 'baseUrl "/dovezodud-middleware" is invalid, request prevented' },
  });

  dispatch(setRemoteConfig(null));
  expect(await send({ body: 'secret' })).toEqual({ error: { status: 0, data: 'Canceled' } });
  expect(mockWaits).toEqual([272, 739, 1000, 1000]);
  expect(JSON.stringify(warned.mock.calls)).not.toContain('secret');
  expect(server.received).toEqual([]);

  await send({ bypassIsConfigReadyCheck: true });
  expect(server.received).toHaveLength(1);
});
