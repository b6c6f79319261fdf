import { CASHIER_MECHANICS } from '#/constants/payments';
import { lookup } from '#/constants/table';
import type { EventTransactionStatus } from '#/constants/tracking';
import type { CashierTransaction } from '#/core/events/handlers/cashier-transaction';
import { trackingEventsManager } from '../events-manager';
import { dispatchInteraction } from './interactions';
import { dispatchTrackingUiModal } from './modals';

/** The operator's cashier, a page that reports what happens in it by messages. */
const TRANSACTION_STATUSES: Record<string, EventTransactionStatus> = {
  SUCCESSFUL: 'Successful',
  CANCELLED: 'Cancelled',
  FAILED: 'Failed',
  FAILURE: 'Failed',
  PROCESSING: 'Processing',
  WAITING_APPROVAL: 'WaitingApproval',
  WAITING_INPUT: 'WaitingInput',
  ERRORED: 'Errored',
};

function describeTransaction({ amount, currency, txId, status }: CashierTransaction = {}) {
  const txStatus = lookup(TRANSACTION_STATUSES, status);
  return {
    cashier: 'OstrixCashier' as const,
    amount: amount ?? '-1',
    currency: currency ?? '',
    txId: txId ?? '-1',
    txStatus: txStatus ?? 'Unknown',
    meta: txStatus ? {} : { origStatus: status || 'txDetail_missing' },
  };
}

export const dispatchTrackingOstrixCashierDeposit = ({
  txDetails,
  isQuickDeposit = false,
}: {
  txDetails?: CashierTransaction;
  isQuickDeposit?: boolean;
}) =>
  trackingEventsManager.dispatchTransaction('DepositCompleted', {
    txType: 'Deposit',
    ...describeTransaction(txDetails),
    isFtd: txDetails?.isFTD,
    bonusCode: txDetails?.bonusCode ?? '',
    isQuickDeposit,
  });

export const dispatchTrackingOstrixCashierWithdrawal = ({ txDetails }: { txDetails?: CashierTransaction }) =>
  trackingEventsManager.dispatchTransaction('WithdrawalRequestCompleted', {
    txType: 'Withdrawal',
    ...describeTransaction(txDetails),
  });

interface PaymentProvider {
  provider?: string;
  externalId?: string;
  id?: number | string;
}

interface CashierMessage<Payload = unknown> {
  payload?: Payload;
  psp?: PaymentProvider;
  method?: string;
  sourceView?: string;
  isFTD?: boolean;
}

export const dispatchTrackingOstrixCashierFallbackMethod = ({
  payload,
  method,
  isFTD,
}: CashierMessage<{ psp?: PaymentProvider; sourcePspId?: number | string }>) =>
  dispatchInteraction('OstrixCashierFallbackMethod', {
    provider: payload?.psp?.provider ?? '',
    sourcePsp: payload?.sourcePspId ?? '',
    psp: payload?.psp?.externalId ?? '',
    pspId: payload?.psp?.id ?? '',
    isFTD,
    method,
  });

/** @public */
export const dispatchTrackingOstrixCashierInfoMessage = ({
  isFTD,
  payload,
}: CashierMessage<{ pspId?: number | string }>) =>
  dispatchInteraction('OstrixCashierInfoMessage', { isFTD, pspId: payload?.pspId ?? '' });

export const dispatchTrackingOstrixCashierOpenActiveBonuses = ({
  psp,
  payload,
}: CashierMessage<{ bonusCode?: string }>) =>
  dispatchInteraction('OstrixCashierViewChanged', {
    meta: { bonusCode: payload?.bonusCode ?? '', pspExternalId: psp?.externalId ?? '' },
  });

export const dispatchTrackingOstrixCashierViewChange = ({ prev, next }: { prev?: string; next?: string }) =>
  dispatchInteraction('OstrixCashierViewChanged', { meta: { prev, next } });

export function dispatchTrackingUiModalOstrixCashierContactUs(
  {
    isFTD,
    method = '',
    sourceView = '',
    payload,
    psp,
  }: CashierMessage<{
    meta?: { txState?: string; txRefId?: number | string; pspStatusCode?: number | string };
  }>,
  channel: string,
): void {
  const { txState = '', txRefId = '', pspStatusCode = '' } = payload?.meta ?? {};
  dispatchInteraction('OstrixCashierContactUs', {
    isFTD,
    method,
    sourceView,
    txState,
    txRefId,
    statusCode: pspStatusCode,
    psp: psp?.externalId ?? '',
    pspId: psp?.id ?? '',
    provider: psp?.provider ?? '',
    contactType: channel === 'email' ? 'email' : 'chat',
  });
}

interface CashierParameters {
  isFtd?: boolean;
  method?: string;
  mechanic?: string;
  sourceView?: string;
}

export const dispatchTrackingOstrixCashierOpen = (
  cashier: CashierParameters,
  { eventOrigin, ...options }: { eventOrigin?: string; bonusCode?: string } = {},
) =>
  dispatchTrackingUiModal('OstrixCashier', 'Open', {
    eventOrigin,
    ...cashier,
    ...options,
    isQuickDeposit: cashier.mechanic === CASHIER_MECHANICS.SLIM_DEPOSIT,
  });

export const dispatchTrackingOstrixCashierClose = (
  cashier: CashierParameters,
  { eventOrigin, ...options }: { eventOrigin?: string; bonusCode?: string; isPendingTx?: boolean } = {},
) => dispatchTrackingUiModal('OstrixCashier', 'Close', { eventOrigin, ...cashier, ...options });
