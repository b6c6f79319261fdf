import { addMinutes } from 'date-fns';
import { handleNumericValue } from '#/core/utils/numbers';

/** Shown for a change that is due but not yet reported as done. */
export const getExtendedPendingPeriod = () => addMinutes(Date.now(), 1);

export function formatPendingStartsAt(startsAt: Date | string | null | undefined): Date | null {
  if (!startsAt) return null;
  const date = new Date(startsAt);
  return date.getTime() < Date.now() ? getExtendedPendingPeriod() : date;
}

/** When a pending limit change takes effect, from its time or else from the minutes left. */
export function calculatePendingDate(timestamp: unknown, minutesLeft: unknown): Date | null {
  const time = handleNumericValue(timestamp);
  if (time) return formatPendingStartsAt(new Date(time));
  const minutes = handleNumericValue(minutesLeft);
  return minutes ? addMinutes(Date.now(), minutes) : null;
}
