import { LimitTypes } from '#/constants/limits';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { InfoBox } from '../layout/InfoBox';
import { Introduction } from '../layout/Introduction';
import { StepScreen, useBackButton } from '../layout/StepScreen';
import { explainLimitType } from '../model/limit-texts';
import { InputWithDefaults } from './InputWithDefaults';
import { useLimitEntry } from './use-limit-entry';

export function GamblingLimitAmountsScreen({
  route,
}: ScreenProps<AccountRoutes['GamblingLimitAmountsModal']>) {
  const { type, period } = route.params;
  const { entry, isReady, isLoading, submit } = useLimitEntry(type, period);
  const backButton = useBackButton();
  return (
    <StepScreen
      testID="GamblingLimitAmountsScreen-root"
      hasInput
      buttons={[
        { title: translate('labels.continue'), disabled: !isReady, loading: isLoading, onPress: submit },
        backButton,
      ]}
    >
      <InfoBox {...explainLimitType(type)} />
      <Introduction
        html={translate(
          type === LimitTypes.GAMEPLAY
            ? 'limitAmountSelect.gameplayIntroduction'
            : 'limitAmountSelect.introduction',
        )}
      />
      <InputWithDefaults {...entry} />
    </StepScreen>
  );
}
