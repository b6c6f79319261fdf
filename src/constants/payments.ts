import { mirror, type ValueOf } from './table';

export * from 'fe-constants/payments';

/** Back-office codes of the money movements that the app tells apart. */
export const PAYMENT_TRANSACTION_TYPES = {
  DEPOSIT: 'REAL_CASH_DEPOSIT',
  WITHDRAWAL: 'REAL_CASH_WITHDRAW',
  CANCELLED: 'REAL_CASH_CASHOUT_REVERSAL',
  MANUAL_CREDIT: 'REAL_CASH_ADDITION_BY_CS',
  MANUAL_DEBIT: 'REAL_CASH_REMOVAL_BY_CS',
} as const;

/** What the payment history lists. */
export const PAYMENT_TRANSACTIONS_TYPES = [
  'REAL_CASH_DEPOSIT',
  'REAL_CASH_WITHDRAW',
  'PLAYER_SUBSCRIPTION',
  'REAL_CASH_ADDITION_BY_CS',
  'REAL_CASH_REMOVAL_BY_CS',
  'NEGATIVE_BALANCE_ADDITION_FOR_WIN_REVERSE',
  'REAL_CASH_ADJUSTMENT_FOR_WIN_REVERSE_CAPTURE',
  'POSITIVE_ADJUSTMENT',
  'NEGATIVE_ADJUSTMENT',
  'NEGATIVE_BALANCE_ADDITION_FOR_FRAUD',
  'REAL_CASH_ADJUSTMENT_FOR_FRAUD_CAPTURE_BY_CS',
  'REAL_CASH_CASHOUT_REVERSAL',
] as const;

/** How the payment details show a time. */
export const FORMAT = 'EEEE, dd MMMM, HH:mm';

/** The back ends that keep pending withdrawals. */
export const PaymentProviders = mirror('PIQ', 'PRAGMATIC');
export type PaymentProvider = keyof typeof PaymentProviders;

export const CashierButtonVariant = { Default: 'default', Compact: 'compact' } as const;
export type CashierButtonVariant = ValueOf<typeof CashierButtonVariant>;

export const TransactionDetailsContainerVariant = {
  Default: 'default',
  Receipt: 'receipt',
  Transaction: 'transaction',
} as const;
export type TransactionDetailsContainerVariant = ValueOf<typeof TransactionDetailsContainerVariant>;

export interface WithdrawalFee {
  type: 'percent' | 'fixed';
  /** A percentage, or currency units. */
  amount: number;
}
