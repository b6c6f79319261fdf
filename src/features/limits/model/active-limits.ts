import {
  DEPOSIT_LIMIT_FIELDS,
  type DepositLimits,
  type PendingLimit,
  type PsLimit,
} from '#/api/back-office/limit-records';
import { type LimitPeriod, LimitPeriods, type LimitType, LimitTypes } from '#/constants/limits';
import { periodToDays } from '#/core/utils/durations';

/** One limit of one type and period. Money in currency units, gameplay time in minutes. */
export interface ActiveLimit {
  rawType: LimitType;
  rawPeriod: LimitPeriod;
  amount: number;
  /** Of the present period. */
  amountLeft?: number | null;
  pendingStartsAt?: Date | null;
  /** Takes effect then; 0 or nothing removes the limit. */
  pendingAmount?: number | null;
  /** A deposit limit that a limit of zero for another period makes pointless. */
  isOverridden?: boolean;
}

/** A removal takes the place of a higher limit that is on its way, except for deposits. */
export const canBeRemoved = ({ rawType, pendingStartsAt, pendingAmount }: ActiveLimit): boolean =>
  !pendingStartsAt || (Boolean(pendingAmount) && rawType !== LimitTypes.DEPOSIT);

/** In the order in which limits are listed. */
export const PERIODS = Object.values(LimitPeriods);

/** Mostly a deposit limit of zero stands for no limit; where zeros are allowed, it stops all deposits. */
export function extractActiveRgLimits(limits: DepositLimits, areZerosAllowed = false): ActiveLimit[] {
  const isZero = (period: LimitPeriod) => limits[DEPOSIT_LIMIT_FIELDS[period].limit] === 0;
  const isStopped = areZerosAllowed && PERIODS.some(isZero);
  return PERIODS.flatMap((rawPeriod) => {
    const { limit, left, pending, startsAt } = DEPOSIT_LIMIT_FIELDS[rawPeriod];
    const amount = limits[limit];
    if (amount == null || (amount === 0 && !areZerosAllowed)) return [];
    return {
      rawType: LimitTypes.DEPOSIT,
      rawPeriod,
      amount,
      amountLeft: limits[left],
      pendingAmount: limits[pending],
      pendingStartsAt: limits[startsAt],
      isOverridden: isStopped && amount !== 0,
    };
  });
}

/** For loss, wager and gameplay limits, of which zero is one like any other. */
export const extractActiveUserLimits = (
  limits: readonly PsLimit[] | undefined,
  pendingLimits: readonly PendingLimit[] | undefined,
  rawType: LimitType,
): ActiveLimit[] =>
  PERIODS.flatMap((rawPeriod) => {
    const limit = findByPeriod(limits, rawPeriod);
    if (limit?.limitValue == null) return [];
    const pending = findByPeriod(pendingLimits, rawPeriod);
    return {
      rawType,
      rawPeriod,
      amount: limit.limitValue,
      amountLeft: limit.remainingLimit,
      pendingAmount: pending && (pending.limitValue ?? 0),
      pendingStartsAt: pending?.pendingStartsAt ?? null,
    };
  });

export const findByPeriod = <Entry extends { days: number }>(
  entries: readonly Entry[] | undefined,
  period: LimitPeriod,
): Entry | undefined => entries?.find(({ days }) => days === periodToDays(period));

/** The pending changes of the deposit limits, as the other types list theirs. */
export const remapRgDepositLimitsToPendingLimits = (limits: DepositLimits | undefined): PendingLimit[] =>
  PERIODS.flatMap((period) => {
    const { pending, startsAt } = DEPOSIT_LIMIT_FIELDS[period];
    const pendingStartsAt = limits?.[startsAt];
    return pendingStartsAt
      ? { days: periodToDays(period), limitValue: limits[pending] ?? 0, pendingStartsAt }
      : [];
  });

/** Limits of zero come first; the others keep their order. */
export const sortZeroLimits = (limits: readonly ActiveLimit[]): ActiveLimit[] => [
  ...limits.filter(({ amount }) => amount === 0),
  ...limits.filter(({ amount }) => amount !== 0),
];
