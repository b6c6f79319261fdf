import { calculateFieldsPositions } from './group-layout';

test.each([
  [['fb-30', 'fb-30', 'fb-30'], [[30, 30, 40]]],
  [
    ['fb-60', 'fb-60'],
    [[100], [100]],
  ],
  [
    ['fb-70', 'fb-20', 'fb-20'],
    [[70, 30], [100]],
  ],
  [['fb-150'], [[100]]],
  [
    ['wide fb-50 x', undefined],
    [[100], [100]],
  ],
])('fields of %j fill the rows %j', (classes, rows) => {
  const fields = classes.map((cssClassname) => ({
    providerFieldName: 'x',
    type: 'text' as const,
    cssClassname,
  }));
  expect(calculateFieldsPositions(fields).map((row) => row.map(({ flexBasis }) => flexBasis))).toEqual(rows);
});
