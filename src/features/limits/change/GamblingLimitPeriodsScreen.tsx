import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import type { LimitPeriod, LimitType } from '#/constants/limits';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate, translateServed } from '#/core/translation/i18n';
import { ChoiceStep } from '../layout/ChoiceStep';
import { getDefaultOption } from '../model/limit-amounts';
import { explainLimitType } from '../model/limit-texts';

export function GamblingLimitPeriodsScreen({ route }: ScreenProps<{ type: LimitType }>) {
  const { type } = route.params;
  const periods = useResponsibleGamblingConfig().settings?.[type]?.periods;
  const { navigate } = useNavigation();
  return (
    <ChoiceStep
      testID="GamblingLimitPeriodsScreen-root"
      introduction={translate('limitPeriodSelect.introduction')}
      options={(Object.keys(periods ?? {}) as LimitPeriod[]).map((period) => ({
        label: translateServed(`labels.${period}`),
        value: period,
      }))}
      defaultOption={getDefaultOption(periods)}
      explain={() => explainLimitType(type)}
      onContinue={(period) =>
        navigate('AccountStack', { screen: 'GamblingLimitAmountsModal', params: { type, period } })
      }
    />
  );
}
