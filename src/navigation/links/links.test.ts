import { DeviceEventEmitter, Linking } from 'react-native';
import { setAppStatus, setInitialDeeplinkingUrl } from '#/core/app-slice/slice';
import { authCleared, setAccessToken } from '#/core/auth/slice';
import { beginPayment } from '#/core/navigation/open-payments';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { staticFilesApi } from '#/core/requests/static-files';
import type { MobileAppRoute } from '#/core/static-config/types';
import { getState, getStore } from '#/core/store/store';
import { linkingConfig } from './deep-links';
import { detectActionByLink } from './detect-action-by-link';
import { internalLinkCheck } from './own-links';

const { dispatch } = getStore();
const site = 'http://localhost:8787';
const casino = { screen: 'TabStack', params: { screen: 'CasinoTab' } };
const home = { screen: 'TabStack', params: { screen: 'HomeTab' } } as const;

const routes: MobileAppRoute[] = [
  { pattern: '(', screen: 'Broken' },
  { pattern: '^/casino/?(\\?|$)', ...casino },
  { pattern: 'login=true', loginRequired: false, screen: 'LoginModal' },
  { pattern: '^/account', loginRequired: true, screen: 'AccountStack' },
  { pattern: 'cashier', loginRequired: true, screen: 'CashierRouterModal' },
  { pattern: '^/faq/(.*)$', screen: 'FAQStack', params: { screen: 'One', dynamicParam: 'categoryId' } },
  {
    pattern: '^/game/(.+)$',
    screen: 'SplashGameModal',
    previewScreen: 'GamePreviewScreen',
    dynamicParam: 'slug',
  },
  { pattern: '^/blog', action: 'externalLink' },
  { pattern: '^/misspelt', screen: 'CasinoTap' },
  { pattern: '^/silent' },
];

const navigate = jest.spyOn(RootNavigation, 'open').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

beforeEach(async () => {
  jest.useFakeTimers();
  navigate.mockClear();
  openURL.mockClear();
  dispatch(authCleared());
  await dispatch(
    staticFilesApi.util.upsertQueryData('getMobileAppRoutes', undefined, { routes_list: routes }),
  );
});

test.each([
  ['/casino', true],
  ['?login=true', true],
  ['zevlora://casino', true],
  [`${site}/casino`, true],
  ['HTTP://LOCALHOST:8787/casino', true],
  ['http://www.localhost:8787/', true],
  ['https://localhost:8787/casino', false],
  ['http://localhost:87870/casino', false],
  ['http://localhost:8787.evil.example/', false],
  ['http://localhost:8787@evil.example/', false],
  ['https://zevlora-fake.example/casino', false],
  ['zevlora://x?to=zevlora.onelink.me', false],
  ['mailto:help@zevlora.example', false],
])('%s is a link of the app: %s', (link, isOwn) => expect(internalLinkCheck(link)).toBe(isOwn));

test.each([
  ['/casino', casino],
  ['/en/casino/', casino],
  [`${site}/en-ca/casino?btag=123&x=1`, casino],
  ['/en?login=true', { screen: 'LoginModal' }],
  ['/account/settings', { screen: 'LoginModal' }],
  ['/faq/42', { screen: 'FAQStack', params: { screen: 'One', params: { categoryId: 42 } } }],
  ['/faq/0', { screen: 'FAQStack', params: { screen: 'One' } }],
  ['/game/book-one', { screen: 'GamePreviewScreen', params: { slug: 'book-one' } }],
])('%s leads a visitor to its screen', (link, target) => {
  expect(detectActionByLink(link)).toEqual(target);
});

test('a player is led past what is for visitors', () => {
  setAccessToken('token')(dispatch);
  expect(detectActionByLink('/?login=true')).toEqual(home);
  expect(detectActionByLink('/game/book-one')?.screen).toBe('SplashGameModal');
});

test('an unknown link leads to the fallback, or to the page that says so', () => {
  expect(detectActionByLink('/nowhere', null)).toBeNull();
  expect(detectActionByLink('/nowhere', home)).toBe(home);
  expect(detectActionByLink('/nowhere')?.screen).toBe('ErrorModal');
  expect(detectActionByLink('/misspelt')?.screen).toBe('ErrorModal');
  expect(detectActionByLink('/silent')).toBeNull();
});

test('a query opens a screen over the page, and never a site', () => {
  for (const link of ['/casino?utm=1', '/casino?https://other.example', '/casino?/blog']) {
    expect(detectActionByLink(link)).toEqual(casino);
  }
  jest.advanceTimersByTime(700);
  expect(navigate).not.toHaveBeenCalled();
  expect(openURL).not.toHaveBeenCalled();

  detectActionByLink('/casino?cashier');
  jest.advanceTimersByTime(699);
  expect(navigate).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(navigate).toHaveBeenCalledWith({ screen: 'LoginModal' });
});

test('a link that is page and query at once opens its screen once', () => {
  setAccessToken('token')(dispatch);
  expect(detectActionByLink('/?cashier')).toEqual({ screen: 'CashierRouterModal' });
  jest.advanceTimersByTime(700);
  expect(navigate).not.toHaveBeenCalled();
});

test('other sites are left to the browser', () => {
  expect(detectActionByLink('https://other.example/casino')).toBeNull();
  expect(openURL).toHaveBeenCalledWith('https://other.example/casino');
});

test('a link does not take the player away from a payment', () => {
  const listener = jest.fn();
  const end = linkingConfig.subscribe(listener);
  dispatch(setAppStatus('READY'));
  const pay = beginPayment('cashier');
  DeviceEventEmitter.emit('url', { url: 'zevlora://casino' });
  DeviceEventEmitter.emit('url', { url: `${site}/casino` });
  pay();
  end();
  expect(listener).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
});

test('links that come too early wait for the app, the last one wins', async () => {
  const listener = jest.fn();
  const end = linkingConfig.subscribe(listener);
  const open = (url: string) => DeviceEventEmitter.emit('url', { url });
  dispatch(setInitialDeeplinkingUrl(null));
  dispatch(setAppStatus('LOADING'));
  open('zevlora://login');
  open(`${site}/casino`);
  open('https://other.example/');
  expect(getState().app.initialDeeplinkingUrl).toBe(`${site}/casino`);

  dispatch(setAppStatus('READY'));
  await RootNavigation.initialDeeplinkingRedirect();
  expect(getState().app.initialDeeplinkingUrl).toBeNull();
  expect(navigate).toHaveBeenCalledWith(casino);

  open('zevlora://login');
  expect(listener.mock.calls).toEqual([['zevlora://login']]);
  end();
  open('zevlora://casino');
  expect(listener).toHaveBeenCalledTimes(1);
});
