import { act, renderHook } from '@testing-library/react';
import type { AppStateStatus } from 'react-native';
import { useAppState } from './use-app-state';

let mockReport: (state: AppStateStatus) => void;
jest.mock('#/platform/app-state', () => ({
  getAppState: () => 'active',
  onAppStateChange: (listener: typeof mockReport) => {
    mockReport = listener;
    return () => {};
  },
}));

test('leaving and returning are reported once each, whatever lies between', () => {
  const calls: string[] = [];
  const { result } = renderHook(() =>
    useAppState({
      onBackground: () => {
        calls.push('left');
        throw new Error('ignored');
      },
      onForeground: () => calls.push('returned'),
      onChange: (state) => calls.push(state),
    }),
  );

  act(() => {
    for (const state of ['inactive', 'background', 'active'] as const) mockReport(state);
  });

  expect(calls).toEqual(['left', 'inactive', 'background', 'returned', 'active']);
  expect(result.current.appState).toBe('active');
});
