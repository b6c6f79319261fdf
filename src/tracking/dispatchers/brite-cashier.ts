import type { EventBriteFlowStartMode, EventTransactionStatus } from '#/constants/tracking';
import { trackingEventsManager } from '../events-manager';
import { dispatchInteraction } from './interactions';
import { dispatchTrackingUiModal } from './modals';

/** Paying by bank, where the payment also is the login. */
interface BriteTransaction {
  amount?: number | string;
  txnId?: number | string;
  currency?: string;
  bonusCode?: string;
}

export function dispatchTrackingBriteDeposit({
  txDetails,
  txStatus = 'Unknown',
  isFtd = false,
  isInitTransaction: initTransaction,
}: {
  txDetails?: BriteTransaction;
  txStatus?: EventTransactionStatus;
  isFtd?: boolean;
  isInitTransaction: boolean;
}): void {
  const { amount = -1, currency = '', txnId = -1, bonusCode = '' } = txDetails ?? {};
  trackingEventsManager.dispatchTransaction('DepositCompleted', {
    txType: 'Deposit',
    cashier: 'BriteCashier',
    amount: String(amount),
    currency,
    isFtd,
    txId: String(txnId),
    txStatus,
    bonusCode,
    meta: txStatus === 'Unknown' ? { origStatus: 'txDetail_missing', initTransaction } : { initTransaction },
  });
}

interface Withdrawal {
  amount: number | string;
  currency: string;
  txId: number | string;
  txStatus: EventTransactionStatus;
}

const dispatchWithdrawal = (
  label: 'WithdrawalRequestCompleted' | 'WithdrawalCancelled',
  { amount, currency, txId, txStatus }: Withdrawal,
) =>
  trackingEventsManager.dispatchTransaction(label, {
    txType: 'Withdrawal',
    cashier: 'BriteCashier',
    amount: String(amount),
    currency,
    isFtd: false,
    txId,
    txStatus,
  });

export const dispatchTrackingBriteWithdrawal = (withdrawal: Withdrawal) =>
  dispatchWithdrawal('WithdrawalRequestCompleted', withdrawal);

export const dispatchTrackingBriteCancelWithdrawal = (withdrawal: Withdrawal) =>
  dispatchWithdrawal('WithdrawalCancelled', { ...withdrawal, txId: String(withdrawal.txId) });

export const dispatchTrackingInteractionBriteAuthStepPassed = (step: string) =>
  dispatchInteraction('BriteAuthStep', { interactionData: { step }, data: {} });

export const dispatchTrackingInteractionBriteStart = (start: {
  mode: EventBriteFlowStartMode;
  amount: number | string;
}) => dispatchInteraction('BriteAmountSelector', { meta: { mode: start.mode, amount: start.amount } });

export const dispatchTrackingBriteCashierOpen = ({ eventOrigin }: { eventOrigin?: string } = {}) =>
  dispatchTrackingUiModal('BriteCashier', 'Open', { eventOrigin });

export const dispatchTrackingBriteCashierClose = ({ eventOrigin }: { eventOrigin?: string } = {}) =>
  dispatchTrackingUiModal('BriteCashier', 'Close', { eventOrigin });
