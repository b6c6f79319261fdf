import type { Cashback } from '#/api/platform-layer/rewards';
import { scale } from '#/ui/theme/sizes';

/** What the cashback would pay now, in currency units. */
export function getCashbackAmount({ progress }: Cashback, max?: number | null): number {
  const earned = progress?.eligibleAward ?? 0;
  return max ? Math.min(max, earned) : earned;
}

/** Its frame has one width for all amounts, and only a phone makes a text fit by itself. */
export const getAmountSize = (amount: string) => scale(Math.min(13, 110 / amount.length));

/** Deadlines are clock times: one at noon is at noon where the player is. */
export function getCashbackDeadline(text: string | undefined): number | undefined {
  if (!text) return undefined;
  const hasZone = !text.includes('T') || /(z|[+-]\d\d:?\d\d)$/i.test(text);
  const clock = new Date(hasZone ? text : `${text}Z`);
  const deadline = new Date(
    clock.getUTCFullYear(),
    clock.getUTCMonth(),
    clock.getUTCDate(),
    clock.getUTCHours(),
    clock.getUTCMinutes(),
    clock.getUTCSeconds(),
  ).getTime();
  return Number.isNaN(deadline) ? undefined : deadline;
}
