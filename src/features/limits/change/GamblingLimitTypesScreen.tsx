import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import type { LimitType } from '#/constants/limits';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { ChoiceStep } from '../layout/ChoiceStep';
import { getDefaultOption } from '../model/limit-amounts';
import { explainLimitType } from '../model/limit-texts';

export function GamblingLimitTypesScreen() {
  const { settings } = useResponsibleGamblingConfig();
  const { navigate } = useNavigation();
  return (
    <ChoiceStep
      testID="GamblingLimitTypesScreen-root"
      introduction={translate('limitTypeSelect.introduction')}
      options={(Object.keys(settings ?? {}) as LimitType[]).map((type) => ({
        label: explainLimitType(type).title,
        value: type,
      }))}
      defaultOption={getDefaultOption(settings)}
      explain={(type) => type && explainLimitType(type)}
      onContinue={(type) =>
        navigate('AccountStack', { screen: 'GamblingLimitPeriodsModal', params: { type } })
      }
    />
  );
}
