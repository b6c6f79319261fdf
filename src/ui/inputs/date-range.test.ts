import { getDefaultRange } from './date-range';

test('the default range is seven whole days, today included', () => {
  expect(getDefaultRange(new Date(2026, 2, 3, 15))).toEqual({
    from: new Date(2026, 1, 25),
    to: new Date(2026, 2, 3, 23, 59, 59, 999),
  });
});
