import { Linking } from 'react-native';
import { convertIntentSchemeUrl, handleCustomSchemes } from './outside-links';

/** A phone that can open links with these beginnings; returns what it opened. */
function phoneWith(...beginnings: string[]): string[] {
  const opened: string[] = [];
  const takes = (url: string) => beginnings.some((beginning) => url.startsWith(beginning));
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => takes(url));
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    if (!takes(url)) throw new Error(`No app for ${url}`);
    opened.push(url);
  });
  return opened;
}

const settled = () => new Promise((resolve) => setTimeout(resolve));

test.each([
  ['any payment app', ['upi://'], 'upi://pay?am=10', 'upi://pay?am=10'],
  ['the second known app', ['paytmmp://'], 'upi://pay?am=10', 'paytmmp://pay?am=10'],
  [
    'the store',
    ['https://'],
    'upi://pay?am=10',
    'https://play.google.com/store/search?q=upi%20payment%20app&c=apps',
  ],
  ['a bank app', ['bank://'], 'bank://sign?id=1', 'bank://sign?id=1'],
  [
    'the app behind an intent',
    ['upi://'],
    'intent://pay?am=10#Intent;scheme=upi;package=some.app;end',
    'upi://pay?am=10',
  ],
])('a link goes to %s', async (_, installed, url, expected) => {
  const opened = phoneWith(...installed);
  expect(handleCustomSchemes(url)).toBe(true);
  await settled();
  expect(opened).toEqual([expected]);
});

test.each(['https://bank.example/pay', 'http://bank.example', 'about:blank'])(
  '%s stays in the web view',
  async (url) => {
    const opened = phoneWith('http', 'about');
    expect(handleCustomSchemes(url)).toBe(false);
    await settled();
    expect(opened).toEqual([]);
  },
);

test('an intent without a scheme or a link leads nowhere', () => {
  for (const url of ['intent://pay#Intent;package=some.app;end', 'intent://#Intent;scheme=upi;end'])
    expect(() => convertIntentSchemeUrl(url)).toThrow('Invalid URL format');
});
