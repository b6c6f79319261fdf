import { createSelector } from '@reduxjs/toolkit';
import { BuildEnv } from '#/core/config/build-env';
import type { RootState } from '#/core/store/store';
import { transformFeatureFlags } from './feature-flag-values';

export const selectAppState = (state: RootState) => state.app;
export const selectAppStatus = (state: RootState) => state.app.appStatus;
export const selectAppReady = (state: RootState) => state.app.appStatus === 'READY';
export const selectInitialRedirect = (state: RootState) => state.app.initialRedirect;
export const selectInitialDeeplinkingUrl = (state: RootState) => state.app.initialDeeplinkingUrl;
export const selectIsNavigationContainerReady = (state: RootState) => state.app.isNavigationContainerReady;
export const selectIsGameRunning = (state: RootState) => state.app.isGameRunning ?? false;

export const selectMobileAppConfig = (state: RootState) => state.app.mobileAppConfig;
export const selectInfoModalConfig = (state: RootState) => state.app.mobileAppConfig?.info_modal;
export const selectCustomLockScreenConfig = (state: RootState) =>
  state.app.mobileAppConfig?.custom_lock_screen;

export const selectFeatureFlags = createSelector([selectMobileAppConfig], (config) =>
  transformFeatureFlags(config?.feature_flags),
);

export const selectAppLanguageSetting = (state: RootState) => state.app.appSettings.language;
export const selectIsLanguageSwitcherWanted = (state: RootState) =>
  state.app.appSettings.showSwitcher ?? true;

/** Whether the test layer of the mobile app configuration applies; never in a production build. */
export const selectIsQaConfigEnabledInContext = (state: RootState) =>
  BuildEnv.predefinedEnv !== 'production' && (state.app.appSettings.isQaConfigEnabled ?? true);
