import { getErrorTranslationKey } from '#/constants/error-translations';
import { getErrorTranslationFromResponseKey } from '#/constants/registration-errors';
import type { ErrorMap } from '#/core/forms/validate';
import { isPlainRecord } from '#/core/utils/objects';

/** The platform layer's own word about fields; everything else comes from the back office behind it. */
const OSTRIX_ERRORS = 4;

interface Refusal {
  code?: number | string;
  /** What is wrong with single fields. */
  errors: ErrorMap;
  /** The translation key of the reason; none where the fields say it. */
  reason?: string;
}

/** Takes what a failed call hands over. */
export function readRefusal(failure: unknown): Refusal {
  const { data: body } = (failure ?? {}) as { data?: { data?: unknown } };
  const details = isPlainRecord(body?.data) ? body.data : {};
  const code = [details.code, details.errorCode].find(isCode);
  const meta = isPlainRecord(details.meta) ? details.meta : {};
  if (code === OSTRIX_ERRORS) {
    const errors = Object.entries(meta).map(([name, entries]) => [name, readFieldError(name, entries)]);
    return { code, errors: Object.fromEntries(errors) };
  }
  const reason =
    typeof code === 'number' && getErrorTranslationKey([meta.errorId, code].filter(isCode), 'registration');
  return { code, errors: {}, reason: reason || 'errors.somethingWentWrong' };
}

const isCode = (value: unknown): value is number | string =>
  typeof value === 'number' || typeof value === 'string';

function readFieldError(name: string, entries: unknown): string {
  const key: unknown = [entries].flat().find(isPlainRecord)?.key;
  return (
    getErrorTranslationFromResponseKey(typeof key === 'string' ? key : undefined, name) ??
    'errors.inputInvalid'
  );
}
