import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import type { GamblingPause } from '#/constants/limits';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { ChoiceStep } from '../layout/ChoiceStep';
import { getDefaultOption } from '../model/limit-amounts';
import { explainPauseType } from './pause-texts';

export function GamblingPauseTypesScreen() {
  const { pauses } = useResponsibleGamblingConfig();
  const { navigate } = useNavigation();
  return (
    <ChoiceStep
      testID="GamblingPauseTypesScreen-root"
      introduction={translate('pauseTypeSelect.introduction')}
      options={(Object.keys(pauses ?? {}) as GamblingPause[]).map((type) => ({
        label: explainPauseType(type).title,
        value: type,
      }))}
      defaultOption={getDefaultOption(pauses)}
      explain={(type) => type && explainPauseType(type)}
      onContinue={(type) =>
        navigate('AccountStack', { screen: 'GamblingPausePeriodsModal', params: { type } })
      }
    />
  );
}
