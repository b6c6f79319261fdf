import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateRangePicker } from '#/ui/inputs/DateRangePicker';
import { RecordsList } from '#/ui/lists/RecordsList';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { NoTransactionsMessage } from './NoTransactionsMessage';
import type { TransactionTab } from './transaction-tabs';
import { type TransactionsOptions, useTransactions } from './use-transactions';

interface Props<Transaction> extends TransactionsOptions<Transaction> {
  tabName: TransactionTab;
  rangeLimitOptions?: { limitFromDate?: Date; limitRange?: number };
  renderTransaction: (transaction: Transaction) => ReactElement;
}

/** A history under the range of days that it is about. */
export function BaseTransactionsTab<Transaction>({
  tabName,
  rangeLimitOptions,
  renderTransaction,
  ...options
}: Props<Transaction>) {
  const { items, isLoading, hasFailed, loadMore, reload, range, changeRange } = useTransactions(options);
  return (
    <View testID={`${tabName}-root`} style={styles.tab}>
      <View style={styles.range}>
        <DateRangePicker value={range} onChange={changeRange} {...rangeLimitOptions} />
      </View>
      <RecordsList
        testID={`${tabName}-list`}
        items={items}
        keyOf={(_, index) => String(index)}
        renderItem={renderTransaction}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onEndReached={loadMore}
        onRefresh={reload}
        empty={<NoTransactionsMessage activeTab={tabName} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  range: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingTop: scale(12) },
});
