import { getHours, isToday, parseISO } from 'date-fns';
import type { Raffle, RaffleBooster } from '#/api/platform-layer/gamification-records';
import {
  RAFFLE_BOOSTER_OPERATION as OPERATION,
  RAFFLE_BOOSTER_PERIOD as PERIOD,
  type RaffleBoosterOperation,
  type RaffleBoosterRateTarget,
  RAFFLE_BOOSTER_RATE_TARGET as TARGET,
} from '#/constants/raffles';
import { lookup } from '#/constants/table';
import type { TranslationKey } from '#/constants/translation-keys';
import { translate } from '#/core/translation/i18n';
import { isValidDateString } from '#/core/utils/dates';

/** For a limited time a booster changes how fast tickets are earned. */
export const getActiveBoosters = (raffle: Pick<Raffle, 'boosters'> | undefined): RaffleBooster[] =>
  (raffle?.boosters ?? []).filter(isBoosterActive);

function isBoosterActive({ period, start: startText, end: endText = '' }: RaffleBooster): boolean {
  if (!isValidDateString(startText)) return false;
  const now = new Date();
  const start = parseISO(startText);
  if (period === PERIOD.Day) return isToday(start);
  if (period === PERIOD.HourOfSpecificDay) return getHours(replaceDate(start, now)) === getHours(now);

  if (!isValidDateString(endText)) return false;
  const end = parseISO(endText);
  if (period === PERIOD.DayRange) return start <= now && now <= end;
  if (period !== PERIOD.HourRange) return false;
  const from = replaceDate(start, now);
  const to = replaceDate(end, now);
  // An evening in the Americas goes on after midnight UTC.
  return to < from ? from <= now || now <= to : from <= now && now <= to;
}

/** The time of day stays as it is in UTC. */
function replaceDate(instant: Date, now: Date): Date {
  const [today] = now.toISOString().split('T');
  const [, time] = instant.toISOString().split('T');
  return new Date(`${today}T${time}`);
}

const TARGET_TEXTS: Record<RaffleBoosterRateTarget, TranslationKey> = {
  [TARGET.Deposits]: 'raffles.deposits',
  [TARGET.Points]: 'raffles.tickets',
  [TARGET.Wagers]: 'raffles.wagers',
  [TARGET.DepositsAndWagers]: 'raffles.deposit_wager',
};

/** Each operation as a short text, and what it makes of the wager that a ticket takes. */
const OPERATIONS: Record<
  RaffleBoosterOperation,
  { label: (value: number) => string; apply: (wager: number, value: number) => number }
> = {
  [OPERATION.Multiply]: { label: (value) => `${value}x`, apply: (wager, value) => wager * value },
  [OPERATION.Add]: { label: (value) => `+${value}`, apply: (wager, value) => wager + value },
  [OPERATION.Subtract]: { label: (value) => `-${value}`, apply: (wager, value) => wager - value },
  [OPERATION.Divide]: { label: (value) => `/${value}`, apply: (wager, value) => wager / value },
  [OPERATION.PercentMultiply]: {
    label: (value) => `x${value}%`,
    apply: (wager, value) => (wager * value) / 100,
  },
  [OPERATION.PercentAdd]: {
    label: (value) => `+${value}%`,
    apply: (wager, value) => wager + (wager * value) / 100,
  },
  [OPERATION.PercentSubtract]: {
    label: (value) => `-${value}%`,
    apply: (wager, value) => Math.max(wager - (wager * value) / 100, 0),
  },
  [OPERATION.PercentDivide]: {
    label: (value) => `/${value}%`,
    apply: (wager, value) => wager / (value / 100),
  },
};

/** An activity or operation that the app does not know has no text. */
export const getBoosterOperator = ({
  applyTo,
  operation,
  value,
}: Pick<RaffleBooster, 'applyTo' | 'operation' | 'value'>) => ({
  target: translate(lookup(TARGET_TEXTS, applyTo)),
  operator: lookup(OPERATIONS, operation)?.label(value) ?? '',
});

const CHANGES_WAGER: RaffleBoosterRateTarget[] = [TARGET.Wagers, TARGET.DepositsAndWagers];

/** What the next ticket takes; the order of the boosters counts. */
export const getWagering = (payout: Raffle['payout'], boosters: RaffleBooster[]): number =>
  boosters
    .filter(({ applyTo }) => CHANGES_WAGER.includes(applyTo))
    .reduce((wager, { operation, value }) => {
      const change = lookup(OPERATIONS, operation);
      return change ? Math.floor(change.apply(wager, value)) : wager;
    }, payout?.wager ?? Number.NaN);

/** How much of the next ticket is there, in percent. */
export function getTicketProgress(current = 0, wagering: number): number {
  const percentage = (current / wagering) * 100;
  return wagering > 0 && percentage > 0 ? Math.min(percentage, 100) : 0;
}
