import { LimitTypes } from '#/constants/limits';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { scale } from '#/ui/theme/sizes';
import { Introduction } from '../layout/Introduction';
import { StepScreen } from '../layout/StepScreen';
import { getLimitName } from '../model/limit-texts';
import { useLimitRemoveHandler } from '../model/removal';
import { InputWithDefaults } from './InputWithDefaults';
import { useLimitEntry } from './use-limit-entry';

/** Another amount for a limit that the player has, or none at all. */
export function GamblingUpdateExistingLimitScreen({
  route,
}: ScreenProps<AccountRoutes['GamblingUpdateExistingLimitModal']>) {
  const { type, period } = route.params;
  const { entry, isReady, isLoading, submit } = useLimitEntry(type, period);
  const removal = useLimitRemoveHandler(type, period);
  return (
    <StepScreen
      testID="GamblingUpdateExistingLimitScreen-root"
      hasInput
      buttons={[
        { title: translate('labels.changeLimit'), disabled: !isReady, loading: isLoading, onPress: submit },
        {
          title: translate('labels.removeLimit'),
          color: 'secondary',
          loading: removal.isLoading,
          onPress: () => {
            removal.removeLimit();
          },
        },
        {
          title: translate('labels.close'),
          color: 'secondary',
          containerStyle: { marginTop: scale(4) },
          onPress: () => {
            RootNavigation.popToTop();
          },
        },
      ]}
    >
      <Introduction
        html={translate(
          type === LimitTypes.GAMEPLAY
            ? 'limitChangeAmount.introductionGameplay'
            : 'limitChangeAmount.introduction',
          { limitType: getLimitName(type, period) },
        )}
      />
      <InputWithDefaults {...entry} />
    </StepScreen>
  );
}
