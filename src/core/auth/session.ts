import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { coreLayerApi } from '#/core/requests/core-endpoints';
import { MMKVEncryptedStorage, MMKVStorage } from '#/core/storage/stores';
import type { AppDispatch } from '#/core/store/store';
import { authCleared, setAuth, setCiSession, setSessionTimer } from './slice';
import type { UserInfo } from './types';

const ENCRYPTED_KEYS = ['accessToken', 'refreshToken', 'userInfo', 'ci_session'];

/** Takes up the session of the last run; whether its token still holds shows with the first request. */
export const initAuthStateFromStorage =
  () =>
  async (dispatch: AppDispatch): Promise<true> => {
    // Earlier versions kept it for the login form.
    MMKVEncryptedStorage.remove('password');
    dispatch(
      setAuth({
        accessToken: MMKVEncryptedStorage.getString('accessToken'),
        refreshToken: MMKVEncryptedStorage.getString('refreshToken'),
        userInfo: restoreUserInfo(),
      }),
    );
    dispatch(setSessionTimer(MMKVStorage.getNumber('sessionStartTime')));
    dispatch(setCiSession(MMKVEncryptedStorage.getString('ci_session')));
    return true;
  };

function restoreUserInfo(): UserInfo | undefined {
  const text = MMKVEncryptedStorage.getString('userInfo');
  try {
    return text ? JSON.parse(text) : undefined;
  } catch (failure) {
    getLogger().error(new AppError('Could not parse userInfo from MMKVEncryptedStorage', undefined, failure));
  }
}

/** Ends the session here and, without waiting for it, at the platform layer. */
export const logout =
  () =>
  async (dispatch: AppDispatch): Promise<true> => {
    const token = MMKVEncryptedStorage.getString('accessToken');
    if (token) dispatch(coreLayerApi.endpoints.logout.initiate({ token }, { track: false }));
    dispatch(authCleared());
    attempt('Could not remove auth data from MMKVEncryptedStorage', () =>
      ENCRYPTED_KEYS.forEach((key) => {
        MMKVEncryptedStorage.remove(key);
      }),
    );
    attempt('Could not remove session start time from MMKVStorage', () =>
      MMKVStorage.remove('sessionStartTime'),
    );
    return true;
  };

function attempt(failureMessage: string, step: () => void): void {
  try {
    step();
  } catch (failure) {
    getLogger().error(new AppError(failureMessage, undefined, failure));
  }
}
