import { givenAnswers } from '#/core/store/test-support';
import { getLocalisation } from './get-localisation';

test.each([
  ['ca', ['fr_CA', 'en_CA'], 'en_CA'],
  ['fr-ca', ['fr', 'fr_CA'], 'fr_CA'],
  ['fi', ['DEFAULT', 'FI'], 'FI'],
  ['en', ['en_CA', 'DEFAULT'], 'en_CA'],
  ['fi', ['en_CA', 'DEFAULT'], 'DEFAULT'],
  ['fi', ['en_CA'], undefined],
])('in "%s" the entry of %j is %s', async (market, keys, expected) => {
  await givenAnswers({ localisation: { market } });
  expect(getLocalisation(Object.fromEntries(keys.map((key) => [key, key])))).toBe(expected);
});
