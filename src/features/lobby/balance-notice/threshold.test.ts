import { readServed } from '#/core/served/read-served';
import { lowBalanceThresholds } from '#/core/static-config/types';
import { getAverageDeposit, getThreshold } from './threshold';

const deposits = [1000, 2000, 3000, 9000, 9000].map((transactionAmount) => ({ transactionAmount }));
const targets = { depositSize: 5, showMoreDeposits: 3, showLessDeposits: 2 };

test('the average counts as many deposits as there are reasons to', () => {
  expect(getAverageDeposit(deposits, targets)).toBe(20);
  expect(getAverageDeposit(deposits.slice(0, 4), targets)).toBe(15);
  expect(getAverageDeposit(deposits, { depositSize: 5 })).toBe(48);
  expect(getAverageDeposit([], targets)).toBeUndefined();
});

const band = (averageDepositMin: number, averageDepositMax: number, promptOn: number) => ({
  averageDepositMin,
  averageDepositMax,
  promptOn,
});
const promptOnAmount = { low: band(10, 20, 5), high: band(50, 20, 8) };
const share = { promptOnPercentage: 15, roundUpTo: 5, averageDepositTarget: 10 };

test.each([
  ['the band that holds it', 20, { promptOnAmount, promptOnPercentage: share }, 8],
  ['a share, rounded up', 20, { promptOnPercentage: share }, 5],
  ['a large share as it is', 200, { promptOnAmount, promptOnPercentage: share }, 30],
  ['a band without an end', 10, { promptOnAmount: { only: { averageDepositMin: 20, promptOn: 5 } } }, 5],
  ['a band without a beginning', 10, { promptOnAmount: { only: { averageDepositMax: 20, promptOn: 5 } } }, 5],
  ['a share alone', 20, { promptOnPercentage: { promptOnPercentage: 15 } }, 3],
  ['nothing to round by: no reminder', 20, { promptOnPercentage: { ...share, roundUpTo: 0 } }, 0],
])('an average is met by %s', (_, average, rules, threshold) => {
  // As the operator's file brings them, where each bound may be missing.
  const read = readServed(lowBalanceThresholds, rules, 'thresholds');
  expect(getThreshold(average, read)).toBe(threshold);
});
