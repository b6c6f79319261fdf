import { getDaysInMonth } from 'date-fns';
import { transformDateFormat } from '#/core/forms/dates';
import type { PickerOption } from '#/ui/inputs/SelectBox';

const YOUNGEST = 18;
const OLDEST = 89;

/** As the back ends write a day. Fails with a translation key where the calendar has no such day. */
export const formatBirthDate = (year: number, month: number, day: number): string =>
  transformDateFormat({ date: `${year}-${month}-${day}`, sourceFormat: 'y-M-d' });

const count = (length: number): PickerOption[] =>
  Array.from({ length }, (_, index) => ({
    label: String(index + 1).padStart(2, '0'),
    value: String(index + 1),
  }));

/** January's as long as no month is chosen. */
export const generateDays = (month = 1, year = 1970): PickerOption[] =>
  count(getDaysInMonth(new Date(year, month - 1)) || 31);

export const generateMonths = (): PickerOption[] => count(12);

export function generateYears(): PickerOption[] {
  const newest = new Date().getFullYear() - YOUNGEST;
  return Array.from({ length: OLDEST - YOUNGEST + 1 }, (_, index) => {
    const year = String(newest - index);
    return { label: year, value: year };
  });
}
