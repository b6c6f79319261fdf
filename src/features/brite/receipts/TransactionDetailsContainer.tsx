/*
 * Collects the currency symbol, the balance and the fee flag through hooks, and spreads the rows
 * that describeAmounts makes of them into a DetailCard. With the hooks kept here, describeAmounts
 * stays a plain function that can be called without a component.
 */
import { useTotalBalance } from '#/api/player/use-balance';
import {
  PAYMENT_TRANSACTION_TYPES,
  TransactionDetailsContainerVariant,
  type WithdrawalFee,
} from '#/constants/payments';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { DetailCard } from '#/ui/layout/DetailRows';
import { describeAmounts } from './describe-amounts';

interface Props {
  /** By default a preview of the withdrawal whose amount is being chosen. */
  variant?: Exclude<TransactionDetailsContainerVariant, 'transaction'>;
  /**
   * Compared with DEPOSIT alone; any other value is laid out as a withdrawal.
   */
  transactionType: string;
  amount: number;
  withdrawalFee?: WithdrawalFee;
}

/** What a payment by bank moves: the amount, its fee and what that leaves. */
export function TransactionDetailsContainer({
  variant = TransactionDetailsContainerVariant.Default,
  transactionType,
  amount,
  withdrawalFee,
}: Props) {
  const isReceipt = variant === TransactionDetailsContainerVariant.Receipt;
  const symbol = useUserCurrencySymbol();
  // A receipt asks for a refetch, since the payment changes the balance; a preview does not.
  const [balance] = useTotalBalance({ refetch: isReceipt });
  // While the flags are missing or this one is off, the fee is dropped before anything is
  // calculated, so the amount stands without deductions.
  const areFeesShown = Boolean(useFeatureFlags()?.show_withdrawal_fee);
  return (
    <DetailCard
      {...describeAmounts({
        isReceipt,
        isDeposit: transactionType === PAYMENT_TRANSACTION_TYPES.DEPOSIT,
        amount,
        fee: areFeesShown ? withdrawalFee : undefined,
        balance,
        symbol,
      })}
    />
  );
}
