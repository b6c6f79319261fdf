import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { ChoiceStep } from '../layout/ChoiceStep';
import { explainPauseType, getPeriodText } from './pause-texts';

export function GamblingPausePeriodsScreen({
  route,
}: ScreenProps<AccountRoutes['GamblingPausePeriodsModal']>) {
  const { type } = route.params;
  const { navigate } = useNavigation();
  const periods = (useResponsibleGamblingConfig().pauses?.[type]?.options ?? []).map(
    ({ value, unit, isDefault }) => ({
      label: getPeriodText(value, unit),
      value: `${value}_${unit}`,
      isDefault,
    }),
  );
  return (
    <ChoiceStep
      testID="GamblingPausePeriodsScreen-root"
      introduction={translate('pausePeriodSelect.introduction')}
      options={periods.map(({ label, value }) => ({ label, value }))}
      defaultOption={periods.find(({ isDefault }) => isDefault)?.value}
      explain={() => explainPauseType(type)}
      onContinue={(period) =>
        navigate('AccountStack', { screen: 'GamblingPauseConfirmationModal', params: { type, period } })
      }
    />
  );
}
