import { translateServed } from '#/core/translation/i18n';
import type { FieldError } from './validate';

/** What stands under the field; empty while there is no error. */
export const errorText = (error: FieldError): string =>
  typeof error === 'object' ? translateServed(error?.translation, error?.props) : translateServed(error);
