import { getLogger } from '#/core/logger/logger';
import type { ActiveLimit } from '../model/active-limits';
import { getProgress } from './wagering-progress';

const error = jest.spyOn(getLogger(), 'error').mockImplementation(() => {});
const limit: ActiveLimit = { rawType: 'loss', rawPeriod: 'daily', amount: 100 };

test.each([
  [100, 25, 75],
  [100, undefined, 0],
  [80, 70, 13],
  [100, 120, 0],
  [100, -5, 100],
  [0, 0, 100],
])('of %p with %p left, %p percent are used', (amount, amountLeft, progress) => {
  expect(getProgress({ ...limit, amount, amountLeft })).toBe(progress);
  expect(error).not.toHaveBeenCalled();
});

test('a limit that makes no sense is reported and drawn as unused', () => {
  expect(getProgress({ ...limit, amount: -5, amountLeft: 3 })).toBe(0);
  expect(error).toHaveBeenCalledTimes(1);
});
