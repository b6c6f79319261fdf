import { selectUserInfo } from '#/core/auth/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { provideService } from '#/core/services';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState } from '#/core/store/store';
import * as accountChecks from './account-checks';
import { login, loginByMFA } from './login/login';
import { attemptLogin, giveUpLogin } from './login/login-attempt';
import { loginHandler, logout, refreshToken } from './session';
import { startSessionPingWatcher } from './session-ping';

const authController = {
  login,
  loginByMFA,
  attemptLogin,
  giveUpLogin,
  loginHandler,
  logout,
  refreshToken,
  ...accountChecks,
  getProfile: () => selectUserProfile(getState()),
  getUserSessionId: () => selectUserInfo(getState())?.pragmaticSessionId ?? '',
  /** Also tells who was here last while nobody is logged in. */
  getLastKnownEcrExternalId: () =>
    MMKVEncryptedStorage.getString('last_known_user_ecr_external_id') || undefined,
};

/** Everything by which a player gets in, stays in and gets out. */
export const userInstance = () => authController;
/** @public */
export const User = { instance: userInstance };

/** Lets the layers below reach it. */
export function startAuth(): void {
  provideService('user', authController);
  provideService('playerObligations', authController);
  provideService('sessionPing', { startSessionPingWatcher });
}
