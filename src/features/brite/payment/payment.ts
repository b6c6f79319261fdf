import { signal } from '@preact/signals-core';
import { cashierApi, type PayAndPlay } from '#/api/back-office/cashier';
import { rememberLogin } from '#/api/pipeline/login';
import type { EventTransactionStatus } from '#/constants/tracking';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { runMachine } from '#/core/machines/run-machine';
import { whenClosed } from '#/core/navigation/open-modals';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { getState, getStore } from '#/core/store/store';
import { DEFAULT_TOAST_DURATION, Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import type { LoginAttempt } from '#/features/auth/entry';
import { userInstance } from '#/features/auth/entry';
import { tellOfPendingPayment } from '#/features/cashier/entry';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { offerReceipt } from '../receipts/offer-receipt';
import { briteInitErrorHandler } from '../rules/init-error';
import { getDepositOutcome, hasNotBegunToPay, isSessionOpen, readAnswer } from '../rules/outcomes';
import type { BriteFlow, BriteSession, BriteTransactionDetails } from '../rules/types';
import { briteLogin } from './brite-login';
import { askToLeave, withdrawLeaveQuestion } from './leave-question';
import { forgetOpenPayment, rememberOpenPayment } from './open-payment';
import { PAYMENT, type PaymentEvent, type PaymentState } from './payment-table';
import { greetAfterStart, reportOutcome, reportSilence, showReceipt, tellOfFailure } from './show-outcome';
import { findMoney, followTransaction, getRetryChecks } from './transaction';

const canBeAskedToLeave = (state: PaymentState) => {
  const { back } = PAYMENT.states[state].on;
  return back !== 'never' && back[1] === 'askToLeave';
};

/** What was pressed for. It does not change any more, whatever the player or the app does. */
export interface Order {
  flow: BriteFlow;
  request: PayAndPlay;
}

/** The screen on which a payment was pressed for. */
export interface Place {
  isFocused(): boolean;
  openBank(): void;
}

interface Facts extends Order {
  session?: BriteSession;
  details?: BriteTransactionDetails;
  /** What has become of the money. */
  deposit?: EventTransactionStatus;
  /** Why the back office has not opened the payment. */
  reason?: unknown;
  /** Why the payment or the login was refused. */
  errorCode?: number | string;
  /** Counts the pages, because one that has died does not come back. */
  visit: number;
  /** Follows the way on which the player wants to leave. */
  letGo?: () => void;
}

/** The payment at the bank, or the last one. */
export const paymentSignal = signal<Payment | undefined>(undefined);
export type Payment = ReturnType<typeof runPayment>;

/**
 * One press is one payment: a further one on the same screen finds it being opened, or the bank's page on its way in, which
 * would otherwise wait for a payment that nobody opens.
 */
export function payByBank(order: Order, place: Place): void {
  if (!place.isFocused()) return;
  const last = paymentSignal.peek();
  if (last?.place === place && last.now.peek().state === 'opening') last.send('pressed');
  else paymentSignal.value = runPayment(order, place);
}

/** Requests, timers and navigation of a payment. Where it goes, its table says. */
function runPayment(order: Order, place: Place) {
  const isSameLogin = rememberLogin();
  const isVisitor = order.flow === 'login' || order.flow === 'loginWithDeposit';
  let login: LoginAttempt | undefined;
  let questions = 0;
  let isAnswered = true;
  let withdrawNotice = voidFn;

  /** Only the newest question is answered, and none once all is over. */
  const beginQuestion = () => {
    questions += 1;
    const own = questions;
    return () => own !== questions || now.peek().state === 'over';
  };
  const answer = (event: PaymentEvent, news?: Partial<Facts>) => {
    isAnswered = event !== 'unanswered';
    send(event, news);
  };

  const openPayment = async ({ request }: Order) => {
    const session = await openSession(request);
    if (!isSameLogin() || (now.peek().state === 'opening' && !place.isFocused())) send('left');
    if (isSessionOpen(session)) {
      send('opened', { session });
      if (request.amount && now.peek().state === 'loading') rememberOpenPayment(session?.txnId);
    } else send('notOpened', { reason: session });
  };

  const askBackOffice = async ({ session, flow }: Facts, hasFailed: boolean) => {
    const isOver = beginQuestion();
    const isAutoRegisterFlow = selectIsBriteAutoRegisterFlowEnabled(getState());
    const details = await followTransaction({
      txnId: session?.txnId ?? '',
      furtherAttempts: getRetryChecks(),
      isAutoRegisterFlow,
      hasFailed,
      isOver,
    });
    if (isOver()) return;
    if (!details) {
      if (!isVisitor) reportSilence(session);
      answer('unanswered');
      return;
    }
    const deposit = flow === 'login' ? undefined : getDepositOutcome(details, isAutoRegisterFlow);
    const outcome = readAnswer(flow, details, deposit);
    reportOutcome({ flow, details, deposit, isRefused: outcome === 'refused' });
    // Whoever has left is let in for money that has moved, not for money that may.
    const isOpen = now.peek().state === 'askingOn' && hasNotBegunToPay(details.txnStatus);
    answer(isOpen ? 'unanswered' : outcome, { details, deposit, errorCode: details.errorId });
  };

  const askAboutMoney = async ({ flow, session }: Facts) => {
    const isOver = beginQuestion();
    const outcome = flow === 'login' ? 'unpaid' : await findMoney(session?.txnId, getRetryChecks());
    if (!isOver()) answer(outcome);
  };

  const logIn = ({ details, session }: Facts) =>
    briteLogin({
      transactionId: details?.txnId ?? session?.txnId,
      onBegun: (attempt) => {
        login = attempt;
      },
      onGranted: () => send('in'),
      onError: (errorCode) => send('shutOut', { errorCode }),
      onSuperseded: () => send('superseded'),
    });

  const { now, send } = runMachine(PAYMENT, { ...order, visit: 0 } as Facts, {
    openPayment: (facts) => void openPayment(facts),
    openPage: place.openBank,
    reload: ({ visit }, learn) => learn({ visit: visit + 1 }),
    askToLeave: ({ flow }) => askToLeave(flow !== 'login', () => now.peek().facts.letGo?.()),
    letGo: ({ letGo }) => letGo?.(),
    close: () => closeModal('BriteModal'),
    tellReason: ({ reason }) => briteInitErrorHandler(reason),
    tellError: () =>
      void whenClosed(
        () =>
          Toast.error({ title: translate('errors.pageErrorHeaders'), message: translate('snackbar.error') }),
        'BriteModal',
      ),
    askOutcome: (facts) => void askBackOffice(facts, false),
    askReason: (facts) => void askBackOffice(facts, true),
    askAboutMoney: (facts) => void askAboutMoney(facts),
    letIn: (facts) => void (isVisitor ? logIn(facts) : send('in')),
    letInLater(facts) {
      // Whoever has begun anew meanwhile may be somebody else.
      const isLast = () => isSameLogin() && paymentSignal.peek()?.now === now;
      if (isVisitor) whenClosed(() => void (isLast() ? logIn(facts) : send('superseded')));
      else send('in');
    },
    giveUpLogin: () => {
      if (login && !login.isOver()) userInstance().giveUpLogin();
    },
    showOutcome({ flow, details, deposit }) {
      if (!details) return;
      if (isVisitor) {
        greetAfterStart(details, deposit);
        // The app starts anew with the login; what it shows then has soon been read.
        eventManager.once(AppEventsList.afterAppReady, () => {
          setTimeout(() => send('read'), DEFAULT_TOAST_DURATION);
        });
      } else showReceipt(flow, details, () => send('missed'));
    },
    offerReceipt: ({ details }) => details && offerReceipt({ txnDetails: details }),
    tellOutcome({ details, deposit }) {
      if (!details) return;
      if (isVisitor) greetAfterStart(details, deposit);
      else if (deposit === 'Successful' && isSameLogin()) offerReceipt({ txnDetails: details });
      else return;
      withdrawNotice();
    },
    tellOfMoney() {
      withdrawNotice = tellOfPendingPayment();
    },
    tellFailure() {
      withdrawNotice();
      if (isSameLogin()) tellOfFailure('deposit');
    },
  });
  const stopListening = eventManager.on(AppEventsList.afterLogout, () => send('sessionEnded'));
  now.subscribe(({ state, facts }) => {
    // The question goes with what it was about.
    if (!canBeAskedToLeave(state)) withdrawLeaveQuestion();
    if (state !== 'over') return;
    stopListening();
    // What nobody has told is asked for again after the next start.
    if (isAnswered) forgetOpenPayment(facts.session?.txnId);
  });
  openPayment(order);
  return { now, send, place };
}

async function openSession(request: PayAndPlay): Promise<BriteSession | undefined> {
  const { data, error } = await getStore().dispatch(
    cashierApi.endpoints.initiatePayAndPlay.initiate(request, { track: false }),
  );
  return data ?? (error as BriteSession);
}
