import type { Cashback } from '#/api/platform-layer/rewards';

/** What the cashback would pay now, in currency units. */
export function getCashbackAmount({ progress }: Cashback, max?: number | null): number {
  const earned = progress?.eligibleAward ?? 0;
  return max ? Math.min(max, earned) : earned;
}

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
