import { act, renderHook } from '@testing-library/react';
import { useExpiryTicker } from './use-expiry-ticker';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const MINUTE = 60_000;
const NOW = new Date(2026, 0, 1).getTime();

beforeEach(() => {
  mockIsFocused = true;
  jest.useFakeTimers({ now: NOW });
});
afterEach(() => jest.useRealTimers());

const advance = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

function render(end: number, onExpired?: () => void) {
  return renderHook((props) => useExpiryTicker(props), {
    initialProps: { expiresAt: end, onExpired, omitSeconds: false },
  });
}

test('counts down by minutes, then by seconds, and reports the end once to the latest callback', () => {
  const first = jest.fn();
  const latest = jest.fn();
  const end = NOW + 61 * MINUTE;
  const { result, rerender } = render(end, first);
  rerender({ expiresAt: end, onExpired: latest, omitSeconds: false });
  expect(result.current.remainingTime).toBe('1hour 1minute');

  advance(2 * MINUTE);
  expect(result.current.remainingTime).toBe('59minute 0second');
  advance(1000);
  expect(result.current.remainingTime).toBe('58minute 59second');
  advance(60 * MINUTE);

  expect(result.current.isExpired).toBe(true);
  advance(1000);
  expect(first).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});

test('reports the end when it comes, not when the last whole second is over', () => {
  const onExpired = jest.fn();
  const { result } = render(NOW + 1900, onExpired);
  advance(1000);
  expect(result.current.isExpired).toBe(true);
  advance(899);
  expect(onExpired).not.toHaveBeenCalled();
  advance(1);
  expect(onExpired).toHaveBeenCalledTimes(1);
});

test('a moved end and a return to the screen show at once; an end already past is not reported', () => {
  const onExpired = jest.fn();
  const { result, rerender } = render(NOW - 1, onExpired);
  expect(result.current.isExpired).toBe(true);
  expect(onExpired).not.toHaveBeenCalled();

  const end = NOW + 53 * 60 * MINUTE;
  rerender({ expiresAt: end, onExpired, omitSeconds: false });
  expect(result.current.remainingTime).toBe('2day 5hour');

  mockIsFocused = false;
  rerender({ expiresAt: end, onExpired, omitSeconds: false });
  advance(50 * 60 * MINUTE);
  expect(result.current.remainingTime).toBe('2day 4hour');

  mockIsFocused = true;
  rerender({ expiresAt: end, onExpired, omitSeconds: false });
  expect(result.current.remainingTime).toBe('3hour');
});
