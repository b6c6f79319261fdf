import * as shared from 'fe-constants';
import { extractLocale, getRegionCode, NAVIGATION_ITEMS } from './markets';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from './tracking';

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

test('the app adds to the shared tables without changing them', () => {
  const sizes = (...tables: object[]) => tables.map((table) => Object.keys(table).length);

  expect(sizes(NAVIGATION_ITEMS, ELEMENTS_CATEGORY, ELEMENT_ID)).toEqual([34, 13, 61]);
  expect(sizes(shared.NAVIGATION_ITEMS, shared.ELEMENTS_CATEGORY, shared.ELEMENT_ID)).toEqual([33, 12, 46]);
});
