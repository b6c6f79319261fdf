import type { UserProfile } from '#/core/requests/records';
import { getState } from '#/core/store/store';
import { formatCountryCallingCode } from '#/core/utils/strings';
import { selectUserProfile } from './selectors';

/** What belongs to the player who is logged in is taken, but not by somebody else. */
export function isOwnEmail(email: string): boolean {
  const own = selectUserProfile(getState())?.emailId;
  return own !== undefined && own.toLowerCase() === email.trim().toLowerCase();
}

export function isOwnPhone(number: string, callingCode: string): boolean {
  const profile = selectUserProfile(getState());
  const own = [
    [profile?.mobileNumber, profile?.mobileIsdCode],
    [profile?.phoneNumber, profile?.phoneIsdCode],
  ];
  return own.some(([ownNumber, ownCode]) => ownNumber === number && ownCode === callingCode);
}

/** The player's country and its calling code, as in "FI_358"; empty while either is unknown. */
export function getOwnCallingCode({ countryCode, mobileIsdCode, phoneIsdCode }: UserProfile = {}): string {
  return formatCountryCallingCode({ cca2: countryCode, idd: { root: mobileIsdCode || phoneIsdCode } });
}
