import { calculateReceivedAmount, getTransactionAmount, SIGN } from './payment-amounts';

const withdrawal = {
  isDeposit: false,
  variant: 'default',
  displayTransactionValue: 0,
  selectedAmount: 100,
  withdrawalFee: { type: 'fixed', amount: 0 },
} as const;

test.each([
  [
    'a deposit pays no fee',
    { isDeposit: true, selectedAmount: 50, withdrawalFee: { type: 'fixed', amount: 5 } },
    50,
  ],
  ['a percentage', { withdrawalFee: { type: 'percent', amount: 2.5 } }, 97.5],
  ['a fixed fee', { withdrawalFee: { type: 'fixed', amount: 5 } }, 95],
  ['a fee above the amount', { selectedAmount: 3, withdrawalFee: { type: 'fixed', amount: 5 } }, 0],
  ['a history row', { variant: 'transaction', transactionValue: '-€40', displayTransactionValue: 40 }, 40],
  ['a history row without value', { variant: 'transaction', transactionDetails: { amount: 7 } }, 100],
  ['a receipt with value', { variant: 'receipt', transactionValue: '', displayTransactionValue: 8 }, 8],
  ['a receipt with record', { variant: 'receipt', transactionDetails: { amountInEcrCurrency: 250 } }, 2.5],
  ['a receipt with neither', { variant: 'receipt' }, 100],
] as const)('received amount: %s', (_, input, received) => {
  expect(calculateReceivedAmount({ ...withdrawal, ...input })).toBe(received);
});

test.each([
  [undefined, 0],
  [{ amount: 2.5 }, 2.5],
  [{ amount: 0, amountInEcrCurrency: 250 }, 0],
  [{ amount: null, amountInEcrCurrency: 250 }, 2.5],
])('the amount of %j is %d', (transaction, amount) => {
  expect(getTransactionAmount(transaction)).toBe(amount);
});

test('a cancelled withdrawal has no sign', () => {
  const codes = ['REAL_CASH_DEPOSIT', 'REAL_CASH_WITHDRAW', 'REAL_CASH_CASHOUT_REVERSAL'];
  expect(codes.map(SIGN)).toEqual(['+', '-', '']);
});
