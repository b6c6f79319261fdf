import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import type { GamblingPause } from '#/constants/limits';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { Loader } from '#/ui/loader/Loader';
import { Text } from '#/ui/theme/Text';
import { Introduction } from '../layout/Introduction';
import { StepScreen, useBackButton } from '../layout/StepScreen';

export function GamblingPausesInfoScreen() {
  const { navigate } = useNavigation();
  const backButton = useBackButton();
  const { pauses, isMissing, isFetching, refetch } = useResponsibleGamblingConfig();
  if (isMissing && isFetching) return <Loader />;
  // Nobody who looks for a way out of gambling may stand before an empty choice.
  if (isMissing) return <ErrorScreen buttonMessage={translate('generic.tryAgain')} buttonAction={refetch} />;

  const types = Object.keys(pauses ?? {}) as GamblingPause[];
  const [onlyType] = types;
  const goOn = () => {
    if (types.length === 1 && onlyType) {
      navigate('AccountStack', { screen: 'GamblingPausePeriodsModal', params: { type: onlyType } });
    } else {
      navigate('AccountStack', { screen: 'GamblingPauseTypesModal' });
    }
  };
  return (
    <StepScreen
      testID="GamblingPausesInfoScreen-root"
      buttons={[{ title: translate('labels.continue'), onPress: goOn }, backButton]}
    >
      <Text style={formStyles.text}>{translate('rgInfoStep.pauseIntroduction')}</Text>
      <Introduction html={translate('rgInfoStep.pauseContent')} />
    </StepScreen>
  );
}
