import { addDays, differenceInDays, endOfDay, startOfDay, subDays } from 'date-fns';

export interface DateRange {
  from: Date;
  to: Date;
}

/** The seven days that end today; asked anew each time, because the app may stay open past midnight. */
export function getDefaultRange(now = new Date()): DateRange {
  return { from: startOfDay(subDays(now, 6)), to: endOfDay(now) };
}

export type RangeEnd = keyof DateRange;

/** The range with one end moved; the other follows where it would be more than `limitRange` whole days away. */
export function moveEnd(range: DateRange, end: RangeEnd, day: Date, limitRange?: number): DateRange {
  const moved = { ...range, [end]: day };
  if (limitRange === undefined || differenceInDays(moved.to, moved.from) <= limitRange) return moved;
  return end === 'from'
    ? { from: day, to: addDays(day, limitRange) }
    : { from: subDays(day, limitRange), to: day };
}
