/*
 * Turns an amount, a fee and a balance into labelled rows of text, with a closing row where there
 * is something to sum up. A receipt closes with the balance, a preview with what is left after the
 * fee, and a preview without a fee has no closing row.
 */
import { TransactionDetailsContainerVariant, type WithdrawalFee } from '#/constants/payments';
import { formatFee, formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { calculateReceivedAmount } from '#/core/utils/payment-amounts';
import type { Detail } from '#/ui/layout/DetailRows';

interface MovedMoney {
  /** Else it is still to be confirmed. */
  isReceipt: boolean;
  isDeposit: boolean;
  amount: number;
  /** Absent where fees are not shown. */
  fee?: WithdrawalFee;
  /** Absent while it is being fetched. */
  balance?: number;
  symbol: string;
}

export function describeAmounts(money: MovedMoney): { details: Detail[]; result?: Detail } {
  const { isReceipt, isDeposit, amount, balance, symbol } = money;
  // A deposit loses its fee here, so the code below need only ask whether there is one.
  const fee = isDeposit ? undefined : money.fee;
  // Stays undefined without a fee. The checks below ask for the fee and not for this sum, because
  // 0 is a valid result: a fee of 5 on an amount of 4 leaves 0.
  const received = fee && receive(amount, fee);

  const label = translate(isDeposit ? 'cashier.receiptDeposited' : 'cashier.withdrawalAmount');
  const details = [{ label, value: formatMoney(amount, symbol) }];
  if (fee) {
    details.push({
      label: translate('OstrixCashier.receiptDetails_feeAmount'),
      value: formatFee(fee, symbol, '- '),
    });
  }
  if (isReceipt) {
    if (fee) details.push({ label: translate('cashier.received'), value: `${received} ${symbol}` });
    const balanceLabel = translate('cashier.currentBalance', { amount: '', currency: '' }).trim();
    return { details, result: { label: balanceLabel, value: formatMoney(balance, symbol) } };
  }
  if (!fee) return { details };
  return {
    details,
    result: { label: translate('cashier.withdrawalWithFee'), value: formatMoney(received, symbol) },
  };
}

/**
 * Twelve significant digits, not decimals: 33.33 less 3 % becomes 32.3301, and Number drops the
 * zeros that toPrecision pads with. A sum with more digits than that would be rounded.
 */
function receive(amount: number, withdrawalFee: WithdrawalFee): number {
  const received = calculateReceivedAmount({
    isDeposit: false,
    variant: TransactionDetailsContainerVariant.Default,
    displayTransactionValue: amount,
    selectedAmount: amount,
    withdrawalFee,
  });
  // Without what binary fractions add, such as 32.330099999999995.
  return Number(received.toPrecision(12));
}
