import type { ActiveBonus } from '#/api/back-office/bonuses';
import { parsePocketBalance } from '#/api/player/balance';
import { getActiveBonusProgress, type WageringProgress } from '#/api/player/wagering';
import { BONUS_CATEGORY } from '#/constants/bonuses';

type Bonus = Pick<
  ActiveBonus,
  | 'wagerAmount'
  | 'currentWagerAmount'
  | 'priority'
  | 'bonusCategory'
  | 'offeredRRP'
  | 'distanceToRelease'
  | 'expiredDate'
>;

export interface ReleaseProgress extends WageringProgress {
  /** Currency units. */
  offered: number;
  toGo: number;
  expiresAt: number;
}

export interface BonusesProgress {
  /** All bonuses that keep the player from cashing out, as one. */
  cashoutRestricted?: WageringProgress;
  /** The one bonus that stands for those released by wagering. */
  releaseRestricted?: ReleaseProgress;
}

/** What there is to wager, and how much of it is done. */
export function getBonusesProgress(bonuses: readonly Bonus[]): BonusesProgress {
  const ofCategory = (category: string) => bonuses.filter(({ bonusCategory }) => bonusCategory === category);
  const cashout = ofCategory(BONUS_CATEGORY.CASHOUT_RESTRICT);
  const sum = (field: 'wagerAmount' | 'currentWagerAmount') =>
    cashout.reduce((total, bonus) => total + bonus[field], 0);
  const total = getActiveBonusProgress({
    wagerAmount: sum('wagerAmount'),
    currentWagerAmount: sum('currentWagerAmount'),
    priority: 0,
  });
  const shown = chooseReleaseRestricted(ofCategory(BONUS_CATEGORY.RELEASE_RESTRICT));
  const release = shown && {
    ...getActiveBonusProgress(shown),
    offered: parsePocketBalance(shown.offeredRRP),
    toGo: parsePocketBalance(shown.distanceToRelease ?? 0),
    expiresAt: Number(shown.expiredDate),
  };
  return {
    cashoutRestricted: total.totalWagerAmount > 0 ? total : undefined,
    releaseRestricted: release && release.totalWagerAmount > 0 ? release : undefined,
  };
}

/** The last one being wagered; while there is none, the first of the highest priority above 0. */
function chooseReleaseRestricted(bonuses: readonly Bonus[]): Bonus | undefined {
  const started = bonuses.findLast(({ currentWagerAmount }) => currentWagerAmount > 0);
  const highest = Math.max(0, ...bonuses.map(({ priority }) => priority));
  return started ?? bonuses.find(({ priority }) => priority > 0 && priority === highest);
}
