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

/** What is shown of a limit, row by row. */
export function generateLimitDetails({ type, period, amount, amountLeft }: LimitTexts): Detail[] {
  const isTime = type === LimitTypes.GAMEPLAY;
  return [
    { label: translate('rgLabel.type'), value: translateServed(`rgLabel.${type}`) },
    { label: translate(isTime ? 'rgLabel.gameplayAmount' : 'rgLabel.amount'), value: amount },
    ...(amountLeft === undefined
      ? []
      : [
          {
            label: translate(isTime ? 'rgLabel.gameplayAmountLeft' : 'rgLabel.amountLeft'),
            value: amountLeft,
          },
        ]),
    { label: translate('rgLabel.period'), value: translateServed(`rgLabel.${period}Period`) },
  ];
}
