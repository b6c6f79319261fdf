/*
 * Decides what happens when the bank reports back, with one handler for each flow in
 * STATE_HANDLERS. The two login flows first sort out results that cannot lead to a login and then
 * hand the transaction to briteLogin, which calls back with onGranted or onError. The two deposit
 * flows belong to a player who is already logged in, so they only track the result and swap the
 * bank modal for a receipt.
 */
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { addInitialRedirect } from '#/core/app-slice/slice';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { validatePayAndPlayUserEmail } from '#/core/remote-config/brite-auth-flow';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { getState, getStore } from '#/core/store/store';
import {
  dispatchTrackingBriteDeposit,
  dispatchTrackingInteractionBriteStart,
} from '#/tracking/dispatchers/brite-cashier';
import { dispatchTrackingBriteTransactionError } from '#/tracking/dispatchers/errors';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { PNP_PLAYER_NOT_REGISTERED } from '../rules/constants';
import { getDepositOutcome, getTransactionFailure } from '../rules/outcomes';
import type { BriteFlow, BriteStateHandler, BriteTransactionDetails } from '../rules/types';
import { rememberAuthDeposit } from './auth-deposit-amount';
import { briteLogin } from './brite-login';

/** What the player reads first after the login, once the app is ready again. */
const welcomeBack = ({ txnStatus, amount = 0 }: BriteTransactionDetails) =>
  getStore().dispatch(
    addInitialRedirect({
      screen: 'BritePostLoginProtectedModal',
      params: { txnStatus, transactionAmount: amount },
    }),
  );

/**
 * Read from the store at the time of the call, so a change of the remote setting counts without a
 * reload.
 */
const findOutcome = (deposit: BriteTransactionDetails) =>
  getDepositOutcome(deposit, selectIsBriteAutoRegisterFlowEnabled(getState()));

const logInWithoutDeposit: BriteStateHandler = ({ transactionDetails }, onError) => {
  // Converted first, so the code is recognised as a number or as text: '40002' and 40002 both end
  // here, before any tracking or login request.
  if (Number(transactionDetails.errorId) === PNP_PLAYER_NOT_REGISTERED) {
    onError(PNP_PLAYER_NOT_REGISTERED);
    return;
  }
  dispatchTrackingInteractionBriteStart({ mode: 'AuthenticateWithoutDeposit', amount: 0 });
  return briteLogin({
    transactionId: transactionDetails.txnId,
    // Queued only once the login is granted, so a refused one leaves no redirect behind.
    onGranted: () => welcomeBack(transactionDetails),
    onError,
  });
};

const logInWithDeposit: BriteStateHandler = ({ transactionDetails }, onError) => {
  const { txnId, txnStatus, errorId, amount = 0, emailId, attributes } = transactionDetails;
  // A failed payment ends here, and onError gets no second argument, since there is no paid
  // deposit to carry on from.
  if (getTransactionFailure({ transactionStatus: txnStatus, isLogin: true })) {
    dispatchTrackingBriteTransactionError({ errorCode: String(errorId ?? '') });
    onError(errorId);
    return;
  }
  const deposit = findOutcome(transactionDetails);
  // True when the same transaction also registered the player.
  const isFtd = attributes.registrationStatus === PS_RESPONSE_STATUS.SUCCESS;
  dispatchTrackingBriteDeposit({
    txDetails: transactionDetails,
    txStatus: deposit,
    isFtd,
    isInitTransaction: true,
  });
  dispatchTrackingInteractionBriteStart({ mode: 'AuthenticateWithDeposit', amount });

  // The money is in: whatever goes wrong from here on, it must not be asked for again.
  const logIn = (): Promise<void> =>
    briteLogin({
      transactionId: txnId,
      onGranted() {
        // An amount of 150 is remembered as 150 when successful, but as 0 while processing, so it
        // is not presented as received.
        rememberAuthDeposit(deposit === 'Successful' ? amount : 0);
        // A new player is asked for the missing details instead.
        if (!isFtd && validatePayAndPlayUserEmail(emailId)) welcomeBack(transactionDetails);
      },
      // Passes on logIn itself, so a retry repeats neither the payment nor the tracking above, and
      // can be retried again if it fails too.
      onError: (errorCode) => onError(errorCode, { logIn, deposit }),
    });
  return logIn();
};

const showReceipt =
  (isQuickDeposit: boolean): BriteStateHandler =>
  ({ transactionDetails }) => {
    dispatchTrackingBriteDeposit({
      txDetails: transactionDetails,
      txStatus: findOutcome(transactionDetails),
      isInitTransaction: false,
    });
    // Closed before the receipt opens, so that going back from the receipt does not lead to the
    // finished bank page.
    closeModal('BriteModal');
    const params = { txnDetails: transactionDetails };
    if (isQuickDeposit) RootNavigation.navigate('QuickDepositReceiptModal', params);
    else RootNavigation.navigate('BriteReceiptModal', params);
  };

export const STATE_HANDLERS: Readonly<Record<BriteFlow, BriteStateHandler>> = {
  login: logInWithoutDeposit,
  loginWithDeposit: logInWithDeposit,
  deposit: showReceipt(false),
  quickDeposit: showReceipt(true),
};
