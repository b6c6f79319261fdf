import { BRITE_CONFIG_FALLBACK } from '#/core/remote-config/fallbacks';
import {
  canIncrease,
  decreaseAmountHandler,
  findAmountError,
  getWithdrawalPreset,
  increaseAmountHandler,
  suggestDeposits,
} from './rules';

it.each([
  // amount, up, down
  [0, 25, 20],
  [20, 25, 20],
  [25, 50, 20],
  [30, 50, 25],
  [99, 100, 75],
  [100, 150, 75],
  [120, 150, 100],
  [150, 200, 100],
  [175, 200, 150],
  [200, 300, 150],
  [250, 300, 200],
  [499, 500, 400],
  [500, 1000, 400],
  [600, 1000, 500],
  [1000, 1500, 500],
  [1999, 2000, 1500],
  [2000, 3000, 1500],
  [2001, 3000, 2000],
  [3000, 4000, 2000],
])('steps from %d up to %d and down to %d', (amount, up, down) => {
  expect(increaseAmountHandler({ amount, isDeposit: true })).toBe(up);
  expect(decreaseAmountHandler(amount, 20)).toBe(down);
});

it('stops a withdrawal at the last whole unit that can be withdrawn, and steps down to a whole minimum', () => {
  expect(increaseAmountHandler({ amount: 75, max: 87.5, isDeposit: false })).toBe(87);
  expect(increaseAmountHandler({ amount: 75, max: 87.5, isDeposit: true })).toBe(100);
  expect(decreaseAmountHandler(25, 12.5)).toBe(13);
});

it.each([
  // previous deposit, lowest deposit, preset, buttons
  [20, 20, 20, [40, 60, 80, 100]],
  [15, 20, 15, [30, 45, 60, 75]],
  [30, 20, 30, [20, 60, 90, 120]],
  [42, 20, 45, [25, 90, 135, 180]],
  [73, 20, 80, [40, 160, 240, 320]],
  [150, 20, 200, [100, 400, 600, 800]],
  [999, 20, 1000, [500, 2000, 3000, 4000]],
  [1234, 20, 1500, [1000, 3000, 4500, 6000]],
  [40, 50, 40, [80, 120, 160, 200]],
  [20, 12.5, 20, [13, 40, 60, 80]],
  [0, 20, 150, [50, 100, 250, 500]],
  [undefined, 20, 150, [50, 100, 250, 500]],
])(
  'after a deposit of %d, with at least %d, presets %d and offers %j',
  (previousDeposit, minTxnLimit, preselectedAmount, availableAmounts) => {
    const suggestions = suggestDeposits(BRITE_CONFIG_FALLBACK, { previousDeposit, minTxnLimit });
    expect(suggestions).toEqual({ preselectedAmount, availableAmounts });
  },
);

it('takes what the operator leaves out of the settings from the app, and offers no multiples without a step', () => {
  const suggestions = suggestDeposits({ defaultAmount: 75 }, { previousDeposit: 42, minTxnLimit: 20 });
  expect(suggestions).toEqual({ preselectedAmount: 75, availableAmounts: [50, 100, 250, 500] });
});

it.each([
  [0, 20],
  [10, 20],
  [49, 20],
  [50, 30],
  [100, 50],
  [150, 80],
  [199, 100],
  [200, 150],
  [333, 250],
  [500, 350],
  [999, 700],
  [1000, 800],
  [5000, 4000],
])('presets, of %d that can be withdrawn, %d', (withdrawable, preset) => {
  expect(getWithdrawalPreset(BRITE_CONFIG_FALLBACK.withdrawalRoundUp, withdrawable, 20)).toBe(preset);
});

it.each([
  // mode, amount, withdrawable amount, error, broken limit, whether the stepper goes up
  ['deposit', 20, 50, undefined, undefined, true],
  ['deposit', 19, 50, 'brite.minimumDepositAmountError', 20, true],
  ['deposit', 500, 50, undefined, undefined, false],
  ['deposit', 501, 50, 'brite.maximumDepositAmountError', 500, false],
  ['withdrawal', 19, 50, 'brite.minimumWithdrawalAmountError', 20, true],
  ['withdrawal', 50, 50, undefined, undefined, true],
  ['withdrawal', 51, 50, 'brite.maximumWithdrawalAmountError', 50, false],
  ['withdrawal', 501, 50, 'brite.maximumWithdrawalAmountError', 50, false],
  ['withdrawal', 501, 900, 'brite.maximumWithdrawalAmountError', 500, false],
  ['withdrawal', 20, 0, undefined, undefined, true],
  ['withdrawal', 20, undefined, undefined, undefined, true],
] as const)(
  'a %s of %d with %s withdrawable: %s %s',
  (mode, amount, withdrawableAmount, key, limit, isSteppable) => {
    const choice = { mode, amount, withdrawableAmount, minTxnLimit: 20, maxTxnLimit: 500 };
    expect(findAmountError(choice)).toEqual(key && { key, limit });
    expect(canIncrease(choice)).toBe(isSteppable);
  },
);
