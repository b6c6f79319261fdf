import { act, render, screen } from '@testing-library/react';
import { isInitialLoadSignal } from './loading-progress';
import { Root } from './Root';

jest.mock('./start', () => ({
  startApp() {
    throw new Error('token abc123');
  },
}));

test('a start that fails is told to the player and the log, and its mend is looked for', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  isInitialLoadSignal.value = false;
  globalThis.__records = [];
  render(<Root />);
  expect(screen.getByTestId('LoadingScreen')).toBeTruthy();
  expect(globalThis.__records).toEqual([]);

  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole('button', { name: 'Reload app' })).toBeTruthy();
  const records = globalThis.__records.map(({ name, payload }) => [name, Object(payload).message]);
  expect(records).toContainEqual(['error', 'ErrorBoundary intercepted the exception']);
  expect(records).toContainEqual(['fetchUpdate', undefined]);
});
