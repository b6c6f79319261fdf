import { setIsNavigationContainerReady } from '#/core/app-slice/slice';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { activeScreenSignal } from '#/core/navigation/active-screen';
import { navigationRef } from '#/core/navigation/root-navigation';
import { service } from '#/core/services';
import { getStore } from '#/core/store/store';
import { logSink } from '#/platform/log-sink';
import { FirebaseNavigationTracker } from '#/tracking/navigation-trackers';

export async function onNavigationContainerReady(): Promise<void> {
  getLogger().debug('NavigationContainer ready');
  if (!navigationRef.current) {
    getLogger().error(
      new AppError('navigationRef.current is not defined onNavigationContainerReady', 'NavigationError'),
    );
    return;
  }
  getStore().dispatch(setIsNavigationContainerReady(true));
  recordView();
  navigationRef.addListener('state', recordView);
  FirebaseNavigationTracker.startTrackingViews(navigationRef);
}

let recordedKey: string | undefined;

/** Monitoring keeps a view for each screen; a change of its params does not begin another. */
function recordView(): void {
  const route = navigationRef.getCurrentRoute();
  if (!route || route.key === recordedKey) return;
  recordedKey = route.key;
  logSink.startView(route.key, route.name);
}

export function onNavigationStateChange(): void {
  const prevViewName = activeScreenSignal.value;
  const viewName = navigationRef.getCurrentRoute()?.name ?? '';
  activeScreenSignal.value = viewName;
  service('tracking')?.dispatchTrackingEventViewChange({ viewName, prevViewName });
}
