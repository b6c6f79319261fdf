import type { AxiosResponse } from 'axios';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { getAnswerErrorTranslationKey, type PlatformErrorCategory } from '#/constants/error-translations';
import { ERROR_UNEXPECTED_KEY } from '#/constants/errors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { ResponseInterceptor } from '#/core/requests/caches';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

/** What every answer of the back office carries beside its own members, refusals included. */
export interface PsResponse {
  status?: string;
  /** 0 or absent on success. */
  errorId?: number | string;
  errorCode?: string | null;
  errorDescription?: string | null;
}

const isRefusal = (errorId: PsResponse['errorId']) => Boolean(errorId) && errorId !== '0';

/**
 * Refusals arrive as successful HTTP answers: this check tells the player, logs and fails the call. An endpoint
 * whose codes mean something else elsewhere names its own area.
 */
export const checkAnswer =
  (ownArea?: PlatformErrorCategory): ResponseInterceptor =>
  (answer: AxiosResponse<PsResponse | null | undefined>) => {
    const { errorId, errorDescription } = answer.data ?? {};
    if (!isRefusal(errorId)) return answer;

    const key = getAnswerErrorTranslationKey([errorId, errorDescription], ownArea);
    return refuse(answer, (key && translate(key)) || `${translate(ERROR_UNEXPECTED_KEY)} [${errorId}]`);
  };

/** For calls whose screens tell of a refusal themselves. */
export const refuseQuietly: ResponseInterceptor = (answer: AxiosResponse<PsResponse | null | undefined>) => {
  const { errorId, status } = answer.data ?? {};
  if (isRefusal(errorId) || status === PS_RESPONSE_STATUS.FAILURE) throw answer;
  return answer;
};

/** As `checkAnswer`, for changes whose callers do not read the status: some are refused without a code. */
export const checkChange = (ownArea?: PlatformErrorCategory): ResponseInterceptor => {
  const check = checkAnswer(ownArea);
  return (answer: AxiosResponse<PsResponse | null | undefined>) => {
    const { status } = check(answer).data ?? {};
    return status === PS_RESPONSE_STATUS.FAILURE
      ? refuse(answer, translate('errors.somethingWentWrong'))
      : answer;
  };
};

function refuse(answer: AxiosResponse<PsResponse | null | undefined>, message: string): never {
  Toast.error({ message });
  logRefusal(answer.data);
  throw answer;
}

/** Why the back office refused; the rest of its answer may name the player and stays out of the log. */
export function logRefusal(
  refusal: PsResponse | null | undefined,
  message = 'Request failed',
  name = 'VedidavurEvorurodiBoApiFailure',
): void {
  const { status, errorId, errorCode, errorDescription } = refusal ?? {};
  const data = { status, errorId, errorCode, errorDescription };
  getLogger().error(new AppError(message, name, { data }));
}
