import { getHorizontalPass, getVerticalTimes } from './ticker-times';

test('a faster row passes in less time; a speed below 1 is the usual one', () => {
  const durations = [10, 20, 0.5].map((speed) => getHorizontalPass(360, 3, speed).duration);
  expect(durations).toEqual([10_800, 5400, 10_800]);
});

test('single messages rest for as long as the operator says', () => {
  expect(getVerticalTimes(0.5, undefined)).toEqual({ slide: 250, pause: 2000, period: 2500 });
  expect(getVerticalTimes(0, 300)).toEqual({ slide: 500, pause: 300, period: 1300 });
});
