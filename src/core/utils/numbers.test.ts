import { calculatePercentage, handleNumericValue, roundValueToClosest, roundValueToLower } from './numbers';

test('suggested amounts: deposits go up to the step, withdrawals to the nearest', () => {
  expect([100, 101].map((value) => roundValueToClosest(value, 50))).toEqual([100, 150]);
  expect([124, 125].map((value) => roundValueToLower(value, 50))).toEqual([100, 150]);
  expect([0, Number.NaN].map((step) => roundValueToClosest(101, step))).toEqual([101, 101]);
  expect(calculatePercentage(10, 33.333)).toBe(3.33);
});

test('what is no number counts as 0', () => {
  expect(['3.5', 'abc', '12px', '', undefined, null].map(handleNumericValue)).toEqual([3.5, 0, 0, 0, 0, 0]);
});
