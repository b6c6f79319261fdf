import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Toast, type ToastOptions } from '#/core/toast';
import { ToastHost } from './ToastHost';

const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

beforeEach(() => {
  jest.useFakeTimers();
  render(<ToastHost />, { wrapper: Phone });
});
afterEach(() => jest.useRealTimers());

const show = (options: ToastOptions) => {
  act(() => {
    Toast.show(options);
    jest.advanceTimersByTime(0);
  });
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const isShown = (text: string) => screen.queryByText(text) !== null;

test('a later notice takes the place and starts the time anew; the first is not told', () => {
  const onClose = jest.fn();
  show({ message: 'first', onClose });
  pass(2000);
  show({ message: 'second' });
  expect([isShown('first'), isShown('second')]).toEqual([false, true]);
  pass(2999);
  expect(isShown('second')).toBe(true);
  pass(1);
  expect(isShown('second')).toBe(false);
  expect(onClose).not.toHaveBeenCalled();
});

test.each<[ToastOptions['duration'], number]>([
  ['5000', 5000],
  [null, 3000],
  [-1, Number.POSITIVE_INFINITY],
  ['soon', 0],
])('a duration of %p lasts %p ms', (duration, lasts) => {
  show({ message: 'notice', duration });
  if (lasts === 0) return expect(isShown('notice')).toBe(false);
  pass(Math.min(lasts, 60_000) - 1);
  expect(isShown('notice')).toBe(true);
  pass(1);
  expect(isShown('notice')).toBe(lasts > 60_000);
});

test('only a notice with an action closes on a tap, and one that wants to know has a cross', () => {
  const onPress = jest.fn();
  const onClose = jest.fn();
  show({ message: 'plain' });
  fireEvent.click(screen.getByText('plain'));
  expect(isShown('plain')).toBe(true);

  show({ message: 'open', onPress });
  fireEvent.click(screen.getByText('open'));
  expect([isShown('open'), onPress.mock.calls.length]).toEqual([false, 1]);

  show({ message: 'cross', onClose });
  fireEvent.click(screen.getByLabelText('Close'));
  expect([isShown('cross'), onClose.mock.calls.length]).toEqual([false, 1]);
});

test('a screen reader knows the place before a notice comes, and an error interrupts it', () => {
  const region = document.querySelector('[aria-live]');
  for (const [type, urgency] of [
    ['SUCCESS', 'polite'],
    ['ERROR', 'assertive'],
  ] as const) {
    show({ message: type, type });
    expect(region?.contains(screen.getByText(type))).toBe(true);
    expect(region?.getAttribute('aria-live')).toBe(urgency);
  }
});

test('without a text nothing changes', () => {
  show({ message: 'stays' });
  show({ title: '', icon: 'Info' });
  expect(isShown('stays')).toBe(true);
});
