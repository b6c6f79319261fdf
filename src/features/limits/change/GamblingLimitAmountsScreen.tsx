import { LimitTypes } from '#/constants/limits';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { explainLimitType } from '../model/limit-texts';
import { InfoBox } from '../pieces/InfoBox';
import { Introduction } from '../pieces/Introduction';
import { backButton, StepScreen } from '../pieces/StepScreen';
import { LimitInput } from './LimitInput';
import { useLimitEntry } from './use-limit-entry';

export function GamblingLimitAmountsScreen({
  route,
}: ScreenProps<AccountRoutes['GamblingLimitAmountsModal']>) {
  const { type, period } = route.params;
  const { entry, isReady, isLoading, submit } = useLimitEntry(type, period);
  return (
    <StepScreen
      testID="GamblingLimitAmountsScreen-root"
      hasInput
      buttons={[
        { title: translate('labels.continue'), disabled: !isReady, loading: isLoading, onPress: submit },
        backButton(),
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
      <LimitInput {...entry} />
    </StepScreen>
  );
}
