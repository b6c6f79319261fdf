import {
  DEPOSIT_LIMIT_FIELDS,
  type DepositLimits,
  type PsLimitsResponse,
} from '#/api/back-office/limit-records';
import { GameplayPeriodDurations, type LimitPeriod, type LimitType, LimitTypes } from '#/constants/limits';
import { lookup } from '#/constants/table';
import { getPluralOrSingularUnitLabel } from '#/core/translation/i18n';
import { getDurationsWithTranslation } from '#/core/utils/durations';
import { findByPeriod } from './active-limits';

/** A gameplay limit is entered in hours, days or weeks. */
const GAMEPLAY_ENTRY: Partial<Record<LimitPeriod, { minutes: number; maximum: number }>> = {
  daily: { minutes: 60, maximum: 24 },
  weekly: { minutes: 24 * 60, maximum: 7 },
  monthly: { minutes: 7 * 24 * 60, maximum: 4 },
};

export const getGameplayLimitValuePerPeriod = ({ period, value }: { period: LimitPeriod; value: string }) =>
  Number.parseInt(value, 10) * (GAMEPLAY_ENTRY[period]?.minutes ?? 1);

export const getMaximumLimitValuePerPeriod = (period: LimitPeriod) => GAMEPLAY_ENTRY[period]?.maximum;

/** Minutes as a short text, such as "1w 2d", in the units in which they are entered: exact in every month. */
export function getRemainingGameplayTime(minutes: number | null | undefined): string {
  if (!minutes) return getDurationsWithTranslation({ seconds: 0, isAbbr: true });
  const whole = Math.ceil(minutes);
  const hours = Math.floor(whole / 60);
  const days = Math.floor(hours / 24);
  return getDurationsWithTranslation({
    weeks: Math.floor(days / 7),
    days: days % 7,
    hours: hours % 24,
    minutes: whole % 60,
    isAbbr: true,
  });
}

/** The entered count with its unit, or nothing for periods that have none. */
export function getGameplayEntryText(period: LimitPeriod, count: number): string {
  const unit = lookup(GameplayPeriodDurations, period);
  return unit ? getPluralOrSingularUnitLabel({ unit, value: count }) : String(count);
}

/** What the player may do at present; 0 where there is no limit. */
export function getCurrentLimit(
  type: LimitType,
  period: LimitPeriod,
  limits: DepositLimits | PsLimitsResponse | undefined,
): number {
  const amount =
    type === LimitTypes.DEPOSIT
      ? (limits as DepositLimits | undefined)?.[DEPOSIT_LIMIT_FIELDS[period].limit]
      : findByPeriod((limits as PsLimitsResponse | undefined)?.limits, period)?.limitValue;
  return amount ?? 0;
}

/** A first or a stricter limit holds at once, so the player looks at it once more before it is sent. */
export function needsConfirmation(type: LimitType, period: LimitPeriod, entered: string, current: number) {
  const value =
    type === LimitTypes.GAMEPLAY
      ? getGameplayLimitValuePerPeriod({ period, value: entered })
      : BigInt(entered);
  return !current || value < current;
}

/**
 * Digits as a number for the wire. Beyond what a number holds exactly it becomes a little lower, never higher than
 * the player asked for.
 */
export function toLimitValue(digits: string): number {
  const exact = BigInt(digits);
  return Number(exact > Number.MAX_SAFE_INTEGER ? (exact >> 4n) << 4n : exact);
}

/** The key of the option that the operator marks as default. */
export const getDefaultOption = <Key extends string>(
  options: Partial<Record<Key, { isDefault?: boolean }>> | undefined,
): Key | undefined => (Object.keys(options ?? {}) as Key[]).find((key) => options?.[key]?.isDefault);
