import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { sessionsApi } from '#/api/platform-layer/sessions';
import { MULTI_FACTOR_AUTH_TYPES } from '#/constants/app';
import { ERROR_AUTHENTICATION_OUTSIDE_LEGISLATION } from '#/constants/errors';
import { checkActionBlockByLegislation } from '#/constants/legislation-config';
import { setAuthError } from '#/core/auth/slice';
import { type AuthData, isGranted } from '#/core/auth/types';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { afterNavigation, RootNavigation } from '#/core/navigation/root-navigation';
import { selectLegislationByIp } from '#/core/remote-config/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { service } from '#/core/services';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState, getStore } from '#/core/store/store';
import { mapOstrixErrorMessage } from '#/core/translation/error-messages';
import { loginHandler } from '../session';
import { attemptLogin, type LoginAttempt } from './login-attempt';
import { getErrorData, type LoginFailure, loginErrorHandler } from './login-errors';

export interface LoginRequest {
  creds: { email: string; password: string };
  skipToastErrMsg?: boolean;
  /** The registration form tries the typed e-mail and password on an existing account. */
  isRegistrationFlow?: boolean;
  /** The attempt that the login is part of; by default it is one of its own. */
  attempt?: LoginAttempt;
}

export interface LoginResult {
  isSuccess: boolean;
  /** The login goes on with a second factor. */
  isCodeAsked?: boolean;
  /** Nobody has said whether the password is right. */
  isUnanswered?: boolean;
  /** A translation key. */
  errorMsg?: string;
}

const NOT_LOGGED_IN: LoginResult = { isSuccess: false };

/** Logs in with a password; the answer may ask for a second factor, which `loginByMFA` then checks. */
export const login = ({ attempt, ...request }: LoginRequest): Promise<LoginResult> =>
  attempt ? loginByPassword(request, attempt) : attemptLogin((own) => loginByPassword(request, own));

async function loginByPassword(
  { creds, skipToastErrMsg = false, isRegistrationFlow = false }: Omit<LoginRequest, 'attempt'>,
  attempt: LoginAttempt,
): Promise<LoginResult> {
  const { dispatch } = getStore();
  const { cancelToken, isOver } = attempt;
  const email = creds.email.trim();
  const credentials = { email, password: creds.password, showToastOnNetworkError: !skipToastErrMsg };
  try {
    const { status, data } = await dispatch(
      sessionsApi.endpoints.login.initiate({ ...credentials, cancelToken }, { track: false }),
    ).unwrap();
    if (isOver()) return NOT_LOGGED_IN;
    if (status !== 'Success' || !isGranted(data)) {
      dispatch(setAuthError(data));
      return NOT_LOGGED_IN;
    }
    MMKVEncryptedStorage.set('email', email);
    if (data.mfa) {
      askForSecondFactor(data);
      return { isSuccess: false, isCodeAsked: true };
    }
    checkLegislation(data);
    eventBus.emit(EventBusEvents.successfulLogin);
    loginHandler({ attempt, authData: data, isRegistrationFlow });
    return { isSuccess: true };
  } catch (thrown) {
    if (isOver()) return NOT_LOGGED_IN;
    const failure = thrown as LoginFailure;
    const errorMsg = loginErrorHandler(failure, {
      skipToastErrMsg,
      errorType: isRegistrationFlow ? 'regLoginErrors' : 'auth',
    });
    const { errorCode } = getErrorData(failure);
    service('tracking')?.dispatchTrackingLoginError({ errorCode, errorMessage: errorMsg }, { email });
    const isUnanswered = isOutcomeUnknown(thrown as Partial<ApiErrorResult>);
    return { isSuccess: false, errorMsg, ...(isUnanswered && { isUnanswered }) };
  }
}

/** The token lives in the route only: it is no login yet. */
function askForSecondFactor({ type, accessToken }: AuthData): void {
  const isMessage = type === MULTI_FACTOR_AUTH_TYPES.OTP;
  RootNavigation.navigate(isMessage ? 'VerifyOtpCodeOnLoginModal' : 'VerifyAppCodeOnLoginModal', {
    accessToken,
  });
}

function checkLegislation({ userInfo }: AuthData): void {
  const legislation = selectLegislationByIp(getState()) ?? '';
  if (!checkActionBlockByLegislation(legislation, userInfo?.userJurisdiction ?? '')) return;
  throw { data: { data: { errorCode: ERROR_AUTHENTICATION_OUTSIDE_LEGISLATION } } } satisfies LoginFailure;
}

/** Ends a login with the typed code. Gives the text to show under the code, if it was refused. */
export const loginByMFA = (token: string, accessToken: string): Promise<string | undefined> =>
  attemptLogin(async (attempt) => {
    try {
      const answer = await getStore()
        .dispatch(
          sessionsApi.endpoints.verifyMultiFactorAuthToken.initiate({ token, accessToken }, { track: false }),
        )
        .unwrap();
      if (answer.status !== 'Success' || !isGranted(answer.data)) throw { data: answer };
      checkLegislation(answer.data);
      loginHandler({ attempt, authData: answer.data });
    } catch (thrown) {
      return attempt.isOver() ? undefined : await handleRefusedCode(thrown as LoginFailure);
    }
  });

async function handleRefusedCode(failure: LoginFailure): Promise<string | undefined> {
  const { message, internalErrorCode, errorCode } = getErrorData(failure);
  if (message) return mapOstrixErrorMessage(message, 'mfaAuth');

  if (internalErrorCode || errorCode) {
    // A change of screen takes the notice away, so it comes after.
    await afterNavigation(RootNavigation.goBack);
    loginErrorHandler(failure);
  } else {
    service('tracking')?.dispatchTrackingLoginError({});
  }
}
