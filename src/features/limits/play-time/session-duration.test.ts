import { getSessionDuration } from './use-session-duration';

const SECOND = 1000;

test.each([
  [45 * SECOND, { hours: 0, minutes: 0, seconds: 45 }],
  [310 * SECOND, { hours: 0, minutes: 5, seconds: 10 }],
  [26 * 3600 * SECOND, { hours: 26, minutes: 0, seconds: 0 }],
  [-5 * SECOND, { hours: 0, minutes: 0, seconds: 0 }],
])('%p ms into a session', (time, duration) => {
  expect(getSessionDuration(1, 1 + time)).toEqual(duration);
  expect(getSessionDuration(0, time)).toEqual({ hours: 0, minutes: 0, seconds: 0 });
});
