import { rememberLogin } from '#/api/pipeline/login';
import { selectUserProfile } from '#/core/player/selectors';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { offerReceipt } from '../receipts/offer-receipt';
import { hasAgreedToPay } from '../rules/outcomes';
import { forgetOpenPayment, getOpenPayment } from './open-payment';
import { paymentSignal } from './payment';
import { followTransaction, getRetryChecks } from './transaction';

/** Tells the player what came of a payment that the end of the app has cut off. */
export async function tellOfCutOffPayment(txnId: string): Promise<void> {
  const running = paymentSignal.peek()?.now.peek();
  if (running && running.state !== 'over') return;

  const isSameLogin = rememberLogin();
  const isOver = () => !isSameLogin() || getOpenPayment() !== txnId;
  const details = await followTransaction({
    txnId,
    furtherAttempts: getRetryChecks(),
    isAutoRegisterFlow: selectIsBriteAutoRegisterFlowEnabled(getState()),
    isOver,
  });
  if (!details || isOver()) return;

  const isOwn = details.externalEcrId === selectUserProfile(getState())?.ecrExternalID;
  // Somebody else's is kept until they log in.
  if (details.externalEcrId && !isOwn) return;
  forgetOpenPayment(txnId);
  if (isOwn && hasAgreedToPay(details.txnStatus)) offerReceipt({ txnDetails: details });
}
