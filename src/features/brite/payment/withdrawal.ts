import { signal } from '@preact/signals-core';
import { type Cashout, type CashoutAnswer, cashierApi } from '#/api/back-office/cashier';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import type { WithdrawalFee } from '#/constants/payments';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { runMachine } from '#/core/machines/run-machine';
import { whenClosed } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { type ApiErrorResult, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { tellOfPendingPayment } from '#/features/cashier/entry';
import { dispatchTrackingBriteWithdrawal } from '#/tracking/dispatchers/brite-cashier';
import { offerReceipt } from '../receipts/offer-receipt';
import { getReceiptOutcome } from '../receipts/outcome';
import { forgetOpenWithdrawal, rememberOpenWithdrawal } from './open-payment';
import { WITHDRAWAL } from './payment-table';
import { tellOfFailure } from './show-outcome';

interface Facts {
  /** Nothing when the player or the currency is not known. */
  cashout?: Cashout;
  withdrawalFee?: WithdrawalFee;
  txnDetails?: CashoutAnswer | ApiErrorResult;
}

/** The withdrawal under way, or the last one: there is one at a time, also for a player who leaves and comes back. */
export const withdrawalSignal = signal<ReturnType<typeof runWithdrawal> | undefined>(undefined);

export const isWithdrawing = (state: string | undefined) => state === 'asked' || state === 'away';

/** Pays out to the player's bank account; the money is asked for once. */
export function withdraw(cashout: Cashout | undefined, withdrawalFee: WithdrawalFee | undefined): void {
  const last = withdrawalSignal.peek();
  if (last && isWithdrawing(last.now.peek().state)) last.send('pressed');
  else withdrawalSignal.value = runWithdrawal({ cashout, withdrawalFee });
}

const EVENTS = { success: 'taken', failure: 'refused', pending: 'unanswered' } as const;

const getReceipt = ({ txnDetails, withdrawalFee }: Facts) =>
  ({ screen: 'BriteReceiptModal', params: { isDeposit: false, txnDetails, withdrawalFee } }) as const;

function runWithdrawal(facts: Facts) {
  const { now, send } = runMachine(WITHDRAWAL, facts, {
    showReceipt(known) {
      const receipt = getReceipt(known);
      RootNavigation.replace(receipt);
      whenClosed(() => send('missed'), receipt.screen);
    },
    offerReceipt: (known) => offerReceipt(getReceipt(known).params),
    tellOfMoney: tellOfPendingPayment,
    tellFailure: () => tellOfFailure('withdrawal'),
  });
  const stopListening = eventManager.on(AppEventsList.afterLogout, () => send('sessionEnded'));
  if (facts.cashout) rememberOpenWithdrawal(facts.cashout.ecrExternalId);
  now.subscribe(({ state }) => {
    if (!isWithdrawing(state) && state !== 'receipt') forgetOpenWithdrawal();
    if (state === 'over') stopListening();
  });
  askForMoney(facts.cashout).then((txnDetails) => {
    send(EVENTS[getReceiptOutcome({ isDeposit: false, txnDetails })], { txnDetails });
  });
  return { now, send };
}

const LOST_ANSWER: ApiErrorResult = { status: 0, data: 'Canceled' };

async function askForMoney(cashout: Cashout | undefined): Promise<Facts['txnDetails']> {
  if (!cashout) return undefined;
  const { dispatch } = getStore();
  let isSent = false;
  const onSend = () => {
    isSent = true;
  };
  const { data, error } = await dispatch(
    cashierApi.endpoints.initiateCashout.initiate({ ...cashout, onSend }, { track: false }),
  );
  // The answer may have got lost on its way: the list tells whether the withdrawal was taken on.
  dispatch(ostrixlayerApi.util.invalidateTags(['PENDING_WITHDRAWALS']));
  if (data) reportWithdrawal(data);
  // A logout empties the cache, which gives up waiting: the back office may have a request that was sent all the same.
  if (error && 'name' in error && error.name === 'AbortError') return isSent ? LOST_ANSWER : { status: 0 };
  return data ?? (error as ApiErrorResult);
}

/** Of a lost answer it is known that the money goes out, but not under which id. */
const reportWithdrawal = ({ amountInEcrCurrency = 0, ecrCurrency = '', txnId = -1, status }: CashoutAnswer) =>
  dispatchTrackingBriteWithdrawal({
    amount: amountInEcrCurrency,
    currency: ecrCurrency,
    txId: String(txnId),
    txStatus: status === PS_RESPONSE_STATUS.SUCCESS ? 'Successful' : 'Failed',
  });
