import { getState } from '#/core/store/store';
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
  // The back office sends some of them as numbers.
  return own.some(([ownNumber, ownCode]) => String(ownNumber) === number && String(ownCode) === callingCode);
}
