import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useCancelPendingWithdrawal } from '#/api/platform-layer/use-withdrawals';
import type { PendingWithdrawal } from '#/api/platform-layer/withdrawals';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { useCurrencySymbolByCurrencyCode } from '#/core/static-config/hooks';
import { TOAST_TYPES, Toast } from '#/core/toast';
import { formatCurrency } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { formatDate } from '#/core/utils/dates';
import { BrandIcon } from '#/icons/BrandIcon';
import { dispatchTrackingBriteCancelWithdrawal } from '#/tracking/dispatchers/brite-cashier';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { AnimatedVerticalLine, useAlarm } from '#/ui/buttons/AnimatedVerticalLine';
import { NoticeButton } from '#/ui/buttons/NoticeButton';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { showUntilRead } from '../tell-of-pending-payment';

interface Props extends PendingWithdrawal {
  /** The row's coming, going and moving, which its list decides on. */
  animatedProps?: Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting' | 'layout'>;
  /** Drawn for the dashboard's dark notification area. */
  isDashboardNotification?: boolean;
  displayDivider?: boolean;
  /** The word in place of the icon. */
  displayCancelButton?: boolean;
  stripInsignificantZeros?: boolean;
}

/** A withdrawal that the operator has not paid out yet, and the player's way to take it back. */
export function PendingWithdrawalItem({
  amount,
  timestamp,
  userCurrency,
  transactionId,
  animatedProps,
  isDashboardNotification = false,
  displayDivider = false,
  displayCancelButton = false,
  stripInsignificantZeros = false,
}: Props) {
  const balanceSymbol = useUserCurrencySymbol();
  const symbol = useCurrencySymbolByCurrencyCode(userCurrency) ?? balanceSymbol;
  const [cancelWithdrawal, { isLoading }] = useCancelPendingWithdrawal({
    amount,
    transactionCurrency: userCurrency,
    transactionId,
    timestamp,
  });
  const alarm = useAlarm();

  const cancel = async () => {
    const outcome = await cancelWithdrawal();
    if (!outcome) return;
    dispatchTrackingBriteCancelWithdrawal({
      amount,
      currency: userCurrency,
      txId: transactionId,
      txStatus: TRACKED[outcome],
    });
    if (outcome === 'done') {
      Toast.success({ message: translate('OstrixCashier.receiptWithdrawalInfoMessageSuccess') });
    } else if (outcome === 'unknown') {
      showUntilRead({ type: TOAST_TYPES.LIGHT, message: translate('errors.cancelOutcomeUnknown') });
    } else {
      Toast.error({ message: translate('OstrixCashier.receiptWithdrawalInfoMessageError') });
      alarm.raise();
    }
  };

  const look = isDashboardNotification ? dashboardLook : plainLook;
  return (
    <Animated.View {...animatedProps}>
      {displayDivider && <Divider width={1} color={AppColors.divider} style={styles.divider} />}
      <View style={[styles.row, isLoading && styles.faded]}>
        <AnimatedVerticalLine status={alarm.status} style={styles.line} />
        <View style={styles.texts}>
          <Text style={look.amount}>{formatCurrency(amount, symbol, { stripInsignificantZeros })}</Text>
          <Text style={look.date}>{formatDate(timestamp, TIME_FORMAT)}</Text>
        </View>
        {isDashboardNotification ? (
          <NoticeButton title={translate('labels.cancel')} loading={isLoading} onPress={cancel} />
        ) : (
          <Touchable
            accessibilityLabel={translate('labels.cancel')}
            disabled={isLoading}
            hitSlop={scale(12)}
            onPress={cancel}
          >
            {isLoading ? (
              <ActivityIndicator size={scale(24)} />
            ) : displayCancelButton ? (
              <Text style={styles.cancel}>{translate('labels.cancel')}</Text>
            ) : (
              <BrandIcon name="Cancel" />
            )}
          </Touchable>
        )}
      </View>
    </Animated.View>
  );
}

const TRACKED = { done: 'Successful', unknown: 'Unknown', failed: 'Failed' } as const;

/** The same in every language of the app. */
const TIME_FORMAT = 'EEE, MMM d, yyyy, h:mm a';

const plainLook = StyleSheet.create({
  amount: { fontSize: scale(15), fontWeight: '700', color: AppColors.textPrimary },
  date: { fontSize: scale(11), color: AppColors.darkGray },
});

const dashboardLook = StyleSheet.create({
  amount: { fontSize: scale(15), fontWeight: '700', color: AppColors.white },
  date: { fontSize: scale(11), color: AppColors.white },
});

const styles = StyleSheet.create({
  divider: { marginVertical: scale(10) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: scale(46) },
  faded: { opacity: 0.5 },
  line: { alignSelf: 'stretch' },
  texts: { flex: 1, gap: scale(4) },
  cancel: {
    fontSize: scale(13),
    fontWeight: '600',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
});
