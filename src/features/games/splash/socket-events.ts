import { gamificationApi } from '#/api/platform-layer/gamification';
import { splashGameNavigation } from '#/api/platform-layer/gamification-records';
import type { WebsocketMessage } from '#/core/events/websocket-message';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { readPushed } from '#/core/served/read-served';
import { id, number, record } from '#/core/served/shapes';
import { getState, getStore } from '#/core/store/store';
import { getSplashGameNavigationTarget, splashGameNavigationSignal } from './navigation-target';

const splashGameStart = record({ game: record({ id }), participating: number });

/** Someone has started a splash game: its reward card counts them. */
export function handleSplashGameStartWSEvent(message: WebsocketMessage): void {
  const { game, participating } = readPushed(splashGameStart, message.payload) ?? {};
  if (!game?.id || participating === undefined) {
    getLogger().warn('Invalid splash game start event', { message });
    return;
  }
  const license = selectLegislation(getState());
  if (!license) {
    getLogger().warn('could not update getEligibleSplashGames, missing license');
    return;
  }
  const locale = { lang: selectAppLang(getState()), license };
  getStore().dispatch(
    gamificationApi.util.updateQueryData('getEligibleSplashGames', locale, (games) => {
      const started = games.find(({ id }) => id === game.id);
      if (started) started.participants = participating;
    }),
  );
}

export function handleSplashGameNavigationWSEvent(message: WebsocketMessage): void {
  const target = getSplashGameNavigationTarget(readPushed(splashGameNavigation, message.payload) ?? {});
  if (target) splashGameNavigationSignal.value = target;
}
