import { selectDateLocale } from '#/core/localisation/selectors';
import { givenAnswers } from '#/core/store/test-support';
import { formatDate, formatRelativeDay, isValidDateString, isWithinInterval } from './dates';

test('only what is a date gets a text', () => {
  const pattern = 'dd/MM/yyyy';
  expect(formatDate('2026-03-01T10:00:00', pattern)).toBe('01/03/2026');
  expect(formatDate(new Date(2026, 2, 1).getTime(), pattern)).toBe('01/03/2026');
  for (const value of [0, '', 'soon', new Date(Number.NaN), {}, undefined]) {
    expect(formatDate(value, pattern)).toBeUndefined();
  }
  expect(['2026-03-01', '', '01/03/2026'].map(isValidDateString)).toEqual([true, false, false]);
});

test('an interval holds both its ends, and nothing when they are reversed', () => {
  const [monday, tuesday, friday] = [new Date(2026, 2, 2), new Date(2026, 2, 3), new Date(2026, 2, 6)];
  const test = (date: unknown, startDate: unknown, endDate: unknown) =>
    isWithinInterval(date, { startDate, endDate });

  expect(test(monday, monday, friday)).toEqual({ isWithinInterval: true, isInputValid: true });
  expect(test(tuesday, friday, monday)).toEqual({ isWithinInterval: false, isInputValid: true });
  expect(test(tuesday, monday, undefined)).toEqual({ isWithinInterval: false, isInputValid: false });
});

test.each([
  ['en', 'Wed 23', '23 December'],
  ['ca', 'Wed 23', 'December 23'],
  ['fi', 'ke 23.', '23. joulukuuta'],
])('the market %s reads a day as "%s" and "%s"', async (market, weekday, day) => {
  const locale = selectDateLocale(await givenAnswers({ localisation: { market } }));
  const date = new Date(2020, 11, 23);
  expect(formatRelativeDay(date)).toBe(weekday);
  expect(date.toLocaleDateString(locale, { day: 'numeric', month: 'long' })).toBe(day);
});
