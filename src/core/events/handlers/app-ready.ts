import { selectInitialDeeplinkingUrl, selectInitialRedirect } from '#/core/app-slice/selectors';
import { setInitialDeeplinkingUrl } from '#/core/app-slice/slice';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { isModalOpen } from '#/core/navigation/open-modals';
import { START_ORDER } from '#/core/navigation/start-order';
import { selectUserProfile } from '#/core/player/selectors';
import { service } from '#/core/services';
import { MMKVStorage } from '#/core/storage/stores';
import { getState, getStore } from '#/core/store/store';
import { EventBusEvents, eventBus } from '../event-bus';
import { contactsOf } from './player-identity';

export interface AfterAppReady {
  /** The first ready state of the process. */
  isInitialLoad: boolean;
}

export async function onAfterAppReady({ isInitialLoad }: AfterAppReady): Promise<void> {
  getLogger().debug('App is ready');
  const state = getState();
  const redirections = service('redirections');

  service('sessionPing')?.startSessionPingWatcher();
  service('chat')?.resetState();
  service('tracking')?.dispatchTrackingSiteEventAppReady();
  letBalanceNoticeShowAgain();
  if (isInitialLoad) identifyRestoredPlayer();

  const hasDestination =
    redirections?.checkShouldDisplayUpdatePopup() ||
    selectInitialRedirect(state) ||
    selectInitialDeeplinkingUrl(state);
  // Whoever has opened something since the loading screen went is not led out of it by the link they came with.
  if (isModalOpen()) getStore().dispatch(setInitialDeeplinkingUrl(null));
  // Each step ends when the player is through with it, which may take minutes.
  if (!hasDestination) {
    for (const offer of START_ORDER.offers) await attempt(() => redirections?.offers[offer]());
  }
  await attempt(() => redirections?.initialDeeplinkingRedirect());
  // Three watchers wait for the end of the redirections, so it is announced even when they fail.
  const isCompleted = await attempt(() => redirections?.handleInitialRedirections());
  if (!redirections || !isCompleted) eventBus.emit(EventBusEvents.InitialRedirectionsCompleted);
}

async function attempt(step: () => Promise<unknown> | undefined): Promise<boolean> {
  try {
    await step();
    return true;
  } catch (error) {
    getLogger().error(new AppError('Redirection after start failed', 'NavigationError', error));
    return false;
  }
}

function letBalanceNoticeShowAgain(): void {
  try {
    MMKVStorage.remove('is_balance_notification_shown');
  } catch (error) {
    getLogger().error(new AppError('Could not remove balance notification status from MMKVStorage'), {
      error,
    });
  }
}

function identifyRestoredPlayer(): void {
  const profile = selectUserProfile(getState());
  if (!profile?.ecrExternalID) return;
  service('tracking')?.dispatchTrackingSiteEventAuthRestored();
  service('tracking')?.identifyUser({
    userId: profile.ecrExternalID,
    userSessionId: getState().auth.userInfo?.pragmaticSessionId ?? '',
    ...contactsOf(profile),
  });
}
