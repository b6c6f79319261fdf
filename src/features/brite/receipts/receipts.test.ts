/*
 * Checks the rows that describe a payment, the outcome a receipt is given and the reason told for
 * a refused deposit, all without rendering. Labels and messages are compared as translation keys,
 * which translate returns unchanged here, so renaming a key means changing these expectations too.
 */
import type { BriteTxnType, WithdrawalFee } from '#/constants/payments';
import { describeAmounts } from './describe-amounts';
import { explainFailure, getReceiptOutcome } from './outcome';

const percent = (amount: number): WithdrawalFee => ({ type: 'percent', amount });
const fixed = (amount: number): WithdrawalFee => ({ type: 'fixed', amount });

// Each case states what differs from the base below, a withdrawal receipt of 100 with a balance of
// 40 and no fee. A fee of 2.5 % leaves 97.5 of 100, a fixed 5 leaves 45 of 50, and 5 taken from 4
// stops at 0 instead of going to -1.
it.each<[string, Partial<Parameters<typeof describeAmounts>[0]>, string[]]>([
  ['a deposit, whatever the fee', { isDeposit: true, amount: 150, fee: fixed(5) }, ['€150', 'balance €40']],
  ['a withdrawal, where no fees are shown', {}, ['€100', 'balance €40']],
  ['a share as fee', { fee: percent(2.5) }, ['€100', '2.5%', '97.5 €', 'balance €40']],
  [
    'a share that is no round sum',
    { amount: 33.33, fee: percent(3) },
    ['€33.33', '3%', '32.3301 €', 'balance €40'],
  ],
  ['a fee above the amount', { amount: 4, fee: fixed(5) }, ['€4', '- €5', '0 €', 'balance €40']],
  ['a balance still to come', { balance: undefined }, ['€100', 'balance ']],
  ['a preview', { isReceipt: false, amount: 50, fee: fixed(5) }, ['€50', '- €5', 'fee €45']],
  ['a preview without fee', { isReceipt: false }, ['€100']],
])('shows %s', (_, money, expected) => {
  // The case is spread last so that it wins over the base. An explicit undefined wins too, which
  // is how the balance is taken away.
  const { details, result } = describeAmounts({
    isReceipt: true,
    isDeposit: false,
    amount: 100,
    balance: 40,
    symbol: '€',
    ...money,
  });
  // Short names tell which closing row appeared. A label missing here would read "undefined" and
  // fail the comparison.
  const names = { 'cashier.currentBalance': 'balance', 'cashier.withdrawalWithFee': 'fee' };
  const shown = details.map(({ value }) => value);
  if (result) shown.push(`${names[result.label as keyof typeof names]} ${result.value}`);
  expect(shown).toEqual(expected);
});

/**
 * The record's own status is 'SUCCESS' by default even where the payment failed, which shows that
 * txnStatus takes precedence.
 */
const deposit = (txnStatus?: BriteTxnType, status = 'SUCCESS') => ({
  txnDetails: { status, txnStatus, attributes: {} },
});

// The flag for automatic registration is left out, so DEPOSIT_SUCCESS counts as completed. The two
// withdrawals with status 0 differ in their data alone: it marks one answer as lost, hence
// 'pending', while the other was refused.
it.each([
  ['a transfer', deposit('CASHIER_TRANSFER_SUCCESS'), 'success'],
  ['a deposit that registers nobody', deposit('DEPOSIT_SUCCESS'), 'success'],
  ['a record without a status of the payment', deposit(), 'success'],
  ['a failure in a record that could be read', deposit('DEPOSIT_FAILED'), 'failure'],
  ['a payment under way', deposit('CASHIER_INIT_DEPOSIT_SUCCESS'), 'pending'],
  ['a withdrawal', { isDeposit: false, txnDetails: { status: 'SUCCESS' } }, 'success'],
  ['a refused one', { isDeposit: false, txnDetails: { status: 0 } }, 'failure'],
  ['one that was never sent', { isDeposit: false }, 'failure'],
  ['a lost answer', { isDeposit: false, txnDetails: { status: 0, data: 'Network Error' } }, 'pending'],
] as const)('takes %s for what it is', (_, receipt, outcome) => {
  expect(getReceiptOutcome(receipt)).toBe(outcome);
});

it('says why a deposit was refused, where there is a reason', () => {
  // Two statuses with messages of their own come first, then one without, which has to fall back
  // on the general text.
  expect(explainFailure(deposit('DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED'))).toBe(
    'errors.pnpDepositLimitExceed',
  );
  expect(explainFailure(deposit('RG_LIMITS_EXCEEDED'))).toBe('errors.pnpRgLimitsExceed');
  expect(explainFailure(deposit('DEPOSIT_FAILED'))).toBe('brite.depositFailedLogin');
});
