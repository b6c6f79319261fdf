import { useTotalBalance } from '#/api/player/use-balance';
import {
  getTransactionAmount,
  PAYMENT_TRANSACTION_TYPES,
  type TransactionAmounts,
  TransactionDetailsContainerVariant,
  type WithdrawalFee,
} from '#/constants/payments';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { DetailCard } from '#/ui/layout/DetailRows';
import { useAmountSelectorStore } from '../amounts/amount-store';
import { describeAmounts } from './describe-amounts';

interface Props {
  /** By default a preview of the withdrawal whose amount is being chosen. */
  variant?: Exclude<TransactionDetailsContainerVariant, 'transaction'>;
  transactionType: string;
  txnDetails?: TransactionAmounts;
  withdrawalFee?: WithdrawalFee;
}

/** What a payment by bank moves: the amount, its fee and what that leaves. */
export function TransactionDetailsContainer({
  variant = TransactionDetailsContainerVariant.Default,
  transactionType,
  txnDetails,
  withdrawalFee,
}: Props) {
  const isReceipt = variant === TransactionDetailsContainerVariant.Receipt;
  const { amount } = useAmountSelectorStore();
  const symbol = useUserCurrencySymbol();
  const [balance] = useTotalBalance({ refetch: isReceipt });
  const areFeesShown = Boolean(useFeatureFlags()?.show_withdrawal_fee);
  return (
    <DetailCard
      {...describeAmounts({
        isReceipt,
        isDeposit: transactionType === PAYMENT_TRANSACTION_TYPES.DEPOSIT,
        amount: txnDetails ? getTransactionAmount(txnDetails) : amount,
        fee: areFeesShown ? withdrawalFee : undefined,
        balance,
        symbol,
      })}
    />
  );
}
