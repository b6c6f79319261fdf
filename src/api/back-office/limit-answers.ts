import type { AxiosResponse } from 'axios';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { getErrorTranslationKey } from '#/constants/error-translations';
import { SOMETHING_WENT_WRONG } from '#/constants/errors';
import type { TranslationKey } from '#/constants/translation-keys';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { logRefusal, type PsResponse } from './answer-check';

type LimitAnswer = AxiosResponse<PsResponse>;

/** Limits answer by status: a change that waits for its cooling-off time is accepted, and the player must know. */
export function limitsResponseInterceptor(answer: LimitAnswer, isToastShown = true): LimitAnswer {
  const { PENDING, SUCCESS } = PS_RESPONSE_STATUS;
  if (answer.data.status !== PENDING && answer.data.status !== SUCCESS) refuse(answer, isToastShown);
  if (isToastShown) confirmLimits([answer.data]);
  return answer;
}

/** One notice for all that a press has changed. */
export function confirmLimits(
  answers: readonly (PsResponse | undefined)[],
  textForDone: TranslationKey = 'generic.successful',
): void {
  const isPending = answers.some(
    (answer) => answer?.status === PS_RESPONSE_STATUS.PENDING || answer?.errorDescription,
  );
  confirm(isPending ? 'limits.pendingRequest' : textForDone);
}

/** An accepted removal of a deposit limit always waits. */
export function deleteRgLimitResponseInterceptor(answer: LimitAnswer, isToastShown = true): LimitAnswer {
  if (answer.data.status !== PS_RESPONSE_STATUS.SUCCESS) refuse(answer, isToastShown);
  if (isToastShown) confirm('limits.pendingRequest');
  return answer;
}

/** Late enough for the screen that asked to be gone. */
const confirm = (key: TranslationKey) => Toast.success({ message: translate(key), delay: 300 });

function refuse(answer: LimitAnswer, isToastShown: boolean): never {
  const { errorId, errorDescription } = answer.data;
  const message = translate(
    getErrorTranslationKey([errorId, errorDescription, SOMETHING_WENT_WRONG], 'limits'),
  );
  if (isToastShown) Toast.error({ message });
  logRefusal(answer.data);
  throw { ...answer, message };
}
