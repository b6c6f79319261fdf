import { LANGUAGES_CODES } from '#/constants/markets';
import { getLanguage } from './languages';

test.each([
  [undefined, 'fr-ca', undefined, undefined],
  ['ab', 'fr-ca', undefined, 'ca'],
  ['fi', 'fr-ca', LANGUAGES_CODES.ca, 'fi'],
  ['ca', 'ca', LANGUAGES_CODES['fr-ca'], 'fr-ca'],
  ['ca', 'fr-ca', undefined, 'fr-ca'],
  ['ca', undefined, undefined, 'ca'],
  ['fr-ca', undefined, LANGUAGES_CODES.ca, 'ca'],
])('market %s with the setting %s speaks the right language', (market, setting, profile, language) => {
  expect(getLanguage(market, setting, profile)).toBe(language);
});
