import { createSlice, type Dispatch, type PayloadAction } from '@reduxjs/toolkit';
import { MMKVEncryptedStorage, MMKVStorage } from '#/core/storage/stores';
import type { AuthData, AuthErrorData, CustomFlowStep, UserInfo } from './types';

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

type StoredFields = Pick<
  AuthState,
  'accessToken' | 'refreshToken' | 'userInfo' | 'ci_session' | 'sessionStartTime'
>;

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    storedFieldsChanged: (state, { payload }: PayloadAction<Partial<StoredFields>>) => ({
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
const { storedFieldsChanged } = slice.actions;

/** The setters below also write the copy from which the next start restores the session. */
export const setAuth =
  ({ accessToken, refreshToken, userInfo }: { [Field in keyof AuthData]?: Maybe<AuthData[Field]> }) =>
  (dispatch: Dispatch): void => {
    dispatch(
      storedFieldsChanged({
        accessToken: accessToken || null,
        refreshToken: refreshToken || null,
        userInfo: userInfo ?? null,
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
    dispatch(storedFieldsChanged({ [field]: value || null }));
    MMKVEncryptedStorage.set(field, value || '');
  };

export const setAccessToken = storedTextSetter('accessToken');
export const setRefreshToken = storedTextSetter('refreshToken');
export const setCiSession = storedTextSetter('ci_session');

export const setSessionTimer =
  (sessionStartTime: Maybe<number>) =>
  (dispatch: Dispatch): void => {
    dispatch(storedFieldsChanged({ sessionStartTime: sessionStartTime || 0 }));
    MMKVStorage.set('sessionStartTime', sessionStartTime || 0);
  };
