import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { LimitTypes } from '#/constants/limits';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { formatWholeAmount } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { DetailCard } from '#/ui/layout/DetailRows';
import { Introduction } from '../layout/Introduction';
import { StepScreen, useBackButton } from '../layout/StepScreen';
import { getGameplayEntryText } from '../model/limit-amounts';
import { generateLimitDetails } from '../model/limit-texts';
import { isZeroEntry } from './InputWithDefaults';
import { useSetLimitHandler } from './use-set-limit-handler';
import { ZeroLimitNotice } from './ZeroLimitNotice';

/** The last look at a limit that will hold at once. */
export function GamblingLimitConfirmationScreen({
  route,
}: ScreenProps<AccountRoutes['GamblingLimitConfirmationModal']>) {
  const { type, period, amount } = route.params;
  const symbol = useUserCurrencySymbol();
  const { setLimitHandler, isLoading } = useSetLimitHandler(type, period, amount);
  const allowZero = useResponsibleGamblingConfig().settings?.[type]?.isZeroAllowed;
  const isZero = isZeroEntry(amount);
  const backButton = useBackButton();
  return (
    <StepScreen
      testID="GamblingLimitConfirmationScreen-root"
      buttons={[
        { title: translate('labels.confirm'), loading: isLoading, onPress: setLimitHandler },
        backButton,
      ]}
    >
      <Introduction
        html={translate(
          isZero ? 'rgConfirmationStep.zeroDepositLimitConfirmation' : 'rgConfirmationStep.introduction',
        )}
      />
      {isZero && allowZero && <ZeroLimitNotice />}
      <DetailCard
        details={generateLimitDetails({
          amount:
            type === LimitTypes.GAMEPLAY
              ? getGameplayEntryText(period, Number(amount))
              : formatWholeAmount(amount, symbol),
          period,
          type,
        })}
      />
    </StepScreen>
  );
}
