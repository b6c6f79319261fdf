import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AppConfig } from './app-config';
import type { ConfigOptions, RemoteConfig } from './types';

export interface RemoteConfigState {
  config: RemoteConfig | null;
  /** Absent until both of its files are loaded. */
  appConfig: AppConfig | null;
  isLoading: boolean;
  error: unknown;
  lastFetchedConfigOptions?: ConfigOptions;
}

const initialState: RemoteConfigState = { config: null, appConfig: null, isLoading: false, error: null };

const slice = createSlice({
  name: 'remoteConfig',
  initialState,
  reducers: {
    setRemoteConfig: (state, { payload }: PayloadAction<RemoteConfig | null>) => {
      state.config = payload;
    },
    setAppConfig: (state, { payload }: PayloadAction<AppConfig | null>) => {
      state.appConfig = payload;
    },
    setIsLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.isLoading = payload;
    },
    setError: (state, { payload }: PayloadAction<unknown>) => {
      state.error = payload;
    },
    setLastFetchedConfigOptions: (state, { payload }: PayloadAction<ConfigOptions | undefined>) => {
      state.lastFetchedConfigOptions = payload;
    },
  },
});

export const remoteConfigReducer = slice.reducer;
export const { setRemoteConfig, setAppConfig, setIsLoading, setError, setLastFetchedConfigOptions } =
  slice.actions;
