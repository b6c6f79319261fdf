/*
 * Checks the way out for a logged-in player whose start makes no progress: the notice appears, its
 * logout button works and then goes away, while the reload button stays.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { setAuth } from '#/core/auth/slice';
import { provideService, type Services } from '#/core/services';
import { getStore } from '#/core/store/store';
import { LoadingScreen } from './LoadingScreen';
import { isInitialLoadSignal } from './loading-progress';

const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test('whoever is stuck at their own profile can go on as a visitor', () => {
  jest.useFakeTimers();
  // Chooses the still picture, so that no video player is needed here.
  isInitialLoadSignal.value = false;
  const { dispatch } = getStore();
  // Clears the login in the store as well, because the button's visibility depends on it.
  const logout = jest.fn(async () => void dispatch(setAuth({})));
  provideService('user', { logout } as unknown as Services['user']);
  dispatch(setAuth({ accessToken: 'a', refreshToken: 'b', userInfo: {} }));
  render(
    <Provider store={getStore()}>
      <SafeAreaProvider initialMetrics={metrics}>
        <LoadingScreen />
      </SafeAreaProvider>
    </Provider>,
  );
  // Past the 12 seconds after which the notice appears, but short of the 35 that restart the app.
  act(() => jest.advanceTimersByTime(13_000));
  fireEvent.click(screen.getByText('labels.logout'));
  expect(logout).toHaveBeenCalled();
  expect(screen.queryByText('labels.logout')).toBeNull();
  expect(screen.getByText('Reload app')).toBeTruthy();
});
