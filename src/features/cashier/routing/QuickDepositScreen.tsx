import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '#/ui/layout/SafeAreaView';
import { AppColors } from '#/ui/theme/colors';
import { OstrixCashier } from '../operator/OstrixCashier';
import { withCashierAvailabilityCheck } from './with-cashier-availability-check';

const QuickDeposit = () => (
  <View style={styles.dimmer}>
    <SafeAreaView style={styles.frame}>
      <OstrixCashier isQuickDeposit />
    </SafeAreaView>
  </View>
);

/** The cashier page's slim form over the dimmed game. */
export const QuickDepositScreen = withCashierAvailabilityCheck(QuickDeposit);

const styles = StyleSheet.create({
  dimmer: { flex: 1, backgroundColor: AppColors.overlay },
  frame: { flex: 1, backgroundColor: 'transparent' },
});
