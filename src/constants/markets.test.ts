import { extractLocale, getRegionCode } from './markets';

test.each([
  ['fr-ca', ['fr', 'CA']],
  ['en', ['en', 'ROW']],
  ['FR-CA', ['en', 'ROW']],
  ['fr_ca', ['en', 'ROW']],
  ['za', ['en', 'ROW']],
  ['constructor', ['en', 'ROW']],
  ['', ['en', 'ROW']],
])('the locale of market "%s" is %j', (market, locale) => {
  expect(extractLocale(market)).toEqual(locale);
});

test.each([
  ['Quebec', 'ca', 'qc'],
  ['qc', 'ca', 'qc'],
  ['Quebec', 'CA', 'Quebec'],
  ['Oslo', 'no', 'Oslo'],
])('region "%s" of country "%s" has the code "%s"', (region, country, code) => {
  expect(getRegionCode(region, country)).toBe(code);
});
