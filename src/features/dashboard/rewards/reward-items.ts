import type { Bonus } from '#/api/platform-layer/bonus';
import type { SplashGame } from '#/api/platform-layer/gamification-records';
import type { Cashback } from '#/api/platform-layer/rewards';
import { CASHBACK_STATUS } from '#/constants/bonuses';

export type RewardItem =
  | (Cashback & { cardType: 'cashback' })
  | (SplashGame & { cardType: 'splash-game' })
  | (Bonus & { cardType: 'bonus' });

interface Sources {
  cashbacks?: readonly Cashback[];
  splashGames?: readonly SplashGame[];
  bonuses?: readonly Bonus[];
}

/** All that the player can take right now, in the order in which it is shown. */
export const getRewardItems = ({ cashbacks = [], splashGames = [], bonuses = [] }: Sources): RewardItem[] => [
  ...cashbacks.filter(isOnOffer).map((one) => ({ ...one, cardType: 'cashback' as const })),
  ...splashGames.map((one) => ({ ...one, cardType: 'splash-game' as const })),
  ...bonuses.map((one) => ({ ...one, cardType: 'bonus' as const })),
];

const isOnOffer = ({ status, isClaimableOfferValid, optInRequired }: Cashback) =>
  Boolean(isClaimableOfferValid || optInRequired) && status !== undefined && status in CASHBACK_STATUS;

/** Ids are unique only among rewards of one kind. */
export const getRewardKey = ({ cardType, id }: RewardItem) => `${cardType} ${id}`;
