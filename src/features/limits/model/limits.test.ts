import { LimitTypes } from '#/constants/limits';
import { limitValidator } from '../after-registration/limit-validator';
import {
  extractActiveRgLimits,
  extractActiveUserLimits,
  remapRgDepositLimitsToPendingLimits,
  sortZeroLimits,
} from './active-limits';
import {
  getGameplayLimitValuePerPeriod,
  getRemainingGameplayTime,
  needsConfirmation,
  toLimitValue,
} from './limit-amounts';

const MAXIMUM = 77662796314522420n;

test('a deposit limit of zero counts only where zeros are allowed, and then overrides the others', () => {
  const limits = { dailyLimit: 50, weeklyLimit: 0, monthlyLimit: null };
  expect(extractActiveRgLimits(limits)).toMatchObject([
    { rawPeriod: 'daily', amount: 50, isOverridden: false },
  ]);
  expect(sortZeroLimits(extractActiveRgLimits(limits, true))).toMatchObject([
    { rawPeriod: 'weekly', amount: 0, isOverridden: false },
    { rawPeriod: 'daily', amount: 50, isOverridden: true },
  ]);
});

test('other limits are told by their days; zero is a limit, an unknown period is none', () => {
  const limits = [
    { days: 30, limitValue: 90, remainingLimit: 10 },
    { days: 31, limitValue: 5 },
    { days: 1, limitValue: 0 },
  ];
  const pendingStartsAt = new Date();
  const pending = [{ days: 30, limitValue: 200, pendingStartsAt }];
  expect(extractActiveUserLimits(limits, pending, LimitTypes.LOSS)).toMatchObject([
    { rawPeriod: 'daily', amount: 0, pendingStartsAt: null },
    { rawPeriod: 'monthly', amount: 90, amountLeft: 10, pendingAmount: 200, pendingStartsAt },
  ]);
});

test('pending changes of deposit limits are listed as those of the others are', () => {
  const pendingLifetimeStartsAt = new Date();
  expect(
    remapRgDepositLimitsToPendingLimits({
      pendingLifetimeStartsAt,
      pendingLifetimeLimit: 0,
      pendingDailyLimit: 7,
    }),
  ).toEqual([{ days: 36500, limitValue: 0, pendingStartsAt: pendingLifetimeStartsAt }]);
});

test.each([
  ['deposit', 'daily', '99', 100, true],
  ['deposit', 'daily', '100', 100, false],
  ['deposit', 'daily', '5', 0, true],
  ['loss', 'weekly', '12', 12.5, true],
  // The next lower number that a plain number holds.
  ['wager', 'daily', '77662796314522415', 77662796314522416, true],
  ['gameplay', 'daily', '3', 120, false],
  ['gameplay', 'daily', '1', 120, true],
] as const)('%s %s: %s after %p is confirmed: %p', (type, period, entered, current, isConfirmed) => {
  expect(needsConfirmation(type, period, entered, current)).toBe(isConfirmed);
});

test.each(['250', '9007199254740993', '77662796314522419'])('%s is never sent as more', (digits) => {
  expect(BigInt(toLimitValue(digits))).toBeLessThanOrEqual(BigInt(digits));
  expect(BigInt(toLimitValue(digits))).toBeGreaterThan(BigInt(digits) - 16n);
});

test.each([
  ['daily', '24', 1440],
  ['weekly', '3', 4320],
  ['monthly', '4', 40320],
  ['annual', '30', 30],
] as const)('a %s playing time of %s is %p minutes', (period, value, minutes) => {
  expect(getGameplayLimitValuePerPeriod({ period, value })).toBe(minutes);
});

test.each([
  [0, '0second'],
  [90, '1hour 30minute'],
  [1500, '1day 1hour'],
  [10080, '1week'],
  [40320, '4week'],
])('%p minutes read %p', (minutes, text) => {
  expect(getRemainingGameplayTime(minutes)).toBe(text);
});

test.each([
  ['', 'errors.required'],
  ['9', 'errors.minimumLimit'],
  ['10', undefined],
  ['12.5', 'errors.invalidParameters'],
  [`${MAXIMUM}`, undefined],
  [`${MAXIMUM + 1n}`, 'errors.invalidParameters'],
  ['9'.repeat(25), 'errors.invalidParameters'],
])('after registration an amount of %p gives %p', (value, translation) => {
  const error = limitValidator({ value, limit: { id: 'deposit' }, currencySymbol: '€' });
  expect(error ?? undefined).toEqual(translation && expect.objectContaining({ translation }));
});
