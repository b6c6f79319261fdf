/*
 * Turns the prize of a splash game into a screen to open, and opens it.
 * getSplashGameNavigationTarget does the translation for both ways a prize can arrive: the socket
 * handler stores its result in splashGameNavigationSignal, while callNavigationBackup requests the
 * prize and passes the result straight to followTarget, leaving the signal untouched.
 */
import { signal } from '@preact/signals-core';
import { currentLocale } from '#/api/platform-layer/argument';
import { gamificationApi } from '#/api/platform-layer/gamification';
import type { SplashGameNavigation } from '#/api/platform-layer/gamification-records';
import { rewardsApi } from '#/api/platform-layer/rewards';
import { SplashGameBonusTypeEnum } from '#/constants/app-enums';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { MODAL_ANIMATION_DURATION, ROOT_ROUTE, RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import type { Id } from '#/core/served/shapes';
import { getState, getStore } from '#/core/store/store';
import { selectGameBySlug } from '../catalogue/selectors';

/** Where the prize of the running splash game leads, once the platform layer has said so. */
export const splashGameNavigationSignal = signal<NavigationTarget | undefined>(undefined);

/**
 * Returns undefined so that a branch can log its reason and give up in a single return statement.
 */
const nowhere = (warning: string): undefined => {
  getLogger().warn(`[SplashGame] ${warning}`);
};

/** Nothing when there is nowhere to go. */
export function getSplashGameNavigationTarget(prize: SplashGameNavigation): NavigationTarget | undefined {
  const { bonusType, gameSlug, bonusId } = prize;
  switch (bonusType) {
    case SplashGameBonusTypeEnum.FreeSpins: {
      if (!gameSlug) return nowhere('No gameSlug provided for FreeSpins bonus');
      const game = selectGameBySlug(gameSlug);
      if (!game) return nowhere(`Game not found for slug: ${gameSlug}`);
      return { screen: ROOT_ROUTE, params: { screen: 'GameScreen', params: { game } } };
    }
    case SplashGameBonusTypeEnum.Deposit:
      // The modal opens even when the reward isn't found; bonus is then undefined.
      return { screen: 'CashierRouterModal', params: { bonus: findReward(bonusId) } };
    case SplashGameBonusTypeEnum.NonDeposit:
      return { screen: ROOT_ROUTE, params: { screen: 'HomeTab' } };
    default:
      return nowhere(`Unknown bonus type: ${bonusType}`);
  }
}

/**
 * Reads the rewards cached for the current locale and requests nothing, so the result is undefined
 * until getRewards has been loaded for that locale.
 */
const findReward = (id: Id | undefined) =>
  rewardsApi.endpoints.getRewards
    .select(currentLocale())(getState())
    .data?.find(({ bonusId }) => bonusId === id);

/** Lets the closed modal leave first. */
export function followTarget(target: NavigationTarget | null | undefined): void {
  if (target) setTimeout(() => RootNavigation.open(target), MODAL_ANIMATION_DURATION);
}

/** Asks for the way to the prize, because the socket has not brought it. A late answer moves nobody. */
export async function callNavigationBackup(id: Id | undefined, isWanted: () => boolean): Promise<void> {
  if (!id) {
    getLogger().warn('[SplashGame] No splashGameId provided for backup API call');
    return;
  }
  getLogger().warn('[SplashGame] WebSocket failed, calling backup API');
  // The answer must be fresh, hence forceRefetch; subscribe: false leaves no subscription behind
  // that someone would have to end.
  const request = gamificationApi.endpoints.getSplashGameNavigation.initiate(
    { ...currentLocale(), id },
    { forceRefetch: true, subscribe: false },
  );
  try {
    // Without unwrap a failed request would resolve to a result object and never reach the catch.
    const prize = await getStore().dispatch(request).unwrap();
    // Asked after the await, because the caller's interest can end while the request runs.
    if (isWanted()) followTarget(getSplashGameNavigationTarget(prize));
  } catch (failure) {
    getLogger().error(new AppError('Backup API call failed', 'SplashGameError', failure));
  }
}
