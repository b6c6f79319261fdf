import { ScrollView, StyleSheet } from 'react-native';
import { FORMAT } from '#/constants/payments';
import { findTranslationKey } from '#/constants/translation-keys';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { useTimeFormat } from '#/ui/inputs/use-day-format';
import { DetailCard } from '#/ui/layout/DetailRows';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { describePaymentAmounts } from './describe-payment-amounts';
import { timeOf } from './describe-transactions';

type Props = ScreenProps<AccountRoutes['PaymentTransactionDetailsModal']>;

export function PaymentTransactionDetailsScreen({ route }: Props) {
  const { transaction } = route.params;
  const symbol = useUserCurrencySymbol();
  const formatTime = useTimeFormat();
  const areFeesShown = Boolean(useFeatureFlags()?.show_withdrawal_fee);
  const { paid, received } = describePaymentAmounts(transaction, symbol, areFeesShown);
  const status = translate(
    findTranslationKey('accountTransactionStatus', transaction.transactionStatus ?? ''),
  );

  return (
    <ModalLayout testID="PaymentTransactionDetailsScreen-root">
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.time}>
          {formatTime(timeOf(transaction) * 1000, FORMAT)}
        </Text>
        <DetailCard details={paid} result={received} />
        <DetailCard details={[{ label: translate('transaction.status'), value: status }]} />
      </ScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: scale(12), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(20) },
  time: {
    marginBottom: scale(8),
    fontSize: scale(17),
    fontWeight: '700',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
});
