import { endOfDay, startOfDay, subDays } from 'date-fns';
import { lookup, mirror, type ValueOf } from './table';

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

export interface DateRange {
  from: Date;
  to: Date;
}

/** The seven days that end today; asked anew each time, because the app may stay open past midnight. */
export function getDefaultRange(now = new Date()): DateRange {
  return { from: startOfDay(subDays(now, 6)), to: endOfDay(now) };
}

const SIGNS = {
  [PAYMENT_TRANSACTION_TYPES.DEPOSIT]: '+',
  [PAYMENT_TRANSACTION_TYPES.MANUAL_CREDIT]: '+',
  [PAYMENT_TRANSACTION_TYPES.WITHDRAWAL]: '-',
  [PAYMENT_TRANSACTION_TYPES.MANUAL_DEBIT]: '-',
} as const;

export const SIGN = (transactionType: string): '+' | '-' | '' => lookup(SIGNS, transactionType) ?? '';

/** A pay-and-play record holds currency units, a back-office record cents. */
export interface TransactionAmounts {
  amount?: number | null;
  amountInEcrCurrency?: number | null;
}

export function getTransactionAmount(transaction: TransactionAmounts | null | undefined): number {
  return transaction?.amount ?? (transaction?.amountInEcrCurrency ?? 0) / 100;
}

export interface WithdrawalFee {
  type: 'percent' | 'fixed';
  /** A percentage, or currency units. */
  amount: number;
}

export interface ReceivedAmountInput {
  isDeposit: boolean;
  variant: TransactionDetailsContainerVariant;
  /** The value as a history row shows it. */
  transactionValue?: string | null;
  /** The absolute number of that value. */
  displayTransactionValue: number;
  transactionDetails?: TransactionAmounts | null;
  selectedAmount: number;
  withdrawalFee: WithdrawalFee;
}

/** What the player receives, in currency units: a deposit whole, a withdrawal less its fee. */
export function calculateReceivedAmount(input: ReceivedAmountInput): number {
  if (input.isDeposit) return input.selectedAmount;
  const base = getWithdrawnAmount(input);
  return Math.max(0, base - getFee(input.withdrawalFee, base));
}

function getWithdrawnAmount(input: ReceivedAmountInput): number {
  const { variant, transactionDetails } = input;
  if (variant !== TransactionDetailsContainerVariant.Default && input.transactionValue != null) {
    return input.displayTransactionValue;
  }
  if (variant === TransactionDetailsContainerVariant.Receipt && transactionDetails) {
    return getTransactionAmount(transactionDetails);
  }
  return input.selectedAmount;
}

function getFee({ type, amount }: WithdrawalFee, base: number): number {
  if (type === 'percent') return (base * amount) / 100;
  return type === 'fixed' ? amount : 0;
}
