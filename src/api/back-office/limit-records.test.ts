/*
 * Checks how limit records from the back office are read: deposit amounts go from cents to
 * currency units, and the start of a pending change comes from a time or from the minutes left.
 */
import { transformDepositLimitsResponse, transformPendingLimits } from './limit-records';

const MINUTE = 60_000;
const now = Date.parse('2026-03-01T12:00:00Z');
// Starts are counted from the present moment, so the clock stands still; otherwise the exact dates
// expected below would drift.
beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

test('amounts become currency units; what is absent stays absent', () => {
  const limits = transformDepositLimitsResponse({
    status: 'SUCCESS',
    dailyLimit: 'abc',
    monthlyLimit: null,
    annualLimit: '1500',
    lifetimeLimit: 2550,
  });
  // 'abc' is no number and becomes 0, '1500' becomes 1500 / 100 = 15, and null stays null.
  expect(limits).toMatchObject({
    status: 'SUCCESS',
    dailyLimit: 0,
    monthlyLimit: null,
    annualLimit: 15,
    lifetimeLimit: 25.5,
  });
  expect(limits).not.toHaveProperty('weeklyLimit');
});

// The last column is the expected start in minutes from now. A time gone by gives 1 whatever the
// minutes left say, and a time of 0 counts as none, so the 90 minutes are used.
test.each([
  ['a time to come', now + 5 * MINUTE, 90, 5],
  ['a time gone by', now - 60 * MINUTE, 90, 1],
  ['only the minutes left', 0, 90, 90],
  ['neither', 0, undefined, null],
])('a pending change with %s', (_, timestamp, minutesLeft, startsIn) => {
  // A null passes through the && and is itself the expected start.
  const start = startsIn && new Date(now + startsIn * MINUTE);
  const deposit = transformDepositLimitsResponse({
    remainingDailyRGLimitTimestamp: timestamp,
    remainigDailyRGLimitTime: minutesLeft,
  });
  expect(deposit.pendingDailyStartsAt).toEqual(start);
  expect(deposit).not.toHaveProperty('remainigDailyRGLimitTime');
  expect(
    transformPendingLimits([
      { days: 7, limitValue: 0, remainingTimestamp: timestamp, remainingTime: minutesLeft },
    ]),
  ).toEqual([{ days: 7, limitValue: 0, pendingStartsAt: start }]);
});
