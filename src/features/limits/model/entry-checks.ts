import { type LimitPeriod, MAX_LIMIT_VALUE } from '#/constants/limits';
import { translate } from '#/core/translation/i18n';
import { getMaximumLimitValuePerPeriod } from './limit-amounts';

/** Each gives what is wrong with an entry, or nothing. An empty one is not wrong yet. */
export function checkAmount(digits: string, allowZero: boolean): string | undefined {
  if (!digits) return undefined;
  const amount = BigInt(digits);
  if (amount === 0n && !allowZero) return translate('errors.gameplayLimitZero');
  return amount >= MAX_LIMIT_VALUE ? translate('errors.inputInvalid') : undefined;
}

const TOO_LONG: Partial<Record<LimitPeriod, Parameters<typeof translate>[0]>> = {
  daily: 'errors.gameplayLimitMaxHours',
  weekly: 'errors.gameplayLimitMaxDays',
  monthly: 'errors.gameplayLimitMaxWeeks',
};

export function checkCount(text: string, period: LimitPeriod, allowZero: boolean): string | undefined {
  if (!text) return undefined;
  if (!/^\d+$/.test(text) || (text.startsWith('0') && !allowZero)) return translate('errors.inputInvalid');
  const maximum = getMaximumLimitValuePerPeriod(period);
  return maximum && Number(text) > maximum ? translate(TOO_LONG[period], { value: maximum }) : undefined;
}
