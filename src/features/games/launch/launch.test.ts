/*
 * Checks the launch helpers by what a game or a web view would see of them. Addresses are compared
 * after rewriting, provider pages are parsed into a document and searched, and the exit script
 * runs against a small object that plays the window. The brand address is mocked, so the expected
 * lobby depends on no brand configuration.
 */
import { getLogger } from '#/core/logger/logger';
import { translate } from '#/core/translation/i18n';
import { getGameExitEventInterceptor } from './exit-script';
import { getGameFetchingErrorMessage, isLimitReached } from './game-errors';
import { getLaunchSource } from './launch-source';
import { getLobbyUrl, normalizelaunchUrl } from './launch-url';

// Jest lifts this call above the imports, so launch-url already receives the mocked prefix when it
// loads.
jest.mock('#/core/utils/brand-url', () => ({
  addBrandDomainPrefix: (path: string) => `https://brand.test/${path}`,
}));

const lobby = encodeURIComponent('https://brand.test/live-casino');

// Parameters come out sorted by name, which moves token to the end. An empty way out stays empty,
// and the two x parameters keep their order because the sort is stable: x=1?y=2 stays ahead of
// x=0.
test.each([
  ['token=a&lobbyUrl=x&cashierUrl=y', 'netent', `?cashierUrl=${lobby}&lobbyUrl=${lobby}&token=a`],
  ['token=a&lobbyUrl=x&cashierUrl=y', 'pragmaticplay', '?cashierUrl=y&lobbyUrl=x&token=a'],
  ['lobby=&token=a', 'netent', '?lobby=&token=a'],
  ['', 'netent', ''],
  ['token=a%2Bb==&x=1?y=2&x=0#start', 'netent', '?token=a%2Bb==&x=1?y=2&x=0#start'],
])('the query "%s" of a game by %s becomes "%s"', (query, vendor, result) => {
  // An empty query adds no question mark, so that row covers an address without any query.
  const url = `https://g.test/p${query && '?'}${query}`;
  expect(normalizelaunchUrl(url, 'live-casino', vendor)).toBe(`https://g.test/p${result}`);
});

test('without a lobby, games lead to the casino', () =>
  expect(getLobbyUrl()).toBe('https://brand.test/casino'));

test('provider pages get their settings, and no value of them becomes markup', () => {
  const provider = { externalKey: 'netent', aggregator: 'Own' };
  const staticServer = 'https://static.test';
  // The spread comes after staticServer, so a case can replace the server, as the http one below
  // does.
  const launch = (sessionConfig: object, by = provider) => {
    const source = getLaunchSource({ provider: by, sessionConfig: { staticServer, ...sessionConfig } });
    return new DOMParser().parseFromString('html' in source ? source.html : '', 'text/html');
  };
  // Unescaped, the session id would close the script element and the target would end its
  // attribute; both would then leave a b or i element for the search below.
  const page = launch({ sessionId: '</script><b>', targetElement: '"><i>', liveCasinoHost: 'null' });
  expect(page.querySelector('b, i')).toBeNull();
  expect(page.getElementById('"><i>')).not.toBeNull();
  expect(page.scripts[0]?.src).toBe('https://static.test/gameinclusion/library/gameinclusion.js');
  expect(page.scripts[1]?.text).not.toContain('liveCasinoHost');

  // The domain ends in a slash because the page joins the script's path straight onto it.
  const tvbet = launch({ domain: 'https://tv.test/', token: 'T' }, { externalKey: 'tvbet', aggregator: '' });
  expect(tvbet.scripts[0]?.src).toBe('https://tv.test/assets/frame.js');
  expect(tvbet.scripts[1]?.text).toContain('"tokenAuth":"T","containerId":"tvbet-game"');

  // Each case departs from the accepted launch in one point: the aggregator, the provider key or
  // the scheme of the static server.
  for (const [by, config] of [
    [{ ...provider, aggregator: 'Hub88' }, {}],
    [{ ...provider, externalKey: 'copperfox' }, {}],
    [provider, { staticServer: 'http://static.test' }],
  ] as const) {
    expect(() => launch(config, by)).toThrow('Game Not Found');
  }
});

test('a refused launch says why', () => {
  jest.spyOn(getLogger(), 'warnOnce').mockImplementation();
  const explain = (status: number, data?: unknown) => getGameFetchingErrorMessage({ status, data: { data } });
  expect(explain(404).name).toBe('MissingGameError');
  expect(explain(403).name).toBe('GameplayLocationBlockError');
  expect(explain(500, { code: 'INACTIVE_GAME' }).message).toBe(translate('errors.problemLoadingGame'));
  for (const data of [undefined, { code: 'UNHEARD_OF' }, null]) {
    expect(explain(500, data).message).toBe(translate('errors.genericGameLoadError'));
  }
  // Mixed case shows that the code is matched regardless of case; the next line shows that a code
  // which is no text counts as no limit.
  expect(isLimitReached({ status: 400, data: { data: { code: 'Loss_LIMIT_reached' } } })).toBe(true);
  expect(isLimitReached({ status: 400, data: { data: { code: { limit: 1 } } } })).toBe(false);
});

test('a game that says it is over goes to the lobby; every message still reaches it', () => {
  const went: string[] = [];
  const posted: unknown[][] = [];
  const listeners: ((event: object) => void)[] = [];
  const page = {
    location: {
      set href(url: string) {
        went.push(url);
      },
    },
    postMessage: (...args: unknown[]) => posted.push(args),
    addEventListener: (_: string, listener: (event: object) => void) => listeners.push(listener),
  };
  // The script's window is this function's parameter, so it patches and listens on page and leaves
  // the test's own window alone.
  new Function('window', getGameExitEventInterceptor('/lobby'))(page);

  // The type toString exists on every plain object, so a careless lookup by name would take it for
  // an exit.
  for (const message of ['hello', null, 7, { type: 'toString' }, { type: 'spin' }])
    page.postMessage(message, '*');
  expect(went).toEqual([]);
  page.postMessage('{"name":"closeGame"}', '*', []);
  expect(went).toEqual(['/lobby']);
  // Five harmless messages and one closing message make six, so the exit does not swallow the
  // message that caused it.
  expect(posted).toHaveLength(6);
  expect(posted.at(-1)).toEqual(['{"name":"closeGame"}', '*', []]);
  // The first event has a foreign source and changes nothing; the second comes from the page
  // itself and adds the one further exit.
  listeners[0]?.({ data: { type: 'gameQuit' }, source: {} });
  listeners[0]?.({ data: { type: 'gameQuit' }, source: page });
  expect(went).toEqual(['/lobby', '/lobby']);
});
