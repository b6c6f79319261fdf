import type { BetTransaction, PaymentTransaction, SessionTransaction } from '#/api/back-office/funds';
import { APP_DATE_TIME_FORMAT } from '#/constants/formats';
import { SIGN } from '#/constants/payments';
import { findTranslationKey } from '#/constants/translation-keys';
import { formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { formatDate } from '#/core/utils/dates';
import type { Detail } from '#/ui/layout/DetailRows';

/** The texts of the history's records. Bets and sessions come in currency units, payments in cents. */

export const timeOf = ({ transactionTime }: { transactionTime: number }) => transactionTime;

const formatTime = (time: unknown) => formatDate(time, APP_DATE_TIME_FORMAT) ?? '';

export function describeBet(bet: BetTransaction, symbol: string) {
  const isWin = bet.winAmount > 0;
  const unit = symbol || bet.txnCurrency || '';
  return {
    type: translate(isWin ? 'transaction.win' : 'transaction.bet'),
    details: formatTime(timeOf(bet) * 1000),
    value: isWin ? `+ ${formatMoney(bet.winAmount, unit)}` : `- ${formatMoney(bet.betAmount, unit)}`,
  };
}

export function describePayment(payment: PaymentTransaction, symbol: string) {
  const { transactionType, transactionAmount, fee } = payment;
  return {
    type: getPaymentType(transactionType),
    details: formatTime(timeOf(payment) * 1000),
    value: withSign(SIGN(transactionType), formatMoney(transactionAmount / 100, symbol)),
    fee,
  };
}

/** Nothing for a type that players are told no name of. */
export const getPaymentType = (type: string) => translate(findTranslationKey('accountTransactionType', type));

export const withSign = (sign: string, amount: string) => (sign ? `${sign} ${amount}` : amount);

export function describeSession(session: SessionTransaction, symbol: string) {
  const { startTime, endTime, totalBetAmount, netWinAmount, startRealCashBalance, endRealCashBalance } =
    session;
  const bettingDetails: Detail[] = [
    { label: translate('transaction.wageredAmount'), value: formatMoney(totalBetAmount, symbol) },
    { label: translate('transaction.amountWon'), value: formatMoney(netWinAmount, symbol) },
  ];
  const balanceDetails: Detail[] = [
    { label: translate('transaction.startBalance'), value: formatMoney(startRealCashBalance, symbol) },
    {
      label: translate('transaction.endBalance'),
      value: endTime ? formatMoney(endRealCashBalance, symbol) : translate('session.activeSessionMessage'),
    },
  ];
  return {
    start: formatTime(startTime),
    end: endTime ? formatTime(endTime) : translate('transactions.activeSession'),
    bettingDetails,
    balanceDetails,
  };
}
