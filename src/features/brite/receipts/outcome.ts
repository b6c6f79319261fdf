/*
 * Reduces what the back office answered to one of three outcomes, from which receipts and notices
 * take their titles. Deposits are judged by getDepositOutcome, withdrawals by the status of the
 * record or of the failed request. Those two shapes share the field status, so isFailedRequest has
 * to tell them apart before it is read as either.
 */
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import type { CashierMode } from '#/constants/payments';
import type { TranslationKey } from '#/constants/translation-keys';
import type { Routes } from '#/core/navigation/routes';
import type { ApiErrorResult } from '#/core/requests/caches';
import { getErrorMessage } from '#/core/translation/error-messages';
import { translate } from '#/core/translation/i18n';
import { getDepositOutcome } from '../rules/outcomes';
import type { BriteTransactionDetails } from '../rules/types';

/** "pending" while nobody knows for certain, so that no player pays or withdraws twice. */
export type ReceiptOutcome = 'success' | 'failure' | 'pending';

export function getDepositReceiptOutcome(
  deposit: BriteTransactionDetails | undefined,
  isAutoRegisterFlow?: boolean,
): ReceiptOutcome {
  // A missing deposit ends as 'failure', as do 'Unknown' and 'Failed'.
  const outcome = deposit && getDepositOutcome(deposit, isAutoRegisterFlow);
  if (outcome === 'Processing') return 'pending';
  return outcome === 'Successful' ? 'success' : 'failure';
}

/**
 * Typed over both unions, so a new mode or outcome does not pass the type check until it has a
 * title.
 */
const TITLES: Record<CashierMode, Record<ReceiptOutcome, TranslationKey>> = {
  deposit: {
    success: 'cashier.depositSuccessful',
    failure: 'cashier.depositFailed',
    pending: 'OstrixCashier.receiptTxUnderReviewTitle',
  },
  withdrawal: {
    success: 'cashier.withdrawalSuccessful',
    failure: 'cashier.withdrawalFailed',
    pending: 'OstrixCashier.receiptTxUnderReviewTitle',
  },
};

export const getReceiptTitle = (mode: CashierMode, outcome: ReceiptOutcome) => TITLES[mode][outcome];

type Receipt = Routes['BriteReceiptModal'];

/**
 * A record's status is a text such as 'SUCCESS', that of a failed request a number. It may be 0,
 * hence the test of the type and not of the value.
 */
export const isFailedRequest = (details: Receipt['txnDetails']): details is ApiErrorResult =>
  typeof details?.status === 'number';

/** What the back office says of the payment, if it has answered. */
export const getAnswer = ({ txnDetails }: Receipt) => (isFailedRequest(txnDetails) ? undefined : txnDetails);

export function getReceiptOutcome(receipt: Receipt, isAutoRegisterFlow?: boolean): ReceiptOutcome {
  if (receipt.isDeposit !== false) return getDepositReceiptOutcome(receipt.txnDetails, isAutoRegisterFlow);
  // A request whose answer was lost may have been carried out all the same, so it must not invite
  // a second withdrawal.
  if (isFailedRequest(receipt.txnDetails))
    return isOutcomeUnknown(receipt.txnDetails) ? 'pending' : 'failure';
  // Without any details no request was sent, so nothing can be under way and 'failure' is certain.
  return receipt.txnDetails?.status === PS_RESPONSE_STATUS.SUCCESS ? 'success' : 'failure';
}

export function explainFailure({ isDeposit, txnDetails }: Receipt): string {
  if (isDeposit === false) return translate('cashier.withdrawalFailedFallbackMsg');
  // A status with a message of its own, such as a daily limit reached, is explained by it;
  // DEPOSIT_FAILED has none and gets the general text.
  return getErrorMessage(txnDetails?.txnStatus, 'britePNP') ?? translate('brite.depositFailedLogin');
}
