import type { ActiveBonus } from '#/api/back-office/bonuses';
import { parsePocketBalance } from './balance';

export type WageredBonus = Pick<ActiveBonus, 'wagerAmount' | 'currentWagerAmount' | 'priority'>;

/** Amounts in currency units. */
export interface WageringProgress {
  totalWagerAmount: number;
  totalWagerProgressAmount: number;
  /** No number while nothing has to be wagered. */
  totalWagerProgressPercentage: number;
}

export interface WageringTotals<Bonus extends WageredBonus = ActiveBonus> extends WageringProgress {
  /** Whose progress is shown first. */
  activeBonus?: Bonus;
}

export const getActiveBonusProgress = (bonus: WageredBonus): WageringProgress =>
  toProgress(wagerOf(bonus), wagerDoneOf(bonus));

/** A reducer over the player's bonuses; starts from totals of 0. */
export function getSumOfAllActiveBonusesProgress<
  Bonus extends WageredBonus,
  Totals extends WageringTotals<Bonus>,
>(totals: Totals, bonus: Bonus): Totals {
  return {
    ...totals,
    ...toProgress(
      totals.totalWagerAmount + wagerOf(bonus),
      totals.totalWagerProgressAmount + wagerDoneOf(bonus),
    ),
    activeBonus: isShownBefore(bonus, totals.activeBonus) ? bonus : totals.activeBonus,
  };
}

const wagerOf = ({ wagerAmount }: WageredBonus) => parsePocketBalance(wagerAmount);
const wagerDoneOf = ({ currentWagerAmount }: WageredBonus) => parsePocketBalance(currentWagerAmount);

const toProgress = (required: number, done: number): WageringProgress => ({
  totalWagerAmount: required,
  totalWagerProgressAmount: done,
  totalWagerProgressPercentage: Math.round((done / required) * 100 * 100) / 100,
});

/** Bonuses being wagered come first, the last of them before the others; then priority decides. */
function isShownBefore(bonus: WageredBonus, shown: WageredBonus | undefined): boolean {
  if (!shown || bonus.currentWagerAmount > 0) return true;
  return shown.currentWagerAmount === 0 && bonus.priority > shown.priority;
}
