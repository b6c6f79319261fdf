import {
  DEPOSIT_LIMIT_FIELDS,
  type DepositLimits,
  type PendingLimit,
  type PsLimit,
} from '#/api/back-office/limit-records';
import { formatPendingStartsAt } from '#/api/back-office/pending-start';
import { LimitPeriods } from '#/constants/limits';
import { number, record, type Served, table, time } from '#/core/served/shapes';
import { periodToDays } from '#/core/utils/durations';

/** The limits of one type by period, as the platform layer pushes them: in currency units, or minutes of play. */
export const pushedLimits = table(
  record({ amount: number, remaining: number, pending: number, pendingStartsAt: time }),
);
type PushedLimits = Served<typeof pushedLimits>;
type PushedLimit = PushedLimits[string];

function startOf({ pendingStartsAt }: PushedLimit): Date | null {
  const isTime = pendingStartsAt && !Number.isNaN(new Date(pendingStartsAt).getTime());
  return isTime ? formatPendingStartsAt(new Date(pendingStartsAt)) : null;
}

export const transformEventPayloadToLimitPayload = (limits: PushedLimits): PsLimit[] =>
  Object.entries(limits).flatMap(([period, { amount, remaining = 0 }]) =>
    // Without an amount there is only a change that is still to come; a limit of 0 is one like any other.
    amount === undefined ? [] : { days: periodToDays(period), limitValue: amount, remainingLimit: remaining },
  );

export const transformEventPayloadToPendingLimitPayload = (limits: PushedLimits): PendingLimit[] =>
  Object.entries(limits).flatMap(([period, limit]) => {
    const pendingStartsAt = startOf(limit);
    return pendingStartsAt
      ? { days: periodToDays(period), limitValue: limit.pending ?? 0, pendingStartsAt }
      : [];
  });

/** Mostly a deposit limit of zero stands for no limit. */
export function transformEventPayloadToRgLimitPayload(
  limits: PushedLimits,
  isZeroAllowed = false,
): DepositLimits {
  const limitOf = (amount: number | undefined) =>
    amount !== undefined && (amount > 0 || isZeroAllowed) ? amount : null;
  const deposit: DepositLimits = {};
  for (const period of Object.values(LimitPeriods)) {
    const fields = DEPOSIT_LIMIT_FIELDS[period];
    const pushed = limits[period] ?? {};
    deposit[fields.limit] = limitOf(pushed.amount);
    deposit[fields.left] = pushed.remaining ?? 0;
    deposit[fields.pending] = limitOf(pushed.pending);
    deposit[fields.startsAt] = startOf(pushed);
  }
  return deposit;
}
