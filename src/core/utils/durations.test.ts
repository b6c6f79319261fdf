import { i18n } from '#/core/translation/i18n';
import {
  checkIsDurationExpired,
  getDurationsWithTranslation,
  periodToDays,
  positiveIntervalToDuration,
  translateDuration,
} from './durations';

beforeAll(() =>
  i18n.install('fi', {
    labels: { minute: 'Minuutti', hours: 'Tuntia', seconds: 'Sekuntia', abbrHours: 'T', abbrSeconds: 'S' },
  }),
);

test('the time between two moments never runs below zero', () => {
  const start = new Date(2026, 0, 1);
  const none = { years: 0, months: 0, days: 0, hours: 0, minutes: 0, seconds: 0 };

  expect(positiveIntervalToDuration({ start, end: new Date(2026, 0, 1, 1, 30) })).toEqual({
    ...none,
    hours: 1,
    minutes: 30,
  });
  expect(positiveIntervalToDuration({ start, end: start.getTime() - 1000 })).toEqual(none);
  expect([none, {}, { seconds: 1 }].map(checkIsDurationExpired)).toEqual([true, true, false]);
});

test.each([
  [{ hours: 2, minutes: 0, seconds: 5, isAbbr: true }, '2t 5s'],
  [{ seconds: 0, isAbbr: true }, '0s'],
  [{ isAbbr: true }, ''],
  [{ hours: 2, minutes: 1, separator: ', ' }, '2 tuntia, 1 minuutti'],
])('writes %j as "%s"', (duration, text) => {
  expect(getDurationsWithTranslation(duration)).toBe(text);
});

test('translates the unit of an English duration', () => {
  expect(['2 hours', '45 seconds', 'soon'].map(translateDuration)).toEqual([
    '2 tuntia',
    '45 sekuntia',
    undefined,
  ]);
});

test('limit periods in days', () => {
  expect(['Weekly', 'lifetime', 'quarterly', '7'].map(periodToDays)).toEqual([7, 36500, 0, 0]);
});
