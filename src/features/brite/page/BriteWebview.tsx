import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { BRITE_IFRAME_STATE, BriteTransactionStatus } from '#/constants/payments';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectStaticAuthFlow } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { tellOfPendingPayment } from '#/features/cashier/entry';
import type { PageFailure } from '#/platform/web-view/types';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { closeModal, returnToPayment, useGuardedLeave } from '#/ui/outside-pages/use-guarded-leave';
import { AppColors } from '#/ui/theme/colors';
import { useBritePayAndPlayInit } from '../flow/use-brite-pay-and-play-init';
import { briteInitErrorHandler } from '../vocabulary/init-error';
import type { BriteModalParams } from '../vocabulary/types';
import { BriteError } from './BriteError';
import { BritePage } from './BritePage';
import { askToLeave, withdrawLeaveQuestion } from './leave-question';
import { findBriteTransaction } from './transaction';

const { STATE_TRANSACTION_APPROVAL_COMPLETED, STATE_FAILED, STATE_COMPLETED } = BRITE_IFRAME_STATE;
const DEFAULT_RETRY_CHECKS = 3;

interface Failure {
  errorCode?: number | string;
  /** What is left to do where the payment itself must not begin anew. */
  tryAgain?: () => void;
}

const close = () => closeModal('BriteModal');

/** A payment or a login by bank: the page on which it happens, and what follows from its outcome. */
export function BriteWebview({
  retryParams,
  onStateChange,
  sessionType = 'deposit',
  ...route
}: BriteModalParams) {
  const [session, setSession] = useState(route.session);
  /** Counts the pages, because one that has died does not come back. */
  const [visit, setVisit] = useState(0);
  const [isLoaded, setIsLoaded] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [failure, setFailure] = useState<Failure | 'page'>();
  const { initiatePnp, isLoading: isInitiating } = useBritePayAndPlayInit();
  const { retryChecks, isBriteAutoRegisterFlowEnabled } = useAppSelector(selectStaticAuthFlow) ?? {};

  const isPayment = sessionType === 'deposit';
  /** The player has agreed to pay, and nobody has heard yet what came of it. */
  const isMoneyMoving = useRef(false);
  const hasEnded = useRef(false);
  const isGone = useRef(false);
  useEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );

  const { isOpen, leave, reopen } = useGuardedLeave({
    confirm: (follow) => (isLoaded ? askToLeave(isPayment, follow) : follow()),
    onLeft() {
      if (isMoneyMoving.current) tellOfPendingPayment();
    },
  });

  /** The page has said that the transaction is over; what came of it is for the back office to say. */
  const end = async (furtherAttempts: number) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setIsAsking(true);
    const transactionDetails = await findBriteTransaction({
      txnId: session.txnId ?? '',
      furtherAttempts,
      isAutoRegisterFlow: isBriteAutoRegisterFlowEnabled,
      isOver: () => isGone.current,
    });
    if (isGone.current) return;
    withdrawLeaveQuestion();
    if (!transactionDetails) {
      leave(close, () => {
        if (!isMoneyMoving.current) Toast.error({ message: translate('snackbar.error') });
      });
      return;
    }
    isMoneyMoving.current = false;
    leave(() => {
      // The bank's own page may still lie above this one.
      returnToPayment();
      return onStateChange({ ...session, transactionDetails }, (errorCode, tryAgain) =>
        setFailure({ errorCode, tryAgain }),
      );
    });
  };

  const onPageState = (state: number | undefined) => {
    if (isPayment && state === STATE_TRANSACTION_APPROVAL_COMPLETED) isMoneyMoving.current = true;
    if (state === STATE_FAILED) {
      isMoneyMoving.current = false;
      end(0);
    }
    if (state === STATE_COMPLETED) {
      isMoneyMoving.current = isPayment;
      end(retryChecks || DEFAULT_RETRY_CHECKS);
    }
  };

  const onPageFailure = (problem: PageFailure) => {
    if (problem.statusCode) {
      getLogger().error(new AppError('[Brite] Webview http error', 'BriteWebviewError', problem));
      const texts = { title: translate('errors.pageErrorHeaders'), message: translate('snackbar.error') };
      leave(close, () => Toast.error(texts));
      return;
    }
    getLogger().error(new AppError('[Brite] Unexpected webview error', 'BriteWebviewError', problem));
    if (isLoaded) {
      // The transaction goes on where it was: the page finds it again by its signature.
      setIsLoaded(false);
      setVisit(visit + 1);
    } else leave(() => setFailure('page'));
  };

  const beginAnew = async () => {
    const { amount, bonusCode } = retryParams ?? {};
    const next = await initiatePnp(amount, bonusCode).catch((refusal) => refusal);
    if (next?.status !== BriteTransactionStatus.SUCCESS || !next.signature) {
      briteInitErrorHandler(next);
      return;
    }
    hasEnded.current = false;
    setSession(next);
    setIsAsking(false);
    setIsLoaded(false);
    setFailure(undefined);
    reopen();
  };

  if (failure === 'page') return <ErrorScreen />;
  if (failure) {
    const { errorCode, tryAgain } = failure;
    const finish = () => {
      setFailure(undefined);
      tryAgain?.();
    };
    return (
      <BriteError
        errorCode={errorCode}
        errorTitle={isPayment && !tryAgain ? 'errors.unableToComplete' : undefined}
        tryAgainHandler={tryAgain ? finish : beginAnew}
        isTryAgainLoading={isInitiating}
      />
    );
  }
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      {isOpen && (
        <BritePage
          key={visit}
          signature={session.signature}
          onLoad={() => setIsLoaded(true)}
          onStateChange={onPageState}
          onClose={() => leave(close)}
          onFailure={onPageFailure}
        />
      )}
      {(!isOpen || !isLoaded || isAsking) && <Loader absolute style={styles.cover} />}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cover: { backgroundColor: AppColors.background },
});
