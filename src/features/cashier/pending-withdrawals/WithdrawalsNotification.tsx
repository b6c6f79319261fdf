import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadeOutUp } from 'react-native-reanimated';
import { useGetPendingWithdrawals } from '#/api/platform-layer/use-withdrawals';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { PendingWithdrawalItem } from './PendingWithdrawalItem';

const ANIMATED_PROPS = { exiting: FadeOutUp };

/** The withdrawals that the player may still take back, on the dashboard. */
export function WithdrawalsNotification() {
  const { data: withdrawals = [] } = useGetPendingWithdrawals();
  const [showsAll, setShowsAll] = useState(false);
  return (
    <View>
      {(showsAll ? withdrawals : withdrawals.slice(0, 1)).map((withdrawal, index) => (
        <PendingWithdrawalItem
          key={withdrawal.transactionId}
          {...withdrawal}
          isDashboardNotification
          displayDivider={index > 0}
          animatedProps={ANIMATED_PROPS}
        />
      ))}
      {withdrawals.length > 1 && (
        <Text accessibilityRole="link" onPress={() => setShowsAll(!showsAll)} style={styles.link}>
          {translate(showsAll ? 'labels.seeLess' : 'labels.seeAll')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    paddingVertical: scale(12),
    fontSize: scale(13),
    fontWeight: '600',
    textDecorationLine: 'underline',
    color: AppColors.white,
  },
});
