import { format, isValid, parse, parseISO, startOfDay, subYears } from 'date-fns';

/** How the back ends write a day. */
export const PS_DATE_FORMAT = 'yyyy-MM-dd';

interface Conversion {
  date: string | null | undefined;
  targetFormat?: string;
  sourceFormat?: string;
}

/** Fails with a translation key as its message. */
export function transformDateFormat({
  date,
  targetFormat = PS_DATE_FORMAT,
  sourceFormat = PS_DATE_FORMAT,
}: Conversion): string {
  if (!date || !/\d/.test(date)) throw new Error('errors.dobRequired');
  const day = parse(date, sourceFormat, new Date());
  if (!isValid(day)) throw new Error('errors.invalidDateFormat');
  return format(day, targetFormat);
}

/** Whoever was born on this day or before is of age. */
export const getMaxDate18 = () => startOfDay(subYears(new Date(), 18));

/** A text that is no date is left to other checks. */
export function checkIsAdult(birthDate: string): string | undefined {
  // A day without a time is meant where the phone is, as the limit is.
  const day = [parseISO(birthDate), new Date(birthDate)].find(isValid);
  return day && day > getMaxDate18() ? 'errors.dob18Required' : undefined;
}
