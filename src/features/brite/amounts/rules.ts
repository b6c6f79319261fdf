import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import type { TranslationKey } from '#/constants/translation-keys';
import type { BritePnpConfig, RoundUpRange } from '#/core/remote-config/app-config';
import { BRITE_CONFIG_FALLBACK } from '#/core/remote-config/fallbacks';
import { calculatePercentage, roundValueToClosest, roundValueToLower } from '#/core/utils/numbers';

/**
 * Which amounts a player is offered for a payment by bank, all in currency units. Whatever becomes the chosen amount
 * is whole; a limit may have a fraction.
 */
export const BRITE_MIN_AMOUNT = 20;
export const BRITE_MAX_AMOUNT = 25_000;

/** What the stepper stops at. Above the last one it goes in thousands. */
const STEPS = [25, 50, 75, 100, 150, 200, 300, 400, 500, 1000, 1500, 2000];
const LAST_STEP = 2000;
const BRITE_DEFAULT_STEP_AMOUNT = 1000;

interface Increase {
  amount: number;
  /** The withdrawable amount. */
  max?: number;
  isDeposit: boolean;
}

export function increaseAmountHandler({ amount, max, isDeposit }: Increase): number {
  const next = STEPS.find((step) => step > amount);
  if (!next) return (Math.floor(amount / BRITE_DEFAULT_STEP_AMOUNT) + 1) * BRITE_DEFAULT_STEP_AMOUNT;
  return !isDeposit && max && next >= max ? Math.floor(max) : next;
}

export function decreaseAmountHandler(amount: number, min: number): number {
  if (amount > LAST_STEP)
    return (Math.ceil(amount / BRITE_DEFAULT_STEP_AMOUNT) - 1) * BRITE_DEFAULT_STEP_AMOUNT;
  return STEPS.findLast((step) => step < amount) ?? Math.ceil(min);
}

/** The first range that reaches up to the amount applies. */
export const getValueInRange = <Value>(ranges: RoundUpRange<Value>[] | undefined, amount: number) =>
  ranges?.find(({ rangeMax }) => rangeMax === 'default' || amount <= Number(rangeMax))?.value;

export type DepositSettings = Pick<BritePnpConfig, 'depositRoundUp' | 'defaultAmount' | 'amountButtons'>;

interface DepositHistory {
  /** 0 or absent for a player without one, and for a visitor. */
  previousDeposit?: number;
  minTxnLimit: number;
  /** How many amounts to offer. */
  length?: number;
}

export interface DepositSuggestions {
  availableAmounts: number[];
  preselectedAmount: number;
}

/** Whoever has deposited before is offered multiples of that, everybody else what the operator has set. */
export function suggestDeposits(
  settings: DepositSettings,
  { previousDeposit, minTxnLimit, length = 4 }: DepositHistory,
): DepositSuggestions {
  const step = previousDeposit && getValueInRange(settings.depositRoundUp, previousDeposit);
  if (!previousDeposit || !step) {
    return {
      availableAmounts: settings.amountButtons ?? BRITE_CONFIG_FALLBACK.amountButtons ?? [],
      preselectedAmount: settings.defaultAmount ?? BRITE_CONFIG_FALLBACK.defaultAmount ?? BRITE_MIN_AMOUNT,
    };
  }
  const rounded = roundValueToClosest(previousDeposit, step);
  const availableAmounts = Array.from({ length }, (_, index) =>
    previousDeposit <= minTxnLimit
      ? calculateMinDeposit(rounded, index)
      : calculateDeposit(rounded, minTxnLimit, step, index),
  );
  return { availableAmounts, preselectedAmount: rounded };
}

const calculateMinDeposit = (rounded: number, index: number) => rounded * (index + 2);

function calculateDeposit(rounded: number, min: number, step: number, index: number): number {
  if (index > 0) return rounded * (index + 1);
  const half = rounded / 2;
  return half > min ? roundValueToClosest(half, step) : Math.ceil(min);
}

/** A share of what can be withdrawn; the lowest possible withdrawal where that is too little to share. */
export function getWithdrawalPreset(
  ranges: BritePnpConfig['withdrawalRoundUp'],
  withdrawableAmount: number,
  minTxnLimit: number,
): number {
  const rule = getValueInRange(ranges, withdrawableAmount);
  if (!rule) return Math.ceil(minTxnLimit);
  return roundValueToLower(calculatePercentage(rule.percentage, withdrawableAmount), rule.round);
}

interface Limits {
  minTxnLimit?: number;
  maxTxnLimit?: number;
}

/** A limit of 0 is none. */
export const completeLimits = ({ minTxnLimit, maxTxnLimit }: Limits = {}) => ({
  minTxnLimit: minTxnLimit || BRITE_MIN_AMOUNT,
  maxTxnLimit: maxTxnLimit || BRITE_MAX_AMOUNT,
});

interface Choice {
  amount: number;
  mode: CashierMode;
  minTxnLimit: number;
  maxTxnLimit: number;
  withdrawableAmount?: number;
}

/** What is wrong with an amount, with the limit that it breaks. */
export function findAmountError(choice: Choice): { key: TranslationKey; limit: number } | undefined {
  const { amount, mode, minTxnLimit, maxTxnLimit, withdrawableAmount } = choice;
  const isDeposit = mode === CASHIER_MODE.DEPOSIT;
  if (amount < minTxnLimit) {
    const key = isDeposit ? 'brite.minimumDepositAmountError' : 'brite.minimumWithdrawalAmountError';
    return { key, limit: minTxnLimit };
  }
  if (exceedsWithdrawable(choice)) {
    return { key: 'brite.maximumWithdrawalAmountError', limit: withdrawableAmount ?? 0 };
  }
  if (amount <= maxTxnLimit) return undefined;
  const key = isDeposit ? 'brite.maximumDepositAmountError' : 'brite.maximumWithdrawalAmountError';
  return { key, limit: maxTxnLimit };
}

/** Not known yet, or nothing to withdraw: then the button tells, not the amount. */
const exceedsWithdrawable = ({ amount, mode, withdrawableAmount }: Choice) =>
  mode === CASHIER_MODE.WITHDRAWAL && Boolean(withdrawableAmount) && amount > Number(withdrawableAmount);

/** Whether the stepper still goes up. */
export const canIncrease = (choice: Choice) =>
  choice.amount < choice.maxTxnLimit && !exceedsWithdrawable(choice);
