/*
 * The real service runs here against a replaced axios adapter, which answers from `answers` and
 * notes each address in `sent`. Waiting is replaced too, so retries take no time but leave their
 * delays in `mockWaits`. The tests then compare the requests, the store's flags and the toasts
 * with what each answer should lead to. The store is shared by all tests, so its two flags are
 * reset before each.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { encipherAnswer } from '#/../sandbox/encipher';
import { setCountryUnavailable, setOstrixMaintenanceModeEnabled } from '#/core/app-slice/slice';
import { BuildEnv } from '#/core/config/build-env';
import { getState, getStore } from '#/core/store/store';
import { type ToastOptions, toastOverlay } from '#/core/toast';
import { HttpConfigService } from './http-config-service';

// Jest lifts this call above the imports and lets the factory name only outer variables that begin
// with `mock`.
jest.mock('axios', () => {
  const actual = jest.requireActual('axios');
  // Set before the service's module loads, since that creates its client on import. The arrow
  // looks up `mockAdapter` only when a request is made.
  actual.defaults.adapter = (request: InternalAxiosRequestConfig) => mockAdapter(request);
  return actual;
});

const mockWaits: number[] = [];
jest.mock('#/core/utils/timing', () => ({
  ...jest.requireActual('#/core/utils/timing'),
  nextTick: (run: () => void) => run(),
  // Returns at once and keeps the delay that was asked for.
  sleep: async (milliseconds: number) => mockWaits.push(milliseconds),
}));

interface Answer {
  status?: number;
  data?: unknown;
  finalUrl?: string;
}

let answers: { healthcheck: Answer; config: Answer };
const sent: string[] = [];
const lastHeaders = jest.fn();

async function mockAdapter(config: InternalAxiosRequestConfig) {
  const url = axios.getUri(config);
  sent.push(url);
  lastHeaders(config.headers.toJSON());
  const { status = 200, data, finalUrl } = answers[url.endsWith('/config') ? 'config' : 'healthcheck'];
  // The service recognises a closed country by the address at which the request ended, so
  // `finalUrl` plays the part of a redirect.
  const request = { responseURL: finalUrl ?? url };
  const response = { status, statusText: '', data, headers: {}, config, request };
  // Judging the status is the adapter's task in axios, so this one has to throw by itself.
  if (status >= 400) throw new AxiosError(`status ${status}`, undefined, config, request, response);
  return response;
}

const { host, SECRET_KEY } = BuildEnv.appConfig;
const config = { staticConfig: { lang: 'en', country: 'FI' } };
const toasts: ToastOptions[] = [];
toastOverlay.mount({ current: { show: (options) => toasts.push(options), hide() {} } });

beforeEach(() => {
  // Emptied in place, because the adapter and the toast overlay hold on to these same arrays.
  sent.length = toasts.length = mockWaits.length = 0;
  answers = { healthcheck: { data: { ping: 'pong' } }, config: { data: encipherAnswer(config, SECRET_KEY) } };
  getStore().dispatch(setOstrixMaintenanceModeEnabled(false));
  getStore().dispatch(setCountryUnavailable(false));
});

/**
 * The outcome of a plain ping; each row below names only what differs from it.
 */
const live = { isLive: true, checks: 1, maintenance: false, unavailable: false };

test.each<[string, Answer, Partial<typeof live>]>([
  ['a ping', { data: { ping: 'pong' } }, {}],
  ['no ping', { data: {} }, { isLive: false }],
  ['a closed country', { finalUrl: `${host}/noaccess` }, { unavailable: true }],
  ['503', { status: 503 }, { checks: 3, maintenance: true }],
  ['599', { status: 599 }, { maintenance: true }],
  ['404', { status: 404 }, { isLive: false }],
])('the health check answers %s', async (_, answer, expected) => {
  answers.healthcheck = answer;
  const service = new HttpConfigService();
  // Two callers at once must share one search, so `checks` is 1 and not 2 even here.
  const [apiBase] = await Promise.all([service.getBaseApiUrl(), service.getBaseApiUrl()]);

  const { app } = getState();
  const outcome = {
    isLive: apiBase === `${host}/api/`,
    checks: sent.length,
    maintenance: app.ostrixMaintenanceModeEnabled,
    unavailable: app.countryUnavailable,
  };
  expect(outcome).toEqual({ ...live, ...expected });
  // A 503 is tried three times with two waits between; a single request has none. The 599 row
  // shows that not every server error is tried again.
  expect(mockWaits).toEqual([1000, 2719].slice(0, sent.length - 1));
  expect(toasts).toEqual(outcome.isLive ? [] : [{ message: 'Network is not reachable', type: 'ERROR' }]);

  await service.getBaseApiUrl();
  // A live domain is remembered, so asking again sends nothing. A failed search is not: after 'no
  // ping' the count goes from 1 to 2.
  expect(sent).toHaveLength(outcome.checks + (outcome.isLive ? 0 : 1));
});

test('the configuration is fetched once at a time and opened', async () => {
  const service = new HttpConfigService();
  await service.getBaseApiUrl();
  const answer = service.getConfig({ lang: 'en', legislation: 'curacao' });
  // With the address already known, `getConfig` needs one turn of the microtask queue before it
  // sets `pending`.
  await Promise.resolve();
  expect(service.pending).toBe(true);
  // The second call gives up at once instead of joining the first, which the single '/config'
  // request below confirms.
  expect(await service.getConfig()).toBeUndefined();
  expect(await answer).toEqual(config);
  expect(service.pending).toBe(false);
  expect(sent).toEqual([`${host}/api/healthcheck`, `${host}/api/config`]);
  expect(lastHeaders).toHaveBeenLastCalledWith(
    expect.objectContaining({
      'x-app-lang': 'en',
      'x-app-legislation': 'curacao',
      'User-Agent': navigator.userAgent,
    }),
  );
});

test.each<[string, Answer, boolean]>([
  ['a page', { data: '<html>' }, false],
  ['a damaged text', { data: 'AAAA' }, false],
  ['503', { status: 503 }, true],
])('a configuration answer of %s is nothing', async (_, answer, maintenance) => {
  answers.config = answer;
  // The health check succeeds with its default ping, so only the configuration fails, and it does
  // so without a toast.
  expect(await new HttpConfigService().getConfig()).toBeUndefined();
  expect(getState().app.ostrixMaintenanceModeEnabled).toBe(maintenance);
  expect(toasts).toEqual([]);
});
