import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { ApiErrorResult } from '#/core/requests/caches';
import { coreLayerApi } from '#/core/requests/core-endpoints';
import { endingWithLogout, MMKVEncryptedStorageKeys, MMKVKeys } from '#/core/storage/kept';
import { MMKVEncryptedStorage, MMKVStorage } from '#/core/storage/stores';
import type { AppDispatch, RootState } from '#/core/store/store';
import { selectAccessToken } from './selectors';
import { authCleared, setAuth, setCiSession, setSessionTimer } from './slice';
import type { UserInfo } from './types';

/** Takes up the session of the last run; whether its token still holds shows with the first request. */
export const initAuthStateFromStorage =
  () =>
  async (dispatch: AppDispatch): Promise<true> => {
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

/** Ends the session here, whatever becomes of it at the platform layer. */
export const logout =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    // The storage may have been emptied since the login.
    const token = selectAccessToken(getState());
    attempt('Could not remove auth data from MMKVEncryptedStorage', () => {
      for (const key of endingWithLogout(MMKVEncryptedStorageKeys)) MMKVEncryptedStorage.remove(key);
      if (token) MMKVEncryptedStorage.set('endedSession', token);
    });
    attempt('Could not remove session start time from MMKVStorage', () => {
      for (const key of endingWithLogout(MMKVKeys)) MMKVStorage.remove(key);
    });
    dispatch(authCleared());
    if (token) dispatch(reportLogout());
  };

/** Ends the session at the platform layer, too. Without a network this waits for the next call. */
export const reportLogout =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    const token = readStored('endedSession');
    if (!token) return;
    // The platform layer ends all that the player has open: whoever is back by now would be logged out again.
    if (!readStored('accessToken')) {
      const { error } = await dispatch(coreLayerApi.endpoints.logout.initiate({ token }, { track: false }));
      if (error && 'status' in error && isWithoutAnswer(error)) return;
    }
    if (readStored('endedSession') === token) MMKVEncryptedStorage.remove('endedSession');
  };

const readStored = (key: 'accessToken' | 'endedSession') =>
  attempt(`Could not read ${key} from MMKVEncryptedStorage`, () => MMKVEncryptedStorage.getString(key));

const isWithoutAnswer = ({ status }: ApiErrorResult) => status === 0 || status >= 500;

function attempt<Result>(failureMessage: string, step: () => Result): Result | undefined {
  try {
    return step();
  } catch (failure) {
    getLogger().error(new AppError(failureMessage, undefined, failure));
  }
}
