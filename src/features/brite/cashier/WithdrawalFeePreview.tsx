import { StyleSheet, View } from 'react-native';
import {
  PAYMENT_TRANSACTION_TYPES,
  TransactionDetailsContainerVariant,
  type WithdrawalFee,
} from '#/constants/payments';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { TransactionDetailsContainer } from '../receipts/TransactionDetailsContainer';

interface Props {
  amount: number;
  fee: WithdrawalFee | undefined;
  /** Whether the amount is one that cannot be withdrawn. */
  isHidden: boolean;
}

/** What is left of the chosen amount; keeps its place while there is nothing to say. */
export function WithdrawalFeePreview({ amount, fee, isHidden }: Props) {
  const isShown = useFeatureFlags()?.show_withdrawal_fee;
  if (!isShown || !fee) return null;
  const isEmpty = isHidden || !amount || amount < fee.amount;
  return (
    <View aria-hidden={isEmpty} style={isEmpty && styles.hidden}>
      <TransactionDetailsContainer
        variant={TransactionDetailsContainerVariant.Default}
        amount={amount}
        transactionType={PAYMENT_TRANSACTION_TYPES.WITHDRAWAL}
        withdrawalFee={fee}
      />
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
