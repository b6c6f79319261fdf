import {
  PAYMENT_TRANSACTION_TYPES,
  TransactionDetailsContainerVariant,
  type WithdrawalFee,
} from '#/constants/payments';
import { lookup } from '#/constants/table';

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
