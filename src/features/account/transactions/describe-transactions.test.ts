import type { WithdrawalFee } from '#/constants/payments';
import { i18n } from '#/core/translation/i18n';
import { describePaymentAmounts } from './describe-payment-amounts';
import { describeBet, describePayment, describeSession } from './describe-transactions';

i18n.install('en', {
  transaction: {
    win: 'Win',
    bet: 'Bet',
    amount: 'Amount',
    wageredAmount: 'Wagered',
    amountWon: 'Won',
    startBalance: 'Start',
    endBalance: 'End',
  },
  transactions: { activeSession: 'now' },
  session: { activeSessionMessage: 'still playing' },
  accountTransactionType: { REAL_CASH_ADDITION_BY_CS: 'Added by support' },
  cashier: { receiptDeposited: 'Deposited', withdrawalAmount: 'Withdrawn', received: 'Received' },
  OstrixCashier: { receiptDetails_feeAmount: 'Fee' },
});

const transactionTime = 1_781_042_700;

test('a bet shows what was won or else what was staked, as it comes', () => {
  const bet = { transactionTime, txnCurrency: 'CAD', betAmount: 2.5 };
  expect(describeBet({ ...bet, winAmount: 0 }, '€')).toMatchObject({ type: 'Bet', value: '- €2.5' });
  expect(describeBet({ ...bet, winAmount: 12 }, '')).toMatchObject({ type: 'Win', value: '+ CAD12' });
});

const fixed: WithdrawalFee = { type: 'fixed', amount: 2 };
const percent: WithdrawalFee = { type: 'percent', amount: 10 };
const tooMuch: WithdrawalFee = { type: 'fixed', amount: 80 };
const inCents = (transactionType: string, transactionAmount: number, fee?: WithdrawalFee) => ({
  transactionType,
  transactionAmount,
  transactionTime,
  fee,
});
const { DEPOSIT, WITHDRAWAL, CREDIT, REVERSAL } = {
  DEPOSIT: 'REAL_CASH_DEPOSIT',
  WITHDRAWAL: 'REAL_CASH_WITHDRAW',
  CREDIT: 'REAL_CASH_ADDITION_BY_CS',
  REVERSAL: 'REAL_CASH_CASHOUT_REVERSAL',
};

test.each([
  [inCents(DEPOSIT, 1050), '+ €10.5', ['Deposited €10.5']],
  [inCents(DEPOSIT, 1050, fixed), '+ €10.5', ['Deposited €10.5']],
  [inCents(WITHDRAWAL, 123_456_789), '- €1,234,567.89', ['Withdrawn - €1,234,567.89']],
  [inCents(WITHDRAWAL, 5000, fixed), '- €50', ['Withdrawn €50', 'Fee - €2', 'Received €48']],
  [inCents(WITHDRAWAL, 5000, percent), '- €50', ['Withdrawn €50', 'Fee 10%', 'Received €45']],
  [inCents(WITHDRAWAL, 5000, tooMuch), '- €50', ['Withdrawn €50', 'Fee - €80', 'Received €0']],
  [inCents(CREDIT, 1999), '+ €19.99', ['Added by support + €19.99']],
  [inCents(REVERSAL, 1000), '€10', ['accountTransactionType.REAL_CASH_CASHOUT_REVERSAL €10']],
  [inCents('POSITIVE_ADJUSTMENT', 1000), '€10', ['Amount €10']],
])('%j reads %s', (payment, listed, details) => {
  expect(describePayment(payment, '€').value).toBe(listed);
  const { paid, received } = describePaymentAmounts(payment, '€', true);
  expect([...paid, ...(received ? [received] : [])].map(({ label, value }) => `${label} ${value}`)).toEqual(
    details,
  );
});

test('a withdrawal keeps its fee to itself where fees are not shown', () => {
  expect(describePaymentAmounts(inCents(WITHDRAWAL, 5000, fixed), '€', false)).toEqual({
    paid: [{ label: 'Withdrawn', value: '€50' }],
  });
});

test('a session that goes on has no end and no last balance', () => {
  const session = {
    startTime: '2026-06-10T10:00:00',
    totalBetAmount: 5,
    netWinAmount: -0.2,
    startRealCashBalance: 7,
  };
  expect(describeSession(session, '€')).toEqual({
    start: '10/06/2026 10:00',
    end: 'now',
    bettingDetails: [
      { label: 'Wagered', value: '€5' },
      { label: 'Won', value: '-€0.2' },
    ],
    balanceDetails: [
      { label: 'Start', value: '€7' },
      { label: 'End', value: 'still playing' },
    ],
  });
});
