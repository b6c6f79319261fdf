import { StackActions } from '@react-navigation/native';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import type { CashierMode } from '#/constants/payments';
import type { EventTransactionStatus } from '#/constants/tracking';
import { addInitialRedirect } from '#/core/app-slice/slice';
import { whenClosed } from '#/core/navigation/open-modals';
import { navigationRef } from '#/core/navigation/root-navigation';
import { validatePayAndPlayUserEmail } from '#/core/remote-config/brite-auth-flow';
import { getStore } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { showUntilRead, tellOfPendingPayment } from '#/features/cashier/entry';
import {
  dispatchTrackingBriteDeposit,
  dispatchTrackingInteractionBriteStart,
} from '#/tracking/dispatchers/brite-cashier';
import { dispatchTrackingBriteTransactionError } from '#/tracking/dispatchers/errors';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { getReceiptTitle } from '../receipts/outcome';
import type { BriteFlow, BriteSession, BriteTransactionDetails } from '../rules/types';
import { rememberAuthDeposit } from './auth-deposit';

const isNewcomer = ({ attributes }: BriteTransactionDetails) =>
  attributes.registrationStatus === PS_RESPONSE_STATUS.SUCCESS;

interface Outcome {
  flow: BriteFlow;
  details: BriteTransactionDetails;
  deposit: EventTransactionStatus | undefined;
  isRefused: boolean;
}

/** For analytics, once for each transaction. */
export function reportOutcome({ flow, details, deposit, isRefused }: Outcome): void {
  if (flow === 'login') {
    if (!isRefused) dispatchTrackingInteractionBriteStart({ mode: 'AuthenticateWithoutDeposit', amount: 0 });
    return;
  }
  if (isRefused) {
    dispatchTrackingBriteTransactionError({ errorCode: String(details.errorId ?? '') });
    return;
  }
  const isInitTransaction = flow === 'loginWithDeposit';
  dispatchTrackingBriteDeposit({
    txDetails: details,
    txStatus: deposit,
    isFtd: isInitTransaction && isNewcomer(details),
    isInitTransaction,
  });
  if (isInitTransaction) {
    dispatchTrackingInteractionBriteStart({ mode: 'AuthenticateWithDeposit', amount: details.amount ?? 0 });
  }
}

/** A payment has ended, and the back office does not tell how. */
export const reportSilence = (session: BriteSession | undefined) =>
  dispatchTrackingBriteTransactionError({ errorCode: String(session?.errorCode ?? '') });

/** Where there is no receipt to show or to lead to. */
export const tellOfFailure = (mode: CashierMode) =>
  showUntilRead({ title: translate(getReceiptTitle(mode, 'failure')) });

/** What the player reads first after the login, once the app is ready again. */
export function greetAfterStart(
  details: BriteTransactionDetails,
  deposit: EventTransactionStatus | undefined,
): void {
  const { txnStatus, amount, emailId } = details;
  if (deposit) rememberAuthDeposit({ amount: amount ?? 0, outcome: deposit });
  // Whoever still owes an e-mail address is asked for the missing details instead.
  if (deposit && (isNewcomer(details) || !validatePayAndPlayUserEmail(emailId))) {
    // That page does not come to somebody who is on the way to a game, so it cannot be the only one to tell.
    if (deposit === 'Processing') tellOfPendingPayment();
    else if (deposit !== 'Successful') tellOfFailure('deposit');
    return;
  }
  const params = { txnStatus, transactionAmount: deposit ? amount : 0 };
  getStore().dispatch(addInitialRedirect({ screen: 'BritePostLoginProtectedModal', params }));
}

/** Takes the place of the bank's page, also beneath something that lies over it. */
export function showReceipt(
  flow: BriteFlow,
  txnDetails: BriteTransactionDetails,
  onClosed: () => void,
): void {
  closeModal('BriteExternalProviderModal');
  const { key: target, routes = [] } = navigationRef.getRootState() ?? {};
  const source = routes.findLast(({ name }) => name === 'BriteModal')?.key;
  const receipt = flow === 'quickDeposit' ? 'QuickDepositReceiptModal' : 'BriteReceiptModal';
  if (source) navigationRef.dispatch({ ...StackActions.replace(receipt, { txnDetails }), source, target });
  // The bank's page may be gone only later: it is guarded against leaving.
  whenClosed(() => void whenClosed(onClosed, receipt), 'BriteModal');
}
