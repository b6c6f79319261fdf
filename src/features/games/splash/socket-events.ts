/*
 * Applies two socket messages about splash games to state that the app already holds. A start
 * event patches the participant count in the cached list of eligible games, and a navigation event
 * puts the prize's target into the shared signal. Payloads are read through a shape first, and an
 * unusable one changes nothing but leaves a warning.
 */
import { currentLocale } from '#/api/platform-layer/argument';
import { gamificationApi } from '#/api/platform-layer/gamification';
import { splashGameNavigation } from '#/api/platform-layer/gamification-records';
import type { WebsocketMessage } from '#/core/events/websocket-message';
import { getLogger } from '#/core/logger/logger';
import { readQuietly } from '#/core/served/read-served';
import { id, number, record } from '#/core/served/shapes';
import { getStore } from '#/core/store/store';
import { getSplashGameNavigationTarget, splashGameNavigationSignal } from './navigation-target';

const splashGameStart = record({ game: record({ id }), participating: number });

/** Someone has started a splash game: its reward card counts them. */
export function handleSplashGameStartWSEvent(message: WebsocketMessage): void {
  const { game, participating } = readQuietly(splashGameStart, message.payload) ?? {};
  // Compared with undefined, not tested for truth, so that a count of 0 still gets through.
  if (!game?.id || participating === undefined) {
    getLogger().warn('Invalid splash game start event', { message });
    return;
  }
  const locale = currentLocale();
  if (!locale.license) {
    getLogger().warn('could not update getEligibleSplashGames, missing license');
    return;
  }
  getStore().dispatch(
    gamificationApi.util.updateQueryData('getEligibleSplashGames', locale, (games) => {
      // The recipe works on a draft, so assigning to the found entry is enough. A game that isn't
      // in the list is ignored, not added.
      const started = games.find(({ id }) => id === game.id);
      if (started) started.participants = participating;
    }),
  );
}

export function handleSplashGameNavigationWSEvent(message: WebsocketMessage): void {
  // An unreadable payload becomes an empty prize, which ends in the unknown bonus type warning.
  const target = getSplashGameNavigationTarget(readQuietly(splashGameNavigation, message.payload) ?? {});
  if (target) splashGameNavigationSignal.value = target;
}
