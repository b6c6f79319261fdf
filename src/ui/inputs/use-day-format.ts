import { selectDateLocale } from '#/core/localisation/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { formatDate, formatInLanguage } from '#/core/utils/dates';

/** Day and month as the player's market writes them, such as "17 May". */
export function useDayFormat(): (day: Date) => string {
  const locale = useAppSelector(selectDateLocale);
  return (day) => day.toLocaleDateString(locale, { day: 'numeric', month: 'long' });
}

const WEEKDAY_AND_TIME = {
  weekday: 'long',
  day: 'numeric',
  month: 'long',
  hour: '2-digit',
  minute: '2-digit',
} as const;

export function useTimeFormat(): (time: Date | number, pattern: string) => string | undefined {
  const locale = useAppSelector(selectDateLocale);
  return (time, pattern) =>
    formatDate(time, pattern) && formatInLanguage(time, pattern, WEEKDAY_AND_TIME, locale);
}
