import { isCountryAllowed } from './use-geo-block-by-ip';

test.each([
  ['ca', { allowedCountries: ['CA'] }, true],
  ['US', { allowedCountries: ['CA'] }, false],
  ['us', { allowedCountries: ['ca', 'us'], blockedCountries: ['us'] }, false],
  ['RU', { allowedCountries: [], blockedCountries: ['', 'ru'] }, false],
  ['ca', { blockedCountries: ['ru'] }, true],
])('%s under %j is served: %s', (country, geoConfig, expected) => {
  expect(isCountryAllowed(country, geoConfig)).toBe(expected);
});
