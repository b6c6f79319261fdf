import type { UserInfo } from '#/core/auth/types';
import type { UserProfile } from '#/core/requests/records';
import type { TrackingUserInfo } from '#/core/services';
import { stripNonNumeric } from '#/core/utils/strings';

/** The digits of the player's back-office id, wherever the login answer holds it. */
export const playerNumberOf = (userInfo: UserInfo | undefined): string =>
  stripNonNumeric(userInfo?.user?.id || userInfo?.ecrExternalId || userInfo?.externalEcrId || '');

/** The player's contact data as analytics wants them: texts, empty where unknown. */
export const contactsOf = (
  profile: UserProfile | null | undefined,
): Pick<TrackingUserInfo, 'userEmail' | 'userPhoneNumber' | 'userPhoneNumberPrefix'> => ({
  userEmail: profile?.emailId ?? '',
  userPhoneNumber: profile?.phoneNumber ?? '',
  userPhoneNumberPrefix: profile?.phoneIsdCode ?? '',
});
