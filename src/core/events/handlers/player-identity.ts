import type { UserProfile } from '#/core/requests/records';
import type { TrackingUserInfo } from '#/core/services';

/** The player's contact data as analytics wants them: texts, empty where unknown. */
export const contactsOf = (
  profile: UserProfile | null | undefined,
): Pick<TrackingUserInfo, 'userEmail' | 'userPhoneNumber' | 'userPhoneNumberPrefix'> => ({
  userEmail: profile?.emailId ?? '',
  userPhoneNumber: String(profile?.phoneNumber ?? ''),
  userPhoneNumberPrefix: profile?.phoneIsdCode ?? '',
});
