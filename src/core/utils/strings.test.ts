import {
  formatCountryCallingCode,
  getImgSlugFromGameName,
  getNumber,
  isStringValidInteger,
  normalizeString,
  removeEmptyTagsFromString,
  urlSafe,
} from './strings';

test('slugs of names', () => {
  expect(urlSafe('Deposit Booster!')).toBe('deposit-booster');
  expect(urlSafe(7)).toBe('');
  expect(getImgSlugFromGameName("Lucky Star's: Deluxe")).toBe('lucky-stars-deluxe');
});

test('a text of several lines is put on one, without its blank lines', () => {
  expect(normalizeString('Win\r\n  \n\nbig\rtoday')).toBe('Win big today');
});

test.each([
  ['<P> &nbsp;</P><div class="a"></div><></><p>Line<br></p><b>x</b>', '<p>Line<br></p><b>x</b>'],
  ['<tr><th></th><td class="a"></td><td>10</td></tr>', '<tr><th></th><td class="a"></td><td>10</td></tr>'],
])('empty elements go, filled ones and the cells of a table stay: %s', (html, expected) => {
  expect(removeEmptyTagsFromString(html)).toBe(expected);
});

test('numbers written in texts', () => {
  expect([getNumber('€1 234'), getNumber('none'), getNumber(undefined)]).toEqual([1234, 0, Number.NaN]);
  expect(['12', ' 7 ', '12.5', ' ', 12, undefined].map(isStringValidInteger)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});

test('the calling code of a country without a root is empty', () => {
  expect(formatCountryCallingCode({ cca2: 'FI', idd: { root: '+358' } })).toBe('FI_358');
  expect(formatCountryCallingCode({ cca2: 'AQ', idd: {} })).toBe('');
});
