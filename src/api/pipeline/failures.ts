import { type AxiosResponse, isCancel } from 'axios';
import { OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import { SESSION_EXPIRED_ERROR_CODE } from '#/constants/errors';
import { setOstrixMaintenanceModeEnabled } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { ApiErrorResult, BaseQueryArgs } from '#/core/requests/caches';
import type { LogoutOptions } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { bringsOwnToken, endLogin } from './login';

const MAINTENANCE_STATUSES = [599, 502, 503];
const TOAST_SKIP_STATUSES = [599, 401, 403, 422];
const LOG_SKIP_STATUSES = [599, 401];

/** A 401 from these is about the code or the token they carry. */
const PATHS_WITHOUT_LOGOUT = ['/logout', '/auth/mfa/complete'];
/** Here the back office's session-expired code is about the upload. */
const DOCUMENT_UPLOAD_PATH = '/uploadKYCVerificationDocuments';

/** What was thrown: a failed request, an answer that a check refused, or an error of ours. */
interface Failure {
  message?: string;
  status?: number;
  response?: AxiosResponse;
  isAxiosError?: boolean;
  data?: { errorId?: unknown } | null;
  /** Set by a check whose refusal leaves the login without use. */
  endsLogin?: boolean;
}

interface FailureContext {
  correlationId: string;
  skipToastForErrorCodes?: readonly number[];
  isPublic?: boolean;
  isSameLogin: () => boolean;
}

/** Tells the player, the app and the log what a failed call means for them. */
export async function handleFailure(
  thrown: unknown,
  call: BaseQueryArgs,
  { correlationId, skipToastForErrorCodes = [], isPublic, isSameLogin }: FailureContext,
): Promise<ApiErrorResult> {
  const failure = (thrown ?? {}) as Failure;
  const { message, response } = failure;
  const status = response?.status ?? 0;
  const result: ApiErrorResult = { status, data: response?.data || message };
  if (isRefusedAnswer(failure)) result.isRefused = true;

  // Without an answer the app shows that it is offline; whoever sends once says so for the call itself.
  const isUntold = failure.isAxiosError && !response && !isCancel(thrown) && call.toastNetworkErrorMessage;
  const isToastSkipped = !isUntold && [0, ...TOAST_SKIP_STATUSES, ...skipToastForErrorCodes].includes(status);
  if ((call.showToastOnNetworkError ?? true) && !isToastSkipped) {
    Toast.error(
      call.toastNetworkErrorMessage
        ? { message: translate(call.toastNetworkErrorMessage) }
        : {
            title: translate('errors.networkError', 'Network error'),
            message: translate('errors.unableToComplete'),
          },
    );
  }

  // Never the body or the parameters: they hold passwords and personal data.
  const request = { method: call.method ?? 'GET', path: call.url.split('?')[0], status, correlationId };

  const reason = isPublic ? undefined : logoutReason(failure, call);
  if (reason && selectIsLoggedIn(getState()) && isSameLogin()) {
    if (status === 401) {
      getLogger().debug('Request failed with status code 401, user will be logged out', request);
    }
    await endLogin(reason);
  }

  if (MAINTENANCE_STATUSES.includes(status) && !call.bypassMaintenanceMode) {
    getStore().dispatch(setOstrixMaintenanceModeEnabled(true));
  }

  const { skipLogger = false } = call;
  const isLogSkipped = typeof skipLogger === 'function' ? skipLogger(result) : skipLogger;
  if (status >= 400 && !LOG_SKIP_STATUSES.includes(status) && !isLogSkipped) {
    getLogger().error(new AppError(message ?? 'Request failed', 'RequestError', request), {
      status,
      statusText: response?.statusText,
    });
  }

  return result;
}

/** What a check throws is the answer itself; a failed request or an error of ours has none. */
const isRefusedAnswer = ({ isAxiosError, response, status }: Failure) =>
  !isAxiosError && !response && status !== undefined;

function logoutReason(failure: Failure, call: BaseQueryArgs): LogoutOptions['reason'] {
  if (failure.response?.status === 401) {
    // Public files are asked for without one.
    const isAboutOtherToken =
      !failure.response.config.headers.has(OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY) ||
      bringsOwnToken(call) ||
      PATHS_WITHOUT_LOGOUT.some((path) => call.url.includes(path));
    return isAboutOtherToken ? undefined : 'manual';
  }
  const isSessionExpired = Number(failure.data?.errorId) === SESSION_EXPIRED_ERROR_CODE;
  if (isSessionExpired && !call.url.includes(DOCUMENT_UPLOAD_PATH)) return 'sessionExpired';
  return failure.endsLogin ? 'manual' : undefined;
}
