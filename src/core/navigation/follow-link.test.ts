import { Linking } from 'react-native';
import { provideService } from '#/core/services';
import { followLink } from './follow-link';
import { shouldIncludeLink } from './footer-links';
import { RootNavigation } from './root-navigation';

const openEmail = jest.fn();
const presentHelpCenter = jest.fn();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const open = jest.spyOn(RootNavigation, 'open').mockImplementation();
const faq = { screen: 'FAQStack', params: { screen: 'FAQCategoriesModal' } } as const;
provideService('links', {
  internalLinkCheck: (link) => link.startsWith('/') || link.includes('//zevlora.example'),
  detectActionByLink: (link) => (link === '/opens-by-itself' ? null : faq),
});

test('without the support service a letter is left to the phone', async () => {
  await followLink('mailto:anyone');
  await followLink('help@zevlora.example');
  expect(openURL.mock.calls.flat()).toEqual(['mailto:anyone', 'mailto:help@zevlora.example']);
});

test.each([
  ['mailto:anyone', openEmail],
  [' help@zevlora.example ', openEmail],
  ['HTTPS://help.zevlora.example/articles', presentHelpCenter],
  ['help.zevlora.example', presentHelpCenter],
  ['https://help.zevlora.example.other.example', openURL],
  ['http://regulator.example', openURL],
  ['tel:+358401234567', openURL],
  ['https://zevlora.example/faq', open],
  ['/faq', open],
  ['casino', open],
  ['/opens-by-itself', undefined],
  [' java\nscript:alert(1)', undefined],
  ['file:///data/data', undefined],
  ['', undefined],
])('%s goes to the one place for it', async (link, place) => {
  provideService('support', { openChat: jest.fn(), presentHelpCenter, openEmail });
  jest.clearAllMocks();
  expect(await followLink(link)).toBe(place === open ? faq : undefined);
  const called = [openEmail, presentHelpCenter, openURL, open].filter((one) => one.mock.calls.length);
  expect(called).toEqual(place ? [place] : []);
});

test.each([
  [undefined, false],
  ['', true],
  ['/faq', true],
  ['https://zevlora.example/promotions', true],
  ['mailto:x', true],
  ['http://regulator.example', false],
  ['/nowhere', false],
])('%s is worth showing: %s', (link, isIncluded) => expect(shouldIncludeLink(link)).toBe(isIncluded));
