import { startOfDay, subDays } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SessionTransaction, useLazyGetSessionWiseTransactionsQuery } from '#/api/back-office/funds';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { BrandIcon } from '#/icons/BrandIcon';
import { DetailRows } from '#/ui/layout/DetailRows';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BaseTransactionsTab } from './BaseTransactionsTab';
import { describeSession } from './describe-transactions';

const DAYS_KEPT = 30;

/** How long the player played, and what it cost or brought. */
export function SessionsTab() {
  const [fetchSessions] = useLazyGetSessionWiseTransactionsQuery();
  const symbol = useUserCurrencySymbol();
  const [limitFromDate] = useState(() => startOfDay(subDays(Date.now(), DAYS_KEPT - 1)));
  return (
    <BaseTransactionsTab
      tabName="SessionsTab"
      ask={({ startDate, endDate }) => fetchSessions({ start: startDate * 1000, end: endDate * 1000 })}
      rangeLimitOptions={{ limitFromDate }}
      renderTransaction={(session) => <SessionItem session={session} symbol={symbol} />}
    />
  );
}

function SessionItem({ session, symbol }: { session: SessionTransaction; symbol: string }) {
  const { start, end, bettingDetails, balanceDetails } = describeSession(session, symbol);
  return (
    <View style={styles.card}>
      <View style={styles.times}>
        <Text style={styles.time}>{start}</Text>
        <BrandIcon name="Arrow-Right" size={scale(17)} color={AppColors.primary} />
        <Text style={styles.time}>{end}</Text>
      </View>
      <DetailRows details={bettingDetails} />
      <Divider width={scale(1)} />
      <DetailRows details={balanceDetails} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: scale(12),
    marginBottom: scale(12),
    padding: scale(16),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
  times: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: scale(8) },
  time: { fontSize: scale(14), fontWeight: '700', color: AppColors.textPrimary },
});
