import type { AllTimeHigh } from '#/api/platform-layer/gamification-records';

const MAX_ITEMS = 10;

/** The wins, and behind them an invitation for as long as there is room for more; alone it says that there are none. */
export function toRowItems(
  highs: readonly AllTimeHigh[] = [],
  maxItems = 0,
): { id: number; high?: AllTimeHigh }[] {
  return [...highs, undefined].slice(0, maxItems || MAX_ITEMS).map((high, id) => ({ id, high }));
}
