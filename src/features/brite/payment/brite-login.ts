/*
 * Logs a player in with the id of a bank transaction, as an attempt whose place another login can
 * take. The listener hears when it begins and then whether it was granted, refused with a code, or
 * superseded. A grant goes on to the login handler and the filling of profile gaps.
 */
import { sessionsApi } from '#/api/platform-layer/sessions';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { type AuthErrorData, isGranted } from '#/core/auth/types';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { type LoginAttempt, userInstance } from '#/features/auth/entry';
import { dispatchTrackingLoginError } from '#/tracking/dispatchers/errors';
import { fillMissingInfo } from './fill-missing-info';

const UNKNOWN_ERROR = 1;

interface BriteLogin {
  transactionId: number | string | undefined;
  onBegun(attempt: LoginAttempt): void;
  /** In the same turn as the login, before anything follows from it. */
  onGranted(): void;
  onError(errorCode: number | string): void;
  /** Another login has begun, or this one was given up. */
  onSuperseded(): void;
}

/** Logs in whoever the bank has identified in a transaction. */
export const briteLogin = ({ transactionId, ...listener }: BriteLogin): Promise<void> =>
  userInstance().attemptLogin(async (attempt) => {
    listener.onBegun(attempt);
    // Without a code the default of 1 applies. It returns the code it used, so tracking in the
    // catch below reports the same one the listener got.
    const fail = (errorCode: number | string = UNKNOWN_ERROR, cause?: unknown) => {
      getLogger().error(new AppError('Brite Auth error', 'useBriteAuthStateHandlerError', cause));
      listener.onError(errorCode);
      return errorCode;
    };
    try {
      const { data } = await getStore()
        .dispatch(
          sessionsApi.endpoints.briteLogin.initiate(
            { transactionId: String(transactionId), cancelToken: attempt.cancelToken },
            { track: false },
          ),
        )
        .unwrap();
      // Another login may have begun during the request; without this check a late grant would
      // still reach loginHandler.
      if (attempt.isOver()) {
        listener.onSuperseded();
        return;
      }
      const { status, errorCode, ecrExternalId } = data.userInfo ?? {};
      // An answer that arrives is not yet a grant: without userInfo the status is undefined, and
      // it counts as a refusal with code 1.
      if (status !== PS_RESPONSE_STATUS.SUCCESS || !isGranted(data)) {
        fail(errorCode, { status, errorCode });
        return;
      }
      listener.onGranted();
      userInstance().loginHandler({ attempt, authData: data });
      fillMissingInfo(ecrExternalId);
    } catch (failure) {
      if (attempt.isOver()) {
        listener.onSuperseded();
        return;
      }
      const errorCode = fail((failure as Refusal).data?.data?.errorCode, failure);
      dispatchTrackingLoginError({ errorCode, errorMessage: `txId: ${transactionId}` });
    }
  });

interface Refusal {
  data?: { data?: AuthErrorData };
}
