import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { dispatchTrackingUiModal } from '#/tracking/dispatchers/modals';
import { ModalLayout } from './ModalLayout';
import { SuccessPopup } from './SuccessPopup';

jest.mock('#/tracking/dispatchers/modals', () => ({ dispatchTrackingUiModal: jest.fn() }));

const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 24, right: 0, bottom: 0, left: 0 },
};
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>{children}</NavigationContainer>
  </SafeAreaProvider>
);

test('opening and closing are reported once, however often the modal is drawn', () => {
  const modal = (source: string) => <ModalLayout trackID="Login" trackMeta={{ source }} />;
  const { rerender, unmount } = render(modal('menu'), { wrapper: Phone });
  rerender(modal('menu'));
  rerender(modal('game'));
  unmount();
  expect(jest.mocked(dispatchTrackingUiModal).mock.calls).toEqual([
    ['Login', 'Open', { source: 'menu' }],
    ['Login', 'Close', { source: 'menu' }],
    ['Login', 'Open', { source: 'game' }],
    ['Login', 'Close', { source: 'game' }],
  ]);
});

test('a second success message has its own three seconds', () => {
  jest.useFakeTimers();
  const show = (successText: string) => {
    SuccessPopup.show({ successText });
    pass(0);
  };
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  render(<ModalLayout />, { wrapper: Phone });
  show('Claimed');
  pass(2500);
  const first = screen.getByText('Claimed');
  show('Verified');
  pass(2500);
  // A card of its own: the first one's animation has ended.
  expect(screen.getByText('Verified')).not.toBe(first);
  pass(500);
  expect(screen.queryByText('Verified')).toBeNull();
  jest.useRealTimers();
});
