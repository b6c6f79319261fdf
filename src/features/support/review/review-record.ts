import { differenceInDays } from 'date-fns';
import { isPlainRecord } from '#/core/utils/objects';

export type ReviewAnswer = 'yes' | 'later' | 'no';

/** What the player last said, kept with them at the platform layer. */
export interface AppReviewRecord {
  hasRatedByPlatform?: { android?: boolean };
  lastResponse?: ReviewAnswer;
  /** ISO 8601. */
  lastTimestamp?: string;
}

interface Settings {
  remind_later_interval_days?: number;
  no_interval_days?: number;
}

export const readReviewRecord = (custom: Record<string, unknown>): AppReviewRecord =>
  isPlainRecord(custom.appReview) ? custom.appReview : {};

/** Nobody is asked again who has rated, or who said no or later only lately. */
export function mayAskAgain(record: AppReviewRecord, settings: Settings): boolean {
  if (record.hasRatedByPlatform?.android === true) return false;
  return (
    hasCooldownPassed(record, 'later', settings.remind_later_interval_days || 1) &&
    hasCooldownPassed(record, 'no', settings.no_interval_days || 30)
  );
}

function hasCooldownPassed(
  { lastResponse, lastTimestamp }: AppReviewRecord,
  answer: ReviewAnswer,
  days: number,
) {
  if (lastResponse !== answer || !lastTimestamp || days <= 0) return true;
  const passed = differenceInDays(new Date(), new Date(lastTimestamp));
  return Number.isNaN(passed) || passed >= days;
}

export const withAnswer = (record: AppReviewRecord, answer: ReviewAnswer): AppReviewRecord => ({
  ...record,
  hasRatedByPlatform: { ...record.hasRatedByPlatform, ...(answer === 'yes' && { android: true }) },
  lastResponse: answer,
  lastTimestamp: new Date().toISOString(),
});
