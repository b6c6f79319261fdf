/*
 * Lists withdrawals that are still pending, folded to the first one until the player asks for the
 * rest. The list comes from the query and only the folding is local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetPendingWithdrawals } from '#/api/platform-layer/use-withdrawals';
import { translate } from '#/core/translation/i18n';
import { PendingWithdrawalItem } from '#/features/cashier/entry';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** The next withdrawal to be paid out, and the others on request. */
export function PendingWithdrawals() {
  // The empty default covers loading and failure as well, and in both cases nothing is drawn. The
  // order is taken as it comes: the first entry is the one shown when folded.
  const { data: withdrawals = [] } = useGetPendingWithdrawals();
  // Declared before the early return, since hooks must run in the same order on each render, with
  // or without withdrawals.
  const [isExpanded, setIsExpanded] = useState(false);
  if (!withdrawals.length) return null;
  // With three withdrawals the badge says 3 and one row shows until the toggle is pressed. With a
  // single one there is no toggle, and either state shows the same row. The transaction id as key
  // keeps each row's own state with its withdrawal when another leaves the list.
  return (
    <View>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {translate('cashier.pendingWithdrawals')}
        </Text>
        <View style={styles.badge}>
          <Text maxFontSizeMultiplier={1} style={styles.count}>
            {withdrawals.length}
          </Text>
        </View>
        {withdrawals.length > 1 && (
          <Touchable
            onPress={() => setIsExpanded(!isExpanded)}
            aria-expanded={isExpanded}
            style={styles.toggle}
          >
            <Text style={styles.link}>{translate(isExpanded ? 'labels.seeLess' : 'labels.seeAll')}</Text>
          </Touchable>
        )}
      </View>
      {(isExpanded ? withdrawals : withdrawals.slice(0, 1)).map((withdrawal) => (
        <PendingWithdrawalItem
          key={withdrawal.transactionId}
          {...withdrawal}
          displayCancelButton
          stripInsignificantZeros
        />
      ))}
    </View>
  );
}

/**
 * The header is as tall as the toggle, so it keeps its height when the toggle goes. The badge has
 * a fixed height, which is why its count does not grow with the system font size; a longer number
 * widens it instead.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flexShrink: 1, fontSize: scale(15), fontWeight: '700', color: AppColors.textPrimary },
  badge: {
    minWidth: scale(18),
    height: scale(18),
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: scale(4),
    marginLeft: scale(3),
    paddingHorizontal: scale(4),
    borderRadius: scale(9),
    backgroundColor: AppColors.primary,
  },
  count: { fontSize: scale(11), fontWeight: '700', color: AppColors.textPrimary },
  toggle: { minHeight: 44, justifyContent: 'center', marginLeft: 'auto', paddingLeft: scale(12) },
  link: {
    fontSize: scale(13),
    fontWeight: '600',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
});
