import { selectLocalisationParams } from '#/core/localisation/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { formatDate } from '#/core/utils/dates';

/** Day and month as the player's market writes them, such as "17 May". */
export function useDayFormat(): (day: Date) => string {
  const locale = useLocale();
  return (day) => day.toLocaleDateString(locale, { day: 'numeric', month: 'long' });
}

const WEEKDAY_AND_TIME = {
  weekday: 'long',
  day: 'numeric',
  month: 'long',
  hour: '2-digit',
  minute: '2-digit',
} as const;

/** Patterns know English names only; other languages write the weekday, the day and the time in their own way. */
export function useTimeFormat(): (time: Date | number, pattern: string) => string | undefined {
  const locale = useLocale();
  return (time, pattern) => {
    const inEnglish = formatDate(time, pattern);
    return inEnglish && !locale.startsWith('en')
      ? new Date(time).toLocaleString(locale, WEEKDAY_AND_TIME)
      : inEnglish;
  };
}

const useLocale = () => toLocale(useAppSelector(selectLocalisationParams).middlewareLocale);

/** The rest of the world has no country of its own. */
const toLocale = (locale: string | undefined) => locale?.replace(/_ROW$/, '').replaceAll('_', '-') || 'en';
