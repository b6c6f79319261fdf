import type { ComponentType } from 'react';
import type { AppStatus } from '#/core/app-slice/types';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { TabNavigator } from './tabs/TabNavigator';
import { VoidComponent } from './VoidComponent';

const loadStatusScreens = () => import('#/features/app-status/status-pages');

/** The loading screen lies over the navigation tree while the status is "LOADING". */
const ROOT_SCREENS: Record<Exclude<AppStatus, 'READY'>, ComponentType> = {
  LOADING: VoidComponent,
  UNAVAILABLE: lazyScreen(async () => (await loadStatusScreens()).AppUnavailableScreen),
  LOCKED: lazyScreen(async () => (await loadStatusScreens()).AppLockedScreen),
  MAINTENANCE: lazyScreen(async () => (await loadStatusScreens()).MaintenanceModeScreen),
  OUTDATED: lazyScreen(
    async () => (await import('#/features/app-update/AppOutdatedStackNavigator')).AppOutdatedStackNavigator,
  ),
};

/** The tabs are named here alone, so that their code does not run before there are any. */
export const getRootScreen = (appStatus: AppStatus): ComponentType =>
  appStatus === 'READY' ? TabNavigator : ROOT_SCREENS[appStatus];
