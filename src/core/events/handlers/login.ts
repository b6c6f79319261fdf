import { USER_TAGS } from '#/constants/bonuses';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import type { AuthData } from '#/core/auth/types';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { service } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import {
  expandNotificationsOnInitSignal,
  registrationDataSignal,
  showJackpotNotificationOnInitSignal,
} from '../signals';
import { finishPendingLogout } from './logout';
import { contactsOf, playerNumberOf } from './player-identity';

export interface AfterLogin {
  authData: Pick<AuthData, 'userInfo'>;
  /** The registration form logged into an existing account. */
  isRegistrationFlow?: boolean;
}

export async function onAfterLogin({
  authData: { userInfo },
  isRegistrationFlow,
}: AfterLogin): Promise<void> {
  finishPendingLogout();
  // Left over from a registration that ended here or was given up; the next one on this phone is somebody else's.
  registrationDataSignal.value = {};
  getLogger().info('User is logged in', { userInfo });

  const userId = playerNumberOf(userInfo);
  const userSessionId = userInfo?.user?.pragmaticSessionId || userInfo?.pragmaticSessionId || '';
  service('attribution')?.af_login({ user_id: userId });

  // Keeps its subscription: language and market follow from the cached profile for as long as the login lasts.
  await getStore().dispatch(coreBackOfficeApi.endpoints.userProfile.initiate());
  // A refused profile ends the login.
  if (!selectIsLoggedIn(getState())) return;

  const profile = selectUserProfile(getState());
  const tracking = service('tracking');
  tracking?.dispatchTrackingSiteEventLoggedIn(
    isRegistrationFlow ? { autoLogin: true, source: 'loginAfterRegistration' } : { autoLogin: false },
  );
  await tracking?.identifyUser({ userId, userSessionId, ...contactsOf(profile) });

  expandNotificationsOnInitSignal.value = true;
  showJackpotNotificationOnInitSignal.value = true;
  if (profile?.ecrExternalID) {
    service('playerTags')?.checkIsPresentAndAddUserTag({
      ecrExternalId: profile.ecrExternalID,
      tag: USER_TAGS.MOBILE_PLAYER,
    });
  }
}
