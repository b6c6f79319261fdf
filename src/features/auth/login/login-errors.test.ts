import { setMobileAppConfig } from '#/core/app-slice/slice';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { type ToastOptions, toastOverlay } from '#/core/toast';
import { sleep } from '#/core/utils/timing';
import { type LoginFailure, loginErrorHandler, showOCSEModalSignal } from './login-errors';

const toasts: ToastOptions[] = [];
toastOverlay.mount({ current: { show: (options) => toasts.push(options), hide() {} } });
const refusal = (data: unknown) => ({ status: 400, data: { data } }) as LoginFailure;

test.each<[LoginFailure, 'auth' | 'regLoginErrors', string]>([
  [refusal({ errorCode: 100161 }), 'auth', 'errors.credentialsMismatch'],
  [refusal({ errorCode: 100161 }), 'regLoginErrors', 'regLoginErrors.forgotPassword'],
  [refusal({ internalErrorCode: 'error.player.not-found' }), 'auth', 'errors.authenticationError'],
  [refusal('Unauthorized'), 'auth', 'errors.unauthorized'],
  [refusal({ message: ['Unauthorized'] }), 'auth', 'errors.unauthorized'],
  [refusal(null), 'auth', 'errors.errorOccurredTryAgain'],
  [{ status: 0, data: 'Network Error' }, 'auth', 'errors.errorOccurredTryAgain'],
  [{}, 'regLoginErrors', 'regLoginErrors.errorOccurredTryAgain'],
])('the reason of a refused login: %#', async (failure, errorType, key) => {
  toasts.length = 0;
  expect(loginErrorHandler(failure, { errorType })).toBe(key);
  expect(loginErrorHandler(failure, { errorType, skipToastErrMsg: true })).toBe(key);
  await sleep(0);
  expect(toasts.map(({ message }) => message)).toEqual([key]);
});

test('the national register has a notice of its own, where the operator shows it', async () => {
  const reason = 'CLOSED_FOR_NATIONAL_SE_REGISTER';
  const failure = refusal({ errorCode: reason, categoryChangeReason: reason });
  toasts.length = 0;
  loginErrorHandler(failure);
  await sleep(0);
  expect([showOCSEModalSignal.value, toasts.length]).toEqual([false, 1]);

  getStore().dispatch(setMobileAppConfig({ feature_flags: { show_ocse_message: true } }));
  loginErrorHandler(failure);
  await sleep(0);
  expect([showOCSEModalSignal.value, toasts.length]).toEqual([false, 2]);

  await givenAnswers({ localisation: { market: 'ca', license: 'ontario' } });
  loginErrorHandler(failure);
  await sleep(0);
  expect([showOCSEModalSignal.value, toasts.length]).toEqual([true, 2]);
  expect(getState().auth.error).toMatchObject({ categoryChangeReason: reason });
});
