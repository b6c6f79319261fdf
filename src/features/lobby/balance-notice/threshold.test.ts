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
  ['nothing to round by: no reminder', 20, { promptOnPercentage: { ...share, roundUpTo: 0 } }, 0],
])('an average is met by %s', (_, average, rules, threshold) => {
  expect(getThreshold(average, rules)).toBe(threshold);
});
