import { getErrorTranslationKey } from '#/constants/error-translations';
import { getErrorTranslationFromResponseKey } from '#/constants/registration-errors';
import { extractErrorFieldName, extractErrorKey } from '#/core/forms/platform-errors';
import { toCode } from '#/core/served/shapes';
import { translate, translateServed } from '#/core/translation/i18n';

/** Why nobody was registered: for the page, which shows it to the player, and for those who count failures. */
export interface Refusal {
  reply: { name: string; action?: 'back' | 'close'; title?: string; message?: string };
  message?: string;
  errorCode?: number | string;
  /** For the log. */
  cause?: unknown;
}

/** Refused by the back office behind the platform layer. */
const PS_FORWARDED_ERRORS = 3;

/** "back" lets the player mend the answer, "close" ends the form. */
export const registrationError = (message: string, action: 'back' | 'close' = 'close'): Refusal => ({
  reply: { name: 'registrationError', action, title: translate('registration.errorHeader'), message },
  message,
});

/** The page has a text of its own for it. */
export const takenPhone = (): Refusal => ({
  reply: { name: 'duplicatePhone' },
  message: translate('errors.phoneNumberExists'),
});

/** Takes the error of an e-mail check. */
export const refusedEmail = (error: string, action?: 'back' | 'close'): Refusal =>
  registrationError(
    translate(error === 'errors.emailExists' ? 'errors.duplicateEmail' : 'errors.emailInvalid'),
    action,
  );

export const blockedCitizenship = (): Refusal => ({
  ...registrationError(translate('blockedCountry.title')),
  message: undefined,
});

interface Details {
  code?: number | string;
  errorCode?: number | string;
  meta?: { errorCode?: number | string; errorId?: number | string } | null;
}

export function getErrorCode(failure: unknown): number | string | undefined {
  const { code, errorCode, meta } = detailsOf(failure);
  return toCode(code ?? errorCode ?? meta?.errorCode);
}

/** What the platform layer or the way to it had against the registration. */
export function explainFailure(failure: unknown): Refusal {
  const errorCode = getErrorCode(failure);
  if (errorCode === PS_FORWARDED_ERRORS) {
    const key = getErrorTranslationKey(detailsOf(failure).meta?.errorId ?? errorCode, 'registration');
    return { ...registrationError(translate(key ?? 'errors.somethingWentWrong')), errorCode };
  }
  const field = extractErrorFieldName(failure);
  const key = extractErrorKey(failure);
  const message = key && field ? translateServed(getErrorTranslationFromResponseKey(key, field)) : undefined;
  return { ...registrationError(message || translate('errors.unexpectedError')), message, errorCode };
}

const detailsOf = (failure: unknown): Details =>
  (failure as { data?: { data?: Details } } | undefined)?.data?.data ?? {};
