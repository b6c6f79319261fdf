import { renderHook } from '@testing-library/react';
import { Linking } from 'react-native';
import { provideService } from '#/core/services';
import { shouldIncludeLink, useFooterLinkOnPressHandler } from './footer-links';

const mockNavigate = jest.fn();
jest.mock('./use-navigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

const openEmail = jest.fn();
const presentHelpCenter = jest.fn();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const faq = { screen: 'FAQStack', params: { screen: 'FAQCategoriesModal' } };
provideService('support', { openChat: jest.fn(), presentHelpCenter, openEmail });
provideService('links', {
  internalLinkCheck: (link) => link.startsWith('/') || link.includes('//zevlora.example'),
  detectActionByLink: () => faq,
});

test.each([
  ['mailto:anyone', openEmail],
  [' help@zevlora.example ', openEmail],
  ['HTTPS://help.zevlora.example/articles', presentHelpCenter],
  ['help.zevlora.example', presentHelpCenter],
  ['https://help.zevlora.example.other.example', openURL],
  ['http://regulator.example', openURL],
  ['https://zevlora.example/faq', mockNavigate],
  ['/faq', mockNavigate],
  ['', undefined],
])('%s goes to the one place for it', (link, place) => {
  jest.clearAllMocks();
  const { result } = renderHook(useFooterLinkOnPressHandler);
  result.current[0](link);
  const called = [openEmail, presentHelpCenter, openURL, mockNavigate].filter((one) => one.mock.calls.length);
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
