import { rememberLogin } from '#/api/pipeline/login';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { DEFAULT_TOAST_DURATION } from '#/core/toast';
import { sleep } from '#/core/utils/timing';
import { tellOfPendingPayment } from '#/features/cashier/entry';
import { offerReceipt } from '../receipts/offer-receipt';
import { hasAgreedToPay } from '../rules/outcomes';
import type { BriteTransactionDetails } from '../rules/types';
import { forgetOpenPayment, forgetOpenWithdrawal, getOpenPayments, getOpenWithdrawal } from './open-payment';
import { paymentSignal } from './payment';
import type { PaymentState } from './payment-table';
import { followTransaction, getRetryChecks } from './transaction';
import { withdrawalSignal } from './withdrawal';

/** The player is being told of the payment under way. */
const isTelling = (state: PaymentState) => state === 'receipt' || state === 'failure';

/** Tells the player what came of a payment that the end of the app has cut off, or of which nobody knew. */
export async function tellOfCutOffPayments(): Promise<void> {
  const last = paymentSignal.peek()?.now.peek();
  const running = last?.state === 'over' ? undefined : last;
  if (running && !isTelling(running.state)) return;
  const cutOff = getOpenPayments().filter((txnId) => txnId !== String(running?.facts.session?.txnId));
  const isSameLogin = rememberLogin();
  if (tellOfCutOffWithdrawal()) await sleep(DEFAULT_TOAST_DURATION);
  if (!isSameLogin()) return;

  // A second notice would cover the first; it comes after the next start.
  let isTold = false;
  const isOver = (txnId: string) => isTold || !isSameLogin() || !getOpenPayments().includes(txnId);
  const tellOf = async (txnId: string) => {
    const details = await followTransaction({
      txnId,
      furtherAttempts: getRetryChecks(),
      isAutoRegisterFlow: selectIsBriteAutoRegisterFlowEnabled(getState()),
      isOver: () => isOver(txnId),
    });
    if (details && !isOver(txnId)) isTold = tell(txnId, details);
  };
  await Promise.all(cutOff.map(tellOf));
}

/** Its id would have come with the answer, so nobody can be asked what became of it. */
function tellOfCutOffWithdrawal(): boolean {
  const isCutOff = !withdrawalSignal.peek();
  const player = getOpenWithdrawal();
  if (!isCutOff || !player || player !== selectUserProfile(getState())?.ecrExternalID) return false;
  forgetOpenWithdrawal();
  tellOfPendingPayment();
  return true;
}

/** Returns whether there was something to tell. */
function tell(txnId: string, details: BriteTransactionDetails): boolean {
  const hasPaid = hasAgreedToPay(details.txnStatus);
  // What somebody else has paid is kept until they log in.
  if (hasPaid && details.externalEcrId !== selectUserProfile(getState())?.ecrExternalID) {
    if (selectIsLoggedIn(getState())) return false;
    // It may well be this visitor, who would pay again.
    tellOfPendingPayment();
    return true;
  }
  forgetOpenPayment(txnId);
  if (hasPaid) offerReceipt({ txnDetails: details });
  return hasPaid;
}
