import { type Duration, intervalToDuration } from 'date-fns';
import { LimitPeriodDurations } from '#/constants/limits';
import { translateServed } from '#/core/translation/i18n';
import { capitalize } from './strings';

export type WholeDuration = Record<'years' | 'months' | 'days' | 'hours' | 'minutes' | 'seconds', number>;

/** The calendar difference in whole units; all 0 once the end has passed. */
export function positiveIntervalToDuration({
  start = Date.now(),
  end = Date.now(),
}: {
  start?: Date | number;
  end?: Date | number;
}): WholeDuration {
  const difference = intervalToDuration({ start, end });
  const unit = (name: keyof WholeDuration) => Math.max(difference[name] ?? 0, 0);
  return {
    years: unit('years'),
    months: unit('months'),
    days: unit('days'),
    hours: unit('hours'),
    minutes: unit('minutes'),
    seconds: unit('seconds'),
  };
}

export const checkIsDurationExpired = (duration: Duration) =>
  !Object.values(duration).some((value) => value > 0);

/** The days of a limit period in any letter case; 0 for any other text. */
export function periodToDays(period: string): number {
  const days: unknown = LimitPeriodDurations[period.toUpperCase() as keyof typeof LimitPeriodDurations];
  return typeof days === 'number' ? days : 0;
}

const UNITS = ['year', 'month', 'week', 'day', 'hour', 'minute', 'second'] as const;

export interface DurationTextOptions extends Duration {
  /** "2h 5s" in place of "2 hours 5 seconds". */
  isAbbr?: boolean;
  separator?: string;
}

/** Units at 0 are left out, seconds only when they are not given at all. */
export function getDurationsWithTranslation({
  isAbbr = false,
  separator = ' ',
  ...duration
}: DurationTextOptions): string {
  return UNITS.flatMap((unit) => {
    const value = duration[`${unit}s`];
    if (value === undefined || (value <= 0 && unit !== 'second')) return [];
    if (isAbbr) {
      const key = `labels.abbr${capitalize(unit)}s`;
      return `${value}${translateServed(key, unit).toLowerCase()}`;
    }
    return `${value} ${translateServed(`labels.${unit}${value === 1 ? '' : 's'}`, unit).toLowerCase()}`;
  }).join(separator);
}

const DURATION_WORD = /(?:year|month|day|hour|minute|second)s?/;

/** Translates the unit of the date library's English text, such as "3 days"; nothing for a text without one. */
export const translateDuration = (text: string) =>
  DURATION_WORD.test(text)
    ? text.replace(DURATION_WORD, (word) => translateServed(`labels.${word}`)).toLowerCase()
    : undefined;
