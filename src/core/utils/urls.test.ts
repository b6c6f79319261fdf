import {
  isUrlAbsolute,
  normalizePath,
  removeBtagFromUrl,
  removeDomainFromUrl,
  removeLanguageFromUrl,
  removeTrailingSlash,
} from './urls';

test.each([
  [['/api/', '/games//top/'], '/api/games/top'],
  [['/'], '/'],
  [['https:///zevlora.example/', '\\casino'], 'https://zevlora.example/casino'],
])('joins %j into %s', (parts, expected) => {
  expect(normalizePath(...parts)).toBe(expected);
});

test.each([
  ['https://zevlora.example/fr-ca/casino?btag=x&b=2', '/casino'],
  ['https://zevlora.example/vip/club/', '/vip/club'],
  ['/en?a=1&btag=x', '/?a=1'],
  ['/en', '/'],
  ['/in/', '/'],
  ['/casino', '/casino'],
])('cleans the link %s to the route %s', (link, route) => {
  expect(removeLanguageFromUrl(removeDomainFromUrl(removeBtagFromUrl(removeTrailingSlash(link))))).toBe(
    route,
  );
});

test('an address is absolute only with a lower-case scheme', () => {
  expect(['https://a.example', 'HTTPS://a.example', '/casino'].map(isUrlAbsolute)).toEqual([
    true,
    false,
    false,
  ]);
});
