import { gamificationApi } from '#/api/platform-layer/gamification';
import type { SplashGameNavigation } from '#/api/platform-layer/gamification-records';
import type { WebsocketMessage } from '#/core/events/websocket-message';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { getState, getStore } from '#/core/store/store';
import { getSplashGameNavigationTarget, splashGameNavigationSignal } from './navigation-target';

interface SplashGameStart {
  game?: { id?: number | string };
  participating?: number;
}

/** Someone has started a splash game: its reward card counts them. */
export function handleSplashGameStartWSEvent(message: WebsocketMessage): void {
  const { game, participating } = (message.payload ?? {}) as SplashGameStart;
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
      const started = games.find(({ id }) => String(id) === String(game.id));
      if (started) started.participants = participating;
    }),
  );
}

export function handleSplashGameNavigationWSEvent({ payload }: WebsocketMessage): void {
  const target = getSplashGameNavigationTarget((payload ?? {}) as SplashGameNavigation);
  if (target) splashGameNavigationSignal.value = target;
}
