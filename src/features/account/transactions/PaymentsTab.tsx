import { useLazyGetTransactionHistoryQuery } from '#/api/back-office/funds';
import { PAYMENT_TRANSACTIONS_TYPES } from '#/constants/payments';
import { EventBusEvents } from '#/core/events/event-bus';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { useNavigation } from '#/core/navigation/use-navigation';
import { Touchable } from '#/ui/buttons/Touchable';
import { BaseTransactionsTab } from './BaseTransactionsTab';
import { describePayment, timeOf } from './describe-transactions';
import { TransactionItem } from './TransactionItem';

/** Deposits, withdrawals and what support has put right. */
export function PaymentsTab() {
  const navigation = useNavigation();
  const [fetchHistory] = useLazyGetTransactionHistoryQuery();
  const symbol = useUserCurrencySymbol();
  return (
    <BaseTransactionsTab
      tabName="PaymentsTab"
      ask={(page) =>
        fetchHistory({ ...page, historyType: 'account', transactionTypes: PAYMENT_TRANSACTIONS_TYPES })
      }
      timeOf={timeOf}
      refetchEvent={EventBusEvents.depositSuccess}
      renderTransaction={(transaction) => (
        <Touchable
          onPress={() =>
            navigation.navigate('AccountStack', {
              screen: 'PaymentTransactionDetailsModal',
              params: { transaction },
            })
          }
        >
          <TransactionItem {...describePayment(transaction, symbol)} />
        </Touchable>
      )}
    />
  );
}
