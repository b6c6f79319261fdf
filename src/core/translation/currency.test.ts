import { formatCurrency, formatWholeAmount, readWholeAmount } from './currency';

test.each([
  [1234.5, '€', undefined, '€1,234.50'],
  [1234.5, '€', { stripInsignificantZeros: true }, '€1,234.5'],
  [10, '€', { stripInsignificantZeros: true }, '€10'],
  [10.6, '€', { precision: 0 }, '€11'],
  [1.005, '€', undefined, '€1.01'],
  ['1234567', 'CA$', { format: '%u %n' }, 'CA$ 1,234,567.00'],
  [1234.5, 'kr', { separator: ',', delimiter: ' ' }, 'kr1 234,50'],
  [-5, '$', undefined, '-$5.00'],
  [-0.001, '$', undefined, '$0.00'],
  [0, undefined, undefined, '0.00'],
  ['abc', '€', undefined, ''],
  ['', '€', undefined, ''],
  [undefined, '€', undefined, ''],
  [null, '€', undefined, ''],
])('%p with %p and %p reads %p', (value, unit, options, text) => {
  expect(formatCurrency(value, unit, options)).toBe(text);
});

test('whole amounts are edited as they are shown, exact at any length', () => {
  expect(formatWholeAmount('77662796314522419', 'kr.')).toBe('kr.77,662,796,314,522,419');
  expect(readWholeAmount('kr.77,662,796,314,522,419', 'kr.')).toBe('77662796314522419');
  expect(readWholeAmount('€1,000.50', '€')).toBe('1000');
  expect([formatWholeAmount('', '€'), readWholeAmount('€', '€')]).toEqual(['', '']);
});
