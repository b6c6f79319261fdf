import { act, render } from '@testing-library/react';
import { setAppStatus } from '#/core/app-slice/slice';
import { beginPayment } from '#/core/navigation/open-payments';
import { getStore } from '#/core/store/store';
import * as restart from '#/platform/restart';
import * as updates from '#/platform/updates';
import { withOTAUpdates } from './with-ota-updates';

test('a mandatory update comes at once, but not between a payment and what follows it', async () => {
  jest.useFakeTimers();
  jest.spyOn(updates, 'fetchUpdate').mockResolvedValue({ isMandatory: true });
  const restartApp = jest.spyOn(restart, 'restartApp').mockResolvedValue();
  const { dispatch } = getStore();
  dispatch(setAppStatus('READY'));
  const Root = withOTAUpdates(() => null);
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  render(<Root />).unmount();
  await pass(0);
  expect(restartApp).toHaveBeenCalledTimes(1);

  const endPayment = beginPayment('cashier');
  render(<Root />);
  await pass(60);
  // The payment was a login, too.
  dispatch(setAppStatus('LOADING'));
  endPayment();
  await pass(10);
  expect(restartApp).toHaveBeenCalledTimes(1);
  dispatch(setAppStatus('READY'));
  await pass(10);
  expect(restartApp).toHaveBeenCalledTimes(2);
});
