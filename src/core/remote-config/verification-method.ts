import { isMatch, parse } from 'date-fns';
import { ACCOUNT_VERIFICATION_METHOD } from '#/constants/auth';
import { DEFAULT_DATE_TIME_FORMAT } from '#/constants/formats';
import { getLogger } from '#/core/logger/logger';
import type { UserProfile } from '#/core/requests/records';
import type { AccountVerificationConfig } from './types';

const { EMAIL, SMS, EMAIL_OR_SMS } = ACCOUNT_VERIFICATION_METHOD;
export type VerificationMethod = typeof EMAIL | typeof SMS | typeof EMAIL_OR_SMS;

/** How the player has to confirm the contact data; null for a player who need not. */
export function getVerificationMethod({
  verificationConfig,
  userProfile,
}: {
  verificationConfig: AccountVerificationConfig | undefined;
  userProfile: UserProfile | undefined;
}): VerificationMethod | null {
  if (!userProfile || !verificationConfig?.enabled) return null;
  const { enableDate, method } = verificationConfig;
  if (isExempt(userProfile.createdTime, enableDate)) return null;
  if (method === EMAIL || method === SMS || method === EMAIL_OR_SMS) return method;

  const problem = method
    ? `verification method "${method}" is not supported`
    : 'no verification method is defined in the configuration';
  getLogger().warn(`Verification is enabled, but ${problem}, aborting.`);
  return null;
}

/** Players from before the rule came into force are left alone. */
function isExempt(createdTime: UserProfile['createdTime'], enableDate: string | undefined): boolean {
  if (!createdTime || !enableDate || !isMatch(enableDate, DEFAULT_DATE_TIME_FORMAT)) return false;
  return !(Number(createdTime) > parse(enableDate, DEFAULT_DATE_TIME_FORMAT, 0).getTime());
}
