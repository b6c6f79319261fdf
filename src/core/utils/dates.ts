import { type FormatOptions, format, isToday, isValid, isYesterday, parseISO } from 'date-fns';
import { APP_SHORT_WEEKDAY_DATE_FORMAT } from '#/constants/formats';
import { selectDateLocale } from '#/core/localisation/selectors';
import { getState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';

/** Nothing for a value that is no date; 0 and the empty text count as not set. */
export function formatDate(value: unknown, pattern: string, options?: FormatOptions): string | undefined {
  const date = value ? toValidDate(value) : undefined;
  return date && format(date, pattern, options);
}

/** Patterns know English names only; other languages write the same parts in their own way. */
export const formatInLanguage = (
  date: Date | number,
  pattern: string,
  parts: Intl.DateTimeFormatOptions,
  locale: string,
) => (locale.startsWith('en') ? format(date, pattern) : new Date(date).toLocaleString(locale, parts));

export function formatRelativeDay(date: Date | number): string {
  if (isToday(date)) return translate('calendar.todayLabel');
  if (isYesterday(date)) return translate('calendar.yesterdayLabel');
  const parts = { weekday: 'short', day: 'numeric' } as const;
  return formatInLanguage(date, APP_SHORT_WEEKDAY_DATE_FORMAT, parts, selectDateLocale(getState()));
}

/** Both ends are included; nothing lies within an interval that ends before it starts. */
export function isWithinInterval(value: unknown, interval: { startDate: unknown; endDate: unknown }) {
  const date = toValidDate(value);
  const start = toValidDate(interval.startDate);
  const end = toValidDate(interval.endDate);
  if (!date || !start || !end) return { isWithinInterval: false, isInputValid: false };
  return { isWithinInterval: start <= date && date <= end, isInputValid: true };
}

export const isValidDateString = (text: string) => isValid(parseISO(text));

function toValidDate(value: unknown): Date | undefined {
  const date =
    typeof value === 'string' ? parseISO(value) : typeof value === 'number' ? new Date(value) : value;
  return date instanceof Date && isValid(date) ? date : undefined;
}

/** As the back office takes times. */
export const inSeconds = (time: Date | number) => Math.floor(Number(time) / 1000);
