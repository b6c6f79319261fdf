import { currentLocale } from '#/api/platform-layer/argument';
import { gamificationApi } from '#/api/platform-layer/gamification';
import type { Cashback } from '#/api/platform-layer/rewards';
import { rewardsApi } from '#/api/platform-layer/rewards';
import type { Id } from '#/core/served/shapes';
import { getStore } from '#/core/store/store';

/** What was taken or has run out leaves its list at once; the next answer of the back end has the last word. */
export function optimisticRewardsUpdate(bonusId: Id): void {
  getStore().dispatch(
    rewardsApi.util.updateQueryData('getRewards', currentLocale(), (rewards) =>
      rewards.filter((reward) => reward.bonusId !== bonusId),
    ),
  );
}

export function optimisticCashbackUpdate({ bonusId, campaignId }: Pick<Cashback, 'bonusId' | 'campaignId'>) {
  getStore().dispatch(
    rewardsApi.util.updateQueryData('getCashback', currentLocale(), (offers) =>
      offers.filter((offer) => offer.bonusId !== bonusId || offer.campaignId !== campaignId),
    ),
  );
}

/** Until the new list is there the card must not offer to join once more. */
export function markCashbackJoined({ bonusId, campaignId }: Pick<Cashback, 'bonusId' | 'campaignId'>): void {
  getStore().dispatch(
    rewardsApi.util.updateQueryData('getCashback', currentLocale(), (offers) => {
      const joined = offers.find((offer) => offer.bonusId === bonusId && offer.campaignId === campaignId);
      if (joined) joined.optinAt = new Date().toISOString();
    }),
  );
}

export function optimisticSplashGameUpdate(id: Id): void {
  getStore().dispatch(
    gamificationApi.util.updateQueryData('getEligibleSplashGames', currentLocale(), (games) =>
      games.filter((game) => game.id !== id),
    ),
  );
}
