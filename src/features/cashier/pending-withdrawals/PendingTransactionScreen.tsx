import { ScrollView, StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useGetPendingCashouts } from '#/api/player/use-cashier';
import { APP_DATE_TIME_FORMAT } from '#/constants/formats';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { useNavigation } from '#/core/navigation/use-navigation';
import { service } from '#/core/services';
import { formatMoney } from '#/core/translation/currency';
import { translate, translateServed } from '#/core/translation/i18n';
import { formatDate } from '#/core/utils/dates';
import { Button } from '#/ui/buttons/Button';
import { DetailCard } from '#/ui/layout/DetailRows';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { Stopwatch } from './stopwatch';

/** Shown before the chat, because most who open it then only want to know about their withdrawal. */
export function PendingTransactionScreen() {
  const { goBack } = useNavigation();
  const cashout = useGetPendingCashouts().data?.[0];
  const symbol = useUserCurrencySymbol();
  const { initialAmount, preferredOption, createdTime } = cashout ?? {};

  const amount = initialAmount ? formatMoney(initialAmount / 100, symbol) : '';
  const details = [
    { label: translate('transaction.amount'), value: amount },
    {
      label: translate('transaction.method'),
      value: preferredOption ? translateServed(`paymentMethod.${preferredOption}`) : '',
    },
    {
      label: translate('transaction.date'),
      value: createdTime ? (formatDate(createdTime * 1000, APP_DATE_TIME_FORMAT) ?? '') : '',
    },
  ];
  return (
    <ModalLayout>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SvgXml xml={Stopwatch} width="100%" height={scale(80)} style={styles.picture} aria-hidden />
        <Text style={styles.message}>{translate('transaction.pendingMessage')}</Text>
        <DetailCard details={details} style={styles.details} />
        <Button title={translate('labels.continueToChat')} onPress={() => service('chat')?.openChat()} />
        <Button color="secondary" title={translate('labels.cancel')} onPress={goBack} />
      </ScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: scale(12), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingBottom: scale(22) },
  picture: { marginVertical: scale(22) },
  message: {
    fontSize: scale(15),
    lineHeight: scale(22),
    fontWeight: '500',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  details: { marginVertical: scale(10) },
});
