import { getLogger } from '#/core/logger/logger';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { refreshPlayerMoney } from '#/core/requests/player-money';
import { service } from '#/core/services';
import { getStore } from '#/core/store/store';

/** A transaction as the operator's cashier page reports it; other members pass through. */
export interface CashierTransaction {
  successful?: boolean;
  isFTD?: boolean;
  currency?: string;
  amount?: number | string;
  status?: string;
  txId?: string;
  bonusCode?: string;
}

export interface CashierTransactionCompletedPayload {
  method?: string;
  payload?: CashierTransaction;
  isQuickDeposit?: boolean;
}

export function onAfterCashierTransactionCompleted(event?: CashierTransactionCompletedPayload): void {
  if (!event) return;
  const { method, payload: txDetails, isQuickDeposit } = event;

  if (method === 'deposit') {
    if (txDetails?.successful && txDetails.isFTD && txDetails.currency && txDetails.amount) {
      service('attribution')?.first_time_deposit({
        af_currency: txDetails.currency,
        af_revenue: Number(txDetails.amount),
      });
    }
    service('tracking')?.dispatchTrackingOstrixCashierDeposit({ txDetails, isQuickDeposit });
    getStore().dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['USER_DEPOSITS']));
  }
  if (method === 'withdrawal') service('tracking')?.dispatchTrackingOstrixCashierWithdrawal({ txDetails });

  refreshPlayerMoney();

  getLogger().debug('[Cashier] transaction completed', { payload: txDetails, method });
}
