import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTotalBalanceWithCurrencySymbol } from '#/api/player/use-balance';
import { useTotalPendingDepositsWithCurrencySymbol } from '#/api/player/use-cashier';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { translate } from '#/core/translation/i18n';
import { withFontScaleFactor } from '#/core/utils/font-scale';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { AddMoneyButton } from './AddMoneyButton';
import { Amount } from './Amount';
import { MyBonus } from './MyBonus';
import { LAYOUT_TRANSITION, MY_BALANCE_HEIGHT, MyBalanceSettings } from './settings';

/** Seconds after which the amounts are fetched again when the header opens. */
const REFETCH_AGE = 15;

interface Props {
  isLobby?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** How much money the player has, and the way to more. */
export const MyBalance = ({ isLobby = false, containerStyle }: Props) => (
  <ContentBoundary name="the balance">
    {isLobby ? <LobbyBalance style={containerStyle} /> : <DashboardBalance style={containerStyle} />}
  </ContentBoundary>
);

function LobbyBalance({ style }: { style: StyleProp<ViewStyle> }) {
  const balance = useTotalBalanceWithCurrencySymbol({ refetch: REFETCH_AGE });
  return (
    <View style={[styles.lobby, style]}>
      <LinearGradient colors={MyBalanceSettings.GRADIENT_COLORS} style={StyleSheet.absoluteFill} />
      <View>
        <Text maxFontSizeMultiplier={1.2} style={styles.lobbyLabel}>
          {translate('generic.myBalance')}
        </Text>
        <Amount
          value={balance}
          height={scale(28)}
          fontSize={scale(19)}
          placeholder={{ width: scale(90), height: scale(22) }}
          color={AppColors.textSecondary}
        />
      </View>
      <AddMoneyButton isLobby />
    </View>
  );
}

function DashboardBalance({ style }: { style: StyleProp<ViewStyle> }) {
  const balance = useTotalBalanceWithCurrencySymbol({ refetch: REFETCH_AGE });
  const pending = useTotalPendingDepositsWithCurrencySymbol({
    refetch: REFETCH_AGE,
    skip: !useFeatureFlags()?.dashboard_pending_deposits,
  });
  const isStacked = isTooLongForOneRow(balance, pending);
  return (
    <View style={[styles.dashboard, style]}>
      <LinearGradient style={StyleSheet.absoluteFill} />
      <Animated.View layout={LAYOUT_TRANSITION} style={styles.block}>
        <View style={[styles.amounts, isStacked && styles.stacked]}>
          <View>
            <Text style={styles.label}>{translate('generic.myBalance')}</Text>
            <Amount
              value={balance}
              height={scale(34)}
              fontSize={scale(27)}
              placeholder={{ width: scale(170), height: scale(36) }}
            />
          </View>
          {pending && (
            <>
              <View style={isStacked ? styles.line : styles.column} />
              <View style={styles.shrinking}>
                <Text style={styles.label}>{translate('transaction.totalPendingDeposits')}</Text>
                <Text numberOfLines={1} style={styles.pending}>
                  {pending}
                </Text>
              </View>
            </>
          )}
        </View>
        <MyBonus />
      </Animated.View>
      <Animated.View layout={LAYOUT_TRANSITION}>
        <AddMoneyButton />
      </Animated.View>
    </View>
  );
}

/** A larger text takes the room of a longer one. */
const isTooLongForOneRow = (balance?: string, pending?: string): boolean =>
  Boolean(balance && pending) &&
  withFontScaleFactor(`${balance}${pending}`.length, 1) > MyBalanceSettings.MAX_BALANCE_LENGTH;

const separator = alpha(AppColors.black, 0.2);

const styles = StyleSheet.create({
  lobby: {
    height: MY_BALANCE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scale(14),
    backgroundColor: AppColors.primary,
  },
  lobbyLabel: { fontSize: scale(12), fontWeight: '600', color: alpha(AppColors.textSecondary, 0.8) },
  dashboard: {
    gap: scale(14),
    paddingVertical: scale(16),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    backgroundColor: AppColors.primary,
  },
  block: { gap: scale(10) },
  amounts: { flexDirection: 'row', alignItems: 'center', gap: scale(14) },
  stacked: { flexDirection: 'column', alignItems: 'stretch', gap: scale(8) },
  column: { width: 1, height: '80%', backgroundColor: separator },
  line: { height: 1, backgroundColor: separator },
  label: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  shrinking: { flexShrink: 1 },
  pending: { fontSize: scale(19), fontWeight: '700', color: AppColors.textPrimary },
});
