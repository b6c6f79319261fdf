import { type LimitPeriod, type LimitType, LimitTypes } from '#/constants/limits';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { formatMoney } from '#/core/translation/currency';
import { translate, translateServed } from '#/core/translation/i18n';
import { capitalize } from '#/core/utils/strings';
import type { Detail } from '#/ui/layout/DetailRows';
import { getRemainingGameplayTime } from './limit-amounts';

/** The name of a limit type with what it does. */
export const explainLimitType = (type: LimitType) => ({
  title: translateServed(`labels.${type}Limit`),
  description: translateServed(`limitTypeSelect.${type}Limit`),
});

/** Such as "daily deposit limit". */
export const getLimitName = (type: LimitType, period: LimitPeriod) =>
  translateServed(`limitChangeAmount.type${capitalize(type)}${capitalize(period)}`);

/** Money in the player's currency, gameplay time as a duration. */
export function useLimitAmountText(type: LimitType): (amount: number) => string {
  const symbol = useUserCurrencySymbol();
  return (amount) =>
    type === LimitTypes.GAMEPLAY ? getRemainingGameplayTime(amount) : formatMoney(amount, symbol);
}

interface LimitTexts {
  type: LimitType;
  period: LimitPeriod;
  amount: string;
  amountLeft?: string;
}

/** What is shown of a limit, a row for each of its texts, in the order in which they are named. */
export function generateLimitDetails(limit: LimitTexts): Detail[] {
  const { type, period, amount, amountLeft = '' } = limit;
  const isTime = type === LimitTypes.GAMEPLAY;
  const rows = {
    type: { label: translate('rgLabel.type'), value: translateServed(`rgLabel.${type}`) },
    amount: { label: translate(isTime ? 'rgLabel.gameplayAmount' : 'rgLabel.amount'), value: amount },
    amountLeft: {
      label: translate(isTime ? 'rgLabel.gameplayAmountLeft' : 'rgLabel.amountLeft'),
      value: amountLeft,
    },
    period: { label: translate('rgLabel.period'), value: translateServed(`rgLabel.${period}Period`) },
  };
  return (Object.keys(limit) as (keyof LimitTexts)[]).map((name) => rows[name]);
}
