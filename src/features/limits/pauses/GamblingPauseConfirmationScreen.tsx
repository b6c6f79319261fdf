import { useState } from 'react';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { DetailCard } from '#/ui/layout/DetailRows';
import { Introduction } from '../layout/Introduction';
import { StepScreen, useBackButton } from '../layout/StepScreen';
import { explainPauseType, getPeriodText } from './pause-texts';
import { takePause } from './take-pause';

export function GamblingPauseConfirmationScreen({
  route,
}: ScreenProps<AccountRoutes['GamblingPauseConfirmationModal']>) {
  const { type, period } = route.params;
  const [value = '', unit = ''] = period.split('_');
  const [state, setState] = useState<'open' | 'sending' | 'taken'>('open');
  const confirm = async () => {
    setState('sending');
    setState((await takePause(type, Number(value), unit)) ? 'taken' : 'open');
  };
  const backButton = useBackButton();
  return (
    <StepScreen
      testID="GamblingPauseConfirmationScreen-root"
      buttons={[
        {
          title: translate('labels.confirm'),
          loading: state === 'sending',
          // A pause is taken once.
          disabled: state === 'taken',
          onPress: confirm,
        },
        backButton,
      ]}
    >
      <Introduction
        html={translate(
          type === 'timeout'
            ? 'rgConfirmationStep.introductionTimeout'
            : 'rgConfirmationStep.introductionSelfexclusion',
        )}
      />
      <DetailCard
        details={[
          { label: translate('rgLabel.type'), value: explainPauseType(type).title },
          { label: translate('rgLabel.period'), value: getPeriodText(Number(value), unit) },
        ]}
      />
    </StepScreen>
  );
}
