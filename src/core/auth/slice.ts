import { createSlice, type Dispatch, type PayloadAction } from '@reduxjs/toolkit';
import type { CustomFlowStep } from '#/constants/regulatory-steps';
import { MMKVEncryptedStorage, MMKVStorage } from '#/core/storage/stores';
import type { AuthData, AuthErrorData, UserInfo } from './types';

type Maybe<Value> = Value | null | undefined;

export interface AuthState {
  userInfo: UserInfo | null;
  accessToken: string | null;
  refreshToken: string | null;
  isLoading: boolean;
  error: string | AuthErrorData | null;
  ci_session: string | null;
  /** Start of the gaming session in milliseconds since the epoch; 0 for none. */
  sessionStartTime: number;
  pendingRegulatorySteps: CustomFlowStep[];
}

const initialState: AuthState = {
  userInfo: null,
  accessToken: null,
  refreshToken: null,
  isLoading: false,
  error: null,
  ci_session: null,
  sessionStartTime: 0,
  pendingRegulatorySteps: [],
};

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    fieldsChanged: (state, { payload }: PayloadAction<Partial<AuthState>>) => ({
      ...state,
      ...payload,
    }),
    setAuthIsLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.isLoading = payload;
    },
    setAuthError: (state, { payload }: PayloadAction<Maybe<AuthState['error']>>) => {
      state.error = payload ?? null;
    },
    setPendingRegulatorySteps: (state, { payload }: PayloadAction<CustomFlowStep[]>) => {
      state.pendingRegulatorySteps = payload;
    },
    /** Nothing of one player's session may reach the next player. */
    authCleared: ({ isLoading, error }) => ({ ...initialState, isLoading, error }),
  },
});

export const authReducer = slice.reducer;
export const { setAuthIsLoading, setAuthError, setPendingRegulatorySteps, authCleared } = slice.actions;
const { fieldsChanged } = slice.actions;

/**
 * The setters below also write the copy from which the next start restores the session. A login becomes visible
 * as one change: nobody meets a player without tokens, or tokens while a login is still under way.
 */
export const setAuth =
  ({ accessToken, refreshToken, userInfo }: { [Field in keyof AuthData]?: Maybe<AuthData[Field]> }) =>
  (dispatch: Dispatch): void => {
    dispatch(
      fieldsChanged({
        accessToken: accessToken || null,
        refreshToken: refreshToken || null,
        userInfo: userInfo ?? null,
        isLoading: false,
        error: null,
      }),
    );
    MMKVEncryptedStorage.set('accessToken', accessToken || '');
    MMKVEncryptedStorage.set('refreshToken', refreshToken || '');
    MMKVEncryptedStorage.set('userInfo', userInfo ? JSON.stringify(userInfo) : '');
  };

const storedTextSetter =
  (field: 'accessToken' | 'refreshToken' | 'ci_session') =>
  (value: Maybe<string>) =>
  (dispatch: Dispatch): void => {
    dispatch(fieldsChanged({ [field]: value || null }));
    MMKVEncryptedStorage.set(field, value || '');
  };

export const setAccessToken = storedTextSetter('accessToken');
export const setRefreshToken = storedTextSetter('refreshToken');
export const setCiSession = storedTextSetter('ci_session');

export const setSessionTimer =
  (sessionStartTime: Maybe<number>) =>
  (dispatch: Dispatch): void => {
    dispatch(fieldsChanged({ sessionStartTime: sessionStartTime || 0 }));
    MMKVStorage.set('sessionStartTime', sessionStartTime || 0);
  };
