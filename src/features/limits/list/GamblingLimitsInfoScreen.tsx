import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { formStyles } from '#/ui/forms/form-styles';
import { Text } from '#/ui/theme/Text';
import { Introduction } from '../layout/Introduction';
import { StepScreen, useBackButton } from '../layout/StepScreen';

export function GamblingLimitsInfoScreen() {
  const { navigate } = useNavigation();
  const backButton = useBackButton();
  return (
    <StepScreen
      testID="GamblingLimitsInfoScreen-root"
      buttons={[
        {
          title: translate('labels.continue'),
          onPress: () => navigate('AccountStack', { screen: 'GamblingLimitTypesModal' }),
        },
        backButton,
      ]}
    >
      <Text style={formStyles.smallText}>{translate('rgInfoStep.introduction')}</Text>
      <Introduction html={translate('rgInfoStep.settingsContent')} />
    </StepScreen>
  );
}
