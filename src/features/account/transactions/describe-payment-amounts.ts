import type { PaymentTransaction } from '#/api/back-office/funds';
import { PAYMENT_TRANSACTION_TYPES, TransactionDetailsContainerVariant } from '#/constants/payments';
import { formatFee, formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { calculateReceivedAmount, SIGN } from '#/core/utils/payment-amounts';
import type { Detail } from '#/ui/layout/DetailRows';
import { getPaymentType, withSign } from './describe-transactions';

const { DEPOSIT, WITHDRAWAL } = PAYMENT_TRANSACTION_TYPES;

/** What was paid and, where fees are shown, what of it arrived. */
export function describePaymentAmounts(
  { transactionType, transactionAmount, fee }: PaymentTransaction,
  symbol: string,
  areFeesShown: boolean,
): { paid: Detail[]; received?: Detail } {
  const amount = transactionAmount / 100;
  const isDeposit = transactionType === DEPOSIT;
  const sign = isDeposit || fee?.amount ? '' : SIGN(transactionType);
  const paid = [{ label: getLabel(transactionType), value: withSign(sign, formatMoney(amount, symbol)) }];
  if (isDeposit || !fee || !areFeesShown) return { paid };

  const received = calculateReceivedAmount({
    isDeposit,
    variant: TransactionDetailsContainerVariant.Default,
    displayTransactionValue: amount,
    selectedAmount: amount,
    withdrawalFee: fee,
  });
  return {
    paid: [
      ...paid,
      { label: translate('OstrixCashier.receiptDetails_feeAmount'), value: formatFee(fee, symbol, '- ') },
    ],
    received: { label: translate('cashier.received'), value: formatMoney(received, symbol) },
  };
}

function getLabel(type: string): string {
  if (type === DEPOSIT) return translate('cashier.receiptDeposited');
  if (type === WITHDRAWAL) return translate('cashier.withdrawalAmount');
  return getPaymentType(type) || translate('transaction.amount');
}
