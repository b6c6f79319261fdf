import { StyleSheet } from 'react-native';
import Animated, {
  FadeIn,
  LinearTransition,
  SlideInDown,
  SlideOutDown,
  SlideOutRight,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetPendingWithdrawals } from '#/api/platform-layer/use-withdrawals';
import { drawerController } from '#/core/navigation/drawer-controller';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { circleOut } from '#/ui/animations/easings';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { PendingWithdrawalItem } from './PendingWithdrawalItem';
import { PendingWithdrawalSkeleton } from './PendingWithdrawalSkeleton';

const ANIMATED_PROPS = {
  layout: LinearTransition.springify(),
  entering: FadeIn,
  exiting: SlideOutRight.duration(700).easing(circleOut),
};

const showAll = () => {
  drawerController.close();
  RootNavigation.navigate('AccountStack', {
    screen: 'TransactionsCategoriesModal',
    params: { screen: 'PaymentsTab' },
  });
};

/** The next withdrawal to be paid out, at the foot of the side menu. */
export function SideBarWithdrawals() {
  const { bottom } = useSafeAreaInsets();
  const { data: withdrawals = [], isFetching } = useGetPendingWithdrawals();
  const [first] = withdrawals;
  if (!first) return null;
  return (
    <Animated.View
      testID="SideBarWithdrawals-root"
      entering={SlideInDown}
      exiting={SlideOutDown}
      style={[styles.block, { paddingBottom: bottom + scale(12) }]}
    >
      <Text style={styles.label}>{translate('cashier.pendingWithdrawals')}</Text>
      {isFetching ? (
        <PendingWithdrawalSkeleton />
      ) : (
        <PendingWithdrawalItem key={first.transactionId} {...first} animatedProps={ANIMATED_PROPS} />
      )}
      {withdrawals.length > 1 && (
        <Text accessibilityRole="link" onPress={showAll} style={styles.seeAll}>
          {translate('labels.seeAllPendingWd')}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: scale(8),
    paddingTop: scale(12),
    paddingHorizontal: scale(14),
    backgroundColor: AppColors.background,
  },
  label: { fontSize: scale(13), fontWeight: '600', color: AppColors.darkGray },
  seeAll: {
    alignSelf: 'flex-start',
    paddingVertical: scale(8),
    fontSize: scale(13),
    fontWeight: '600',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
});
