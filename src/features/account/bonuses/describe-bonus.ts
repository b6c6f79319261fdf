import type { ActiveBonus, BonusHistoryEntry } from '#/api/back-office/bonuses';
import { BONUS_FORMAT_CONFIG, getBonusStatusKey } from '#/constants/bonuses';
import { APP_DATE_TIME_FORMAT } from '#/constants/formats';
import type { TranslationKey } from '#/constants/translation-keys';
import { formatCurrency } from '#/core/translation/currency';
import { translate, translateServed } from '#/core/translation/i18n';
import { formatDate, inSeconds } from '#/core/utils/dates';
import type { Detail } from '#/ui/layout/DetailRows';

/** Bonus money is wagered; a cash reload is paid out while the player plays. */
export type BonusKind = 'money' | 'reload' | 'spins';

type Offer = Pick<ActiveBonus, 'offeredRRP' | 'offeredCRP' | 'offeredDRP'>;

const getKind = ({ offeredRRP }: Offer): BonusKind => (offeredRRP === 0 ? 'money' : 'reload');

const format = (amount: number | undefined, symbol: string) =>
  formatCurrency(amount, symbol, BONUS_FORMAT_CONFIG);

const cell = (label: TranslationKey, value: string): Detail => ({ label: translate(label), value });

const describeOffer = (offer: Offer, symbol: string, unitsInOne = 1): Detail => {
  const { offeredRRP, offeredCRP, offeredDRP } = offer;
  const amount = (offeredRRP || offeredCRP + offeredDRP) / unitsInOne;
  return cell(getKind(offer) === 'money' ? 'bonus.amount' : 'bonus.cashToBeReleased', format(amount, symbol));
};

/** Its amounts are in cents. */
export function describeActiveBonus(
  bonus: ActiveBonus,
  symbol: string,
): { kind: BonusKind; cells: Detail[] } {
  const expires = cell('bonus.expires', formatDate(bonus.expiredDate, APP_DATE_TIME_FORMAT) ?? '');
  if (bonus.isFreeSpinBonus) {
    const count = String(bonus.freeSpinCount ?? 0);
    return { kind: 'spins', cells: [cell('OstrixCashier.activeBonusesList_freeSpins', count), expires] };
  }
  const kind = getKind(bonus);
  const held = (bonus.currentCRP + bonus.currentWRP + bonus.currentDRP) / 100;
  return {
    kind,
    cells: [
      describeOffer(bonus, symbol, 100),
      ...(kind === 'money' ? [cell('bonus.currentAmount', format(held, symbol))] : []),
      cell('bonus.wageringLeft', format(bonus.distanceToRelease && bonus.distanceToRelease / 100, symbol)),
      expires,
    ],
  };
}

/** Its amounts are in currency units. */
export const describePastBonus = (
  bonus: BonusHistoryEntry,
  symbol: string,
): { kind: BonusKind; cells: Detail[] } => ({
  kind: getKind(bonus),
  cells: [
    describeOffer(bonus, symbol),
    cell('bonus.initialWagering', format(bonus.wagerAmount, symbol)),
    {
      label: translate('bonus.status'),
      value: translateServed(getBonusStatusKey(bonus.bonusState, bonus.statusChangeReason)),
    },
  ],
});

/** A month up to now, in seconds: from the day after today's in the month before. */
export function getHistoryWindow(now: Date) {
  const start = new Date(now);
  start.setMonth(now.getMonth() - 1, now.getDate() + 1);
  return { startDate: inSeconds(start), endDate: inSeconds(now) };
}
