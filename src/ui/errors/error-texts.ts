import { translate } from '#/core/translation/i18n';

export interface ErrorTexts {
  title?: string;
  description?: string;
  /** SVG markup. */
  icon?: string;
  buttonMessage?: string;
}

/** What an error page reads of a failure: a failed request's `data`, a game's own description, or any message. */
export interface ShownError {
  errorDescription?: { errTitle?: string; errMessage?: string; icon?: string; backToText?: string };
  message?: string;
  data?: unknown;
}

/** An error that describes itself replaces every text, also by none. */
export function getErrorTexts(texts: ErrorTexts, error?: ShownError): ErrorTexts {
  if (!error) {
    const isUnexplained = !texts.title && !texts.description;
    return isUnexplained
      ? { ...texts, title: translate('errors.somethingWentWrong', 'Something went wrong') }
      : texts;
  }
  const { errorDescription, message, data } = error;
  if (errorDescription) {
    const { errTitle, errMessage, icon, backToText } = errorDescription;
    return { title: errTitle, description: errMessage, icon, buttonMessage: backToText };
  }
  return { ...texts, description: message || (typeof data === 'string' ? data : JSON.stringify(data)) };
}
