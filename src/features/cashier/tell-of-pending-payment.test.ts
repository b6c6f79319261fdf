import { setAppStatus } from '#/core/app-slice/slice';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getStore } from '#/core/store/store';
import { Toast, type ToastOptions } from '#/core/toast';
import { showUntilRead } from './tell-of-pending-payment';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what is said of money comes again after a change of screen, until it has stood or was pressed', () => {
  getStore().dispatch(setAppStatus('READY'));
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const changeScreen = () => {
    eventManager.emit(AppEventsList.afterAppReady, { isInitialLoad: false });
    jest.advanceTimersByTime(200);
  };
  const onPress = jest.fn(changeScreen);
  showUntilRead({ title: 'Withdrawn', onPress });
  jest.advanceTimersByTime(200);
  changeScreen();
  expect(show).toHaveBeenCalledTimes(2);

  const [notice] = show.mock.calls[1] as [ToastOptions];
  notice.onPress?.();
  changeScreen();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(show).toHaveBeenCalledTimes(2);

  showUntilRead({ title: 'Under review' });
  jest.advanceTimersByTime(5000);
  changeScreen();
  expect(show).toHaveBeenCalledTimes(3);
});
