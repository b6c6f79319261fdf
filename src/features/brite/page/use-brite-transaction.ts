import { useEffect, useRef, useState } from 'react';
import { BRITE_IFRAME_STATE } from '#/constants/payments';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectStaticAuthFlow } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { tellOfPendingPayment } from '#/features/cashier/entry';
import type { PageFailure } from '#/platform/web-view/types';
import { closeModal, returnToPayment, useGuardedLeave } from '#/ui/outside-pages/use-guarded-leave';
import { STATE_HANDLERS } from '../flow/state-handlers';
import type { BriteFlow, BriteSession } from '../vocabulary/types';
import { askToLeave, withdrawLeaveQuestion } from './leave-question';
import { findBriteTransaction } from './transaction';

const { STATE_TRANSACTION_APPROVAL_COMPLETED, STATE_FAILED, STATE_COMPLETED } = BRITE_IFRAME_STATE;
const DEFAULT_RETRY_CHECKS = 3;

interface Failure {
  errorCode?: number | string;
  /** What is left to do where the payment itself must not begin anew. */
  finish?: () => void;
}

const close = () => closeModal('BriteModal');

/** Follows a transaction on its page, and hands its outcome on once the back office knows it. */
export function useBriteTransaction(flow: BriteFlow, session: BriteSession) {
  /** Counts the pages, because one that has died does not come back. */
  const [visit, setVisit] = useState(0);
  const [isLoaded, setIsLoaded] = useState(false);
  const [isEnding, setIsEnding] = useState(false);
  /** "page" when the page itself could not be shown. */
  const [failure, setFailure] = useState<Failure | 'page'>();
  const { retryChecks, isBriteAutoRegisterFlowEnabled } = useAppSelector(selectStaticAuthFlow) ?? {};

  const isPayment = flow !== 'login';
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

  const end = async (furtherAttempts: number) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setIsEnding(true);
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
      return STATE_HANDLERS[flow]({ ...session, transactionDetails }, (errorCode, tryAgain) =>
        setFailure({ errorCode, finish: tryAgain && (() => finish(tryAgain)) }),
      );
    });
  };

  const finish = (tryAgain: () => void) => {
    setFailure(undefined);
    tryAgain();
  };

  const onStateChange = (state: number | undefined) => {
    if (state === STATE_TRANSACTION_APPROVAL_COMPLETED || state === STATE_COMPLETED) {
      isMoneyMoving.current = isPayment;
    }
    if (state === STATE_COMPLETED) end(retryChecks || DEFAULT_RETRY_CHECKS);
    if (state === STATE_FAILED) {
      isMoneyMoving.current = false;
      end(0);
    }
  };

  const onFailure = (problem: PageFailure) => {
    if (problem.statusCode) {
      getLogger().error(new AppError('[Brite] Webview http error', 'BriteWebviewError', problem));
      const texts = { title: translate('errors.pageErrorHeaders'), message: translate('snackbar.error') };
      leave(close, () => Toast.error(texts));
      return;
    }
    getLogger().error(new AppError('[Brite] Unexpected webview error', 'BriteWebviewError', problem));
    if (isLoaded) {
      // The transaction goes on where it was: the new page finds it again by its signature.
      setIsLoaded(false);
      setVisit(visit + 1);
    } else leave(() => setFailure('page'));
  };

  return {
    failure,
    visit,
    isPageOpen: isOpen,
    isWaiting: !isOpen || !isLoaded || isEnding,
    pageEvents: {
      onLoad: () => setIsLoaded(true),
      onStateChange,
      onClose: () => leave(close),
      onFailure,
    },
    /** For the next transaction, with a new page. */
    reopen() {
      hasEnded.current = false;
      setIsEnding(false);
      setIsLoaded(false);
      setFailure(undefined);
      reopen();
    },
  };
}
