import { act, render, screen } from '@testing-library/react';
import type { FunctionComponent } from 'react';
import * as restart from '#/platform/restart';
import * as updates from '#/platform/updates';
import * as app from './App';
import { isAloneSignal, isInitialLoadSignal } from './loading-progress';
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

test.each([
  ['the app', false],
  ['what looks for updates', true],
])('where %s cannot be drawn, one look brings a mandatory mend at once', async (_, isMonitoringBroken) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const fetchUpdate = jest.spyOn(updates, 'fetchUpdate').mockClear().mockResolvedValue({ isMandatory: true });
  const restartApp = jest.spyOn(restart, 'restartApp').mockClear().mockResolvedValue();
  if (isMonitoringBroken) {
    jest.spyOn(app as { Monitoring: FunctionComponent }, 'Monitoring').mockImplementation(() => {
      throw new Error('The settings are missing');
    });
  }
  isAloneSignal.value = false;
  render(<Root />);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(fetchUpdate).toHaveBeenCalledTimes(1);
  expect(restartApp).toHaveBeenCalledTimes(1);
});
