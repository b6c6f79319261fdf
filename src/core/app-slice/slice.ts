import { createSlice, type Dispatch, type PayloadAction } from '@reduxjs/toolkit';
import type { AppRegistrationFormType } from '#/constants/auth';
import type { NavigationTarget } from '#/core/navigation/routes';
import { getAppSettingsFromStorage } from '#/core/storage/app-settings';
import type { AppSettings } from '#/core/storage/kept';
import { MMKVStorage } from '#/core/storage/stores';
import type { AppStatus, MobileAppConfig } from './types';

type Redirect = NavigationTarget | NavigationTarget[];

export interface AppSliceState {
  appStatus: AppStatus;
  /** Whether it has been found out what the player has to do first, anew after each start, login and logout. */
  areDutiesKnown: boolean;
  /** Where to go once the app is ready or the player has logged in. */
  initialRedirect: Redirect | null;
  initialDeeplinkingUrl: string | null;
  ostrixMaintenanceModeEnabled: boolean;
  countryUnavailable: boolean;
  isTabBarHidden: boolean;
  isNavigationContainerReady: boolean;
  /** The way to join that the player's market has. */
  registrationType?: AppRegistrationFormType;
  isGameRunning?: boolean;
  appSettings: AppSettings;
  mobileAppConfig?: MobileAppConfig;
}

const slice = createSlice({
  name: 'app',
  initialState: (): AppSliceState => ({
    appStatus: 'LOADING',
    areDutiesKnown: false,
    initialRedirect: null,
    initialDeeplinkingUrl: null,
    ostrixMaintenanceModeEnabled: false,
    countryUnavailable: false,
    isTabBarHidden: false,
    isNavigationContainerReady: false,
    appSettings: getAppSettingsFromStorage(),
  }),
  reducers: {
    setAppStatus: (state, { payload }: PayloadAction<AppStatus>) => {
      state.appStatus = payload;
      if (payload !== 'READY') state.areDutiesKnown = false;
    },
    dutiesFound: (state) => {
      state.areDutiesKnown = true;
    },
    setInitialRedirect: (state, { payload }: PayloadAction<Redirect | null>) => {
      state.initialRedirect = payload;
    },
    addInitialRedirect: (state, { payload }: PayloadAction<Redirect | null | undefined>) => {
      if (!payload) return;
      state.initialRedirect = state.initialRedirect ? [state.initialRedirect, payload].flat() : payload;
    },
    setInitialDeeplinkingUrl: (state, { payload }: PayloadAction<string | null>) => {
      state.initialDeeplinkingUrl = payload;
    },
    setOstrixMaintenanceModeEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.ostrixMaintenanceModeEnabled = payload;
    },
    setCountryUnavailable: (state, { payload }: PayloadAction<boolean>) => {
      state.countryUnavailable = payload;
    },
    setTabBarHidden: (state, { payload }: PayloadAction<boolean>) => {
      state.isTabBarHidden = payload;
    },
    setIsNavigationContainerReady: (state, { payload }: PayloadAction<boolean>) => {
      state.isNavigationContainerReady = payload;
    },
    setRegistrationType: (state, { payload }: PayloadAction<AppRegistrationFormType | undefined>) => {
      state.registrationType = payload;
    },
    setIsGameRunning: (state, { payload }: PayloadAction<boolean>) => {
      state.isGameRunning = payload;
    },
    setMobileAppConfig: (state, { payload }: PayloadAction<MobileAppConfig | undefined>) => {
      state.mobileAppConfig = payload;
    },
    appSettingsChanged: (state, { payload }: PayloadAction<AppSettings>) => {
      Object.assign(state.appSettings, payload);
    },
  },
});

export const appReducer = slice.reducer;
export const {
  setAppStatus,
  dutiesFound,
  setInitialRedirect,
  addInitialRedirect,
  setInitialDeeplinkingUrl,
  setOstrixMaintenanceModeEnabled,
  setCountryUnavailable,
  setTabBarHidden,
  setIsNavigationContainerReady,
  setRegistrationType,
  setIsGameRunning,
  setMobileAppConfig,
} = slice.actions;

/** The player's own choices are the one part of the slice that outlives the process. */
export const changeAppSettings =
  (change: AppSettings) =>
  (dispatch: Dispatch, getState: () => { app: AppSliceState }): void => {
    dispatch(slice.actions.appSettingsChanged(change));
    MMKVStorage.set('appSettings', JSON.stringify(getState().app.appSettings));
  };

export const setAppLanguageSetting = (language: string) => changeAppSettings({ language });
export const setAppLanguageSwitcherSetting = (showSwitcher: boolean) => changeAppSettings({ showSwitcher });
