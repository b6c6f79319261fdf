import type { VerificationChannel } from '#/api/back-office/verification';
import { ACCOUNT_VERIFICATION_METHOD } from '#/constants/auth';
import type { UserProfile } from '#/core/requests/records';

/** Where a code for the player goes. */
export function contactTarget(method: VerificationChannel, profile: UserProfile | undefined): string {
  if (method === ACCOUNT_VERIFICATION_METHOD.EMAIL) return profile?.emailId ?? '';
  const callingCode = profile?.phoneIsdCode || profile?.mobileIsdCode || '';
  const number = profile?.phoneNumber || profile?.mobileNumber || '';
  return `+${callingCode} ${number}`;
}
