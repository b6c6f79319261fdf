import type { TestContext } from 'yup';
import { INVALID_EMAIL } from '#/constants/errors';
import { isOwnEmail, isOwnPhone } from '#/core/player/own-contacts';
import { toCode } from '#/core/served/shapes';
import { type Services, service } from '#/core/services';
import { extractCountryCode } from '#/core/utils/strings';
import { voidFn } from '#/core/utils/timing';
import { firstFilled } from './companions';
import { PS_DATE_FORMAT, transformDateFormat } from './dates';
import { extractErrorKey } from './platform-errors';

type Context = Pick<TestContext, 'path' | 'parent'>;

/** Without an answer the value passes: the back end checks the form once more when it is sent. */
const ask = async <Answer>(question: (checks: Services['fieldChecks']) => Promise<Answer>) => {
  const checks = service('fieldChecks');
  return checks && question(checks).catch(voidFn);
};

let lastFreeEmail: string | undefined;

/** Tells a new account from an older one of its player: only the address of a new one was free before. */
export const wasEmailFree = (emailID: string): boolean => emailID.trim() === lastFreeEmail;

export function noteFreeEmail(emailID: string): void {
  lastFreeEmail = emailID.trim();
}

export async function checkEmailWithBackOffice(emailID: string): Promise<string | undefined> {
  if (isOwnEmail(emailID)) return undefined;
  const answer = await ask((checks) => checks.checkIsUniqueEmail({ emailID }));
  if (answer && !answer.externalId) noteFreeEmail(emailID);
  if (answer?.externalId) return 'errors.emailExists';
  return toCode(answer?.errorId) === INVALID_EMAIL ? 'errors.emailInvalid' : undefined;
}

export async function checkPhoneWithBackOffice(
  mobileNumber: string,
  { parent }: Pick<Context, 'parent'>,
): Promise<string | undefined> {
  const code = firstFilled(parent, 'mobileIsdCode', 'phoneIsdCode', 'areaCountryCode');
  if (!code) return undefined;
  const mobileIsdCode = extractCountryCode(code);
  if (isOwnPhone(mobileNumber, mobileIsdCode)) return undefined;
  const answer = await ask((checks) => checks.checkUserAvailability({ mobileNumber, mobileIsdCode }));
  return !answer || answer.status === 'SUCCESS' ? undefined : 'errors.phoneNumberExists';
}

/** The refusal's own key; `getErrorTranslationFromResponseKey` finds the text for it. */
export async function checkWithPlatformLayer(
  typed: string,
  { path, parent }: Context,
): Promise<string | undefined> {
  try {
    const value = path === 'dob' ? toDay(typed, parent.dobFormat) : withDiallingCode(typed, parent);
    await service('fieldChecks')?.validateField({ fieldName: path, value });
  } catch (failure) {
    return failure instanceof Error ? failure.message : extractErrorKey(failure);
  }
}

const toDay = (date: string, sourceFormat = PS_DATE_FORMAT) => transformDateFormat({ date, sourceFormat });

function withDiallingCode(value: string, form: Record<string, unknown>): string {
  const code = firstFilled(form, 'mobileIsdCode', 'areaCountryCode', 'phoneIsdCode');
  return code ? `+${extractCountryCode(code)}${value}` : value;
}
