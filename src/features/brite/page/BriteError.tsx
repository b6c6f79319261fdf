import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getErrorTranslationKey } from '#/constants/error-translations';
import { BRITE_RG_CLOSED, RG_COOL_OFF } from '#/constants/errors';
import type { EventTransactionStatus } from '#/constants/tracking';
import type { TranslationKey } from '#/constants/translation-keys';
import { useCountdownTimer } from '#/core/hooks/use-countdown-timer';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { Warning } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { scale } from '#/ui/theme/sizes';
import { getRegistrationRedirectionDelay, PNP_PLAYER_NOT_REGISTERED } from '../rules/constants';

interface Props {
  errorCode?: number | string;
  errorTitle?: TranslationKey;
  /** What has become of the money, where only the login after a payment has failed. */
  deposit?: EventTransactionStatus;
  tryAgainHandler: () => void;
  isTryAgainLoading?: boolean;
}

/** Whoever has paid reads that first, and is not asked to sign up, which would take another payment. */
const PAID_TITLES: Partial<Record<EventTransactionStatus, TranslationKey>> = {
  Successful: 'cashier.depositSuccessful',
  Processing: 'OstrixCashier.receiptTxUnderReviewTitle',
};

const close = () => closeModal('BriteModal');

function openSignUp(): void {
  close();
  RootNavigation.navigate('RegistrationModal');
}

/** Why the bank's flow has ended without success, and what the player can do now. */
export function BriteError({
  errorCode,
  errorTitle,
  deposit,
  tryAgainHandler,
  isTryAgainLoading = false,
}: Props) {
  const isAutoRegisterFlow = useAppSelector(selectIsBriteAutoRegisterFlowEnabled);
  const code = Number(errorCode);
  const paidTitle = deposit && PAID_TITLES[deposit];
  const bottomContent = (
    <Button
      color="secondary"
      title={translate('labels.close')}
      containerStyle={styles.close}
      onPress={close}
    />
  );

  if (code === PNP_PLAYER_NOT_REGISTERED && !paidTitle) {
    const texts = {
      icon: Warning,
      title: translate(errorTitle ?? 'brite.accountNotExistTitle'),
      buttonMessage: translate('labels.signup'),
      buttonAction: openSignUp,
      bottomContent,
    };
    return isAutoRegisterFlow ? (
      <SignUpCountdown {...texts} />
    ) : (
      <ErrorScreen {...texts} description={translate('errors.pnpNotExistingUser')} />
    );
  }

  const reason = getErrorTranslationKey(errorCode ?? '', 'britePNP');
  const asksToSignUp = reason === 'errors.pnpNotExistingUser';
  const texts = {
    icon: Warning,
    title: translate(paidTitle ?? errorTitle ?? 'errors.loginFailedTitle'),
    description: translate(!reason || (paidTitle && asksToSignUp) ? 'errors.loginFailedMessage' : reason),
  };
  // An account that is closed or resting stays so, however often the bank is asked.
  if (code === BRITE_RG_CLOSED || code === RG_COOL_OFF) return <ErrorScreen {...texts} />;
  return (
    <ErrorScreen
      {...texts}
      buttonMessage={translate('generic.tryAgain')}
      buttonAction={tryAgainHandler}
      buttonProps={{ loading: isTryAgainLoading }}
      bottomContent={bottomContent}
    />
  );
}

/** Sign-up opens by itself once the player has had the time to read why. */
function SignUpCountdown(props: Omit<Parameters<typeof ErrorScreen>[0], 'description'>) {
  const [end] = useState(() => Date.now() + getRegistrationRedirectionDelay().seconds * 1000);
  const { duration, isExpired } = useCountdownTimer({ end });
  useEffect(() => {
    if (isExpired) openSignUp();
  }, [isExpired]);
  const timer = String(duration.minutes * 60 + duration.seconds);
  return <ErrorScreen {...props} description={translate('brite.accountNotExist', { timer })} />;
}

const styles = StyleSheet.create({ close: { width: '100%', marginTop: scale(12) } });
