import { signal } from '@preact/signals-core';
import { getErrorTranslationKey } from '#/constants/error-translations';
import { OCSE_LOGIN_ERROR, OCSE_REGISTRATION_ERROR, PLATFORM_TECHNICAL_ERROR } from '#/constants/errors';
import { LEGISLATIONS } from '#/constants/legislations';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { setAuthError } from '#/core/auth/slice';
import type { AuthErrorData } from '#/core/auth/types';
import { AppError } from '#/core/errors/app-error';
import { selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectCentralSelfExclusionErrorsConfig } from '#/core/remote-config/selectors';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

/** Asks for the notice of the national self-exclusion register; whoever shows it sets it back. */
export const showOCSEModalSignal = signal(false);

/** What a refused or failed call of the platform layer leaves: its status and the body of its answer. */
export interface LoginFailure {
  status?: number | string;
  data?: { data?: AuthErrorData | string } | string;
}

const detailsOf = ({ data: body }: LoginFailure) => (typeof body === 'object' ? body?.data : undefined);
export const getErrorData = (failure: LoginFailure): AuthErrorData => {
  const details = detailsOf(failure);
  if (typeof details === 'string') return { message: details };
  return details ?? {};
};

interface Handling {
  skipToastErrMsg?: boolean;
  errorType?: 'auth' | 'regLoginErrors';
}

/** Tells the player why a login failed, unless the caller does; gives the translation key of the reason. */
export function loginErrorHandler(
  failure: LoginFailure,
  { skipToastErrMsg = false, errorType = 'auth' }: Handling = {},
): string {
  const details = detailsOf(failure);
  getStore().dispatch(setAuthError(details || 'Error'));

  const { errorCode, internalErrorCode, categoryChangeReason, message } = getErrorData(failure);
  const [text] = [message].flat();
  const codes = [errorCode, internalErrorCode, typeof text === 'string' ? text : undefined];
  const key = getErrorTranslationKey([...codes, PLATFORM_TECHNICAL_ERROR], errorType) ?? '';

  if (isNationalSelfExclusion(categoryChangeReason, 'loginErrors')) showOCSEModalSignal.value = true;
  else if (!skipToastErrMsg) Toast.error({ message: translate(key) });

  const { status } = failure;
  if (typeof status === 'string' || Number(status) > 403) {
    getLogger().error(new AppError('Login error', 'LoginError', failure));
  }
  return key;
}

/** Only where the app has the notice that explains it; elsewhere the player would hear nothing. */
export function isNationalSelfExclusion(
  reason: number | string | undefined,
  kind: 'loginErrors' | 'registrationErrors',
): boolean {
  const state = getState();
  const isNoticeShown =
    selectFeatureFlags(state)?.show_ocse_message && selectLegislation(state) === LEGISLATIONS.ONTARIO;
  if (!reason || !isNoticeShown) return false;
  const reasons = selectCentralSelfExclusionErrorsConfig(state)?.[kind] ?? SELF_EXCLUSION_ERRORS[kind];
  return reasons.includes(String(reason));
}

const SELF_EXCLUSION_ERRORS = {
  loginErrors: [OCSE_LOGIN_ERROR],
  registrationErrors: [OCSE_REGISTRATION_ERROR],
};
