import { getLogger } from '#/core/logger/logger';
import {
  clientApi,
  ostrixlayerApi,
  PLATFORM_LAYER_TAGS,
  vedidavurEvorurodiBoApi,
} from '#/core/requests/caches';
import { type LogoutOptions, service } from '#/core/services';
import { getStore } from '#/core/store/store';
import { afterInteractions } from '#/core/utils/timing';

export function onAfterLogout({ reason }: LogoutOptions = {}): void {
  getLogger().info('User is logged out');
  cancelPendingReset?.();
  cancelPendingReset = afterInteractions(forgetPlayerData);
  service('chat')?.resetState();
  service('jackpots')?.cleanup();
  service('tracking')?.dispatchTrackingSiteEventLoggedOut({ reason });
  service('tracking')?.dispatchFlushTrackingSession();
}

let cancelPendingReset: (() => void) | undefined;

/** A login must neither read what the last player left in the caches nor lose its own answers to a late reset. */
export function finishPendingLogout(): void {
  if (cancelPendingReset) forgetPlayerData();
}

function forgetPlayerData(): void {
  cancelPendingReset?.();
  cancelPendingReset = undefined;
  const { dispatch } = getStore();
  dispatch(vedidavurEvorurodiBoApi.util.resetApiState());
  dispatch(clientApi.util.resetApiState());
  dispatch(ostrixlayerApi.util.invalidateTags([...PLATFORM_LAYER_TAGS]));
}
