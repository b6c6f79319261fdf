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
import type { BriteFlow, BriteSession, UnfinishedLogin } from '../rules/types';
import { askToLeave, withdrawLeaveQuestion } from './leave-question';
import { getBriteTransactionInfoWithRefetch, isMoneyOnItsWay } from './transaction';

const { STATE_TRANSACTION_APPROVAL_COMPLETED, STATE_CANCELLED, STATE_FAILED, STATE_COMPLETED } =
  BRITE_IFRAME_STATE;
const DEFAULT_RETRY_CHECKS = 3;

interface Failure {
  errorCode?: number | string;
  deposit?: UnfinishedLogin['deposit'];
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
  /** "moving" once the player has agreed to pay, and "settled" when it is known what came of it. */
  const money = useRef<'unknown' | 'moving' | 'settled'>(isPayment ? 'unknown' : 'settled');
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
    async onLeft() {
      const state = money.current;
      // The page may not have come to tell what the player has just agreed to.
      if (state === 'moving' || (state === 'unknown' && (await isMoneyOnItsWay(session.txnId))))
        tellOfPendingPayment();
    },
  });

  const end = async (furtherAttempts: number) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setIsEnding(true);
    const transactionDetails = await getBriteTransactionInfoWithRefetch({
      txnId: session.txnId ?? '',
      furtherAttempts,
      isAutoRegisterFlow: isBriteAutoRegisterFlowEnabled,
      isOver: () => isGone.current,
    });
    if (isGone.current) return;
    withdrawLeaveQuestion();
    if (!transactionDetails) {
      leave(close, () => {
        if (money.current !== 'moving') Toast.error({ message: translate('snackbar.error') });
      });
      return;
    }
    money.current = 'settled';
    leave(() => {
      // The bank's own page may still lie above this one.
      returnToPayment();
      return STATE_HANDLERS[flow]({ ...session, transactionDetails }, (errorCode, unfinished) =>
        setFailure({
          errorCode,
          ...(unfinished && { deposit: unfinished.deposit, finish: () => finish(unfinished) }),
        }),
      );
    });
  };

  const finish = ({ logIn }: UnfinishedLogin) => {
    setFailure(undefined);
    logIn();
  };

  const onStateChange = (state: number | undefined) => {
    if (state === STATE_TRANSACTION_APPROVAL_COMPLETED || state === STATE_COMPLETED) {
      if (isPayment) money.current = 'moving';
    }
    if (state === STATE_CANCELLED || state === STATE_FAILED) money.current = 'settled';
    if (state === STATE_COMPLETED) end(retryChecks || DEFAULT_RETRY_CHECKS);
    if (state === STATE_FAILED) end(0);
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
      money.current = isPayment ? 'unknown' : 'settled';
      setIsEnding(false);
      setIsLoaded(false);
      setFailure(undefined);
      reopen();
    },
  };
}
