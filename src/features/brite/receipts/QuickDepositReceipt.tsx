/*
 * Shows in a PaymentSheet what came of a quick deposit. The outer component derives the outcome
 * and picks a view: one for success, one for both failed and pending payments. The views receive
 * the route params and the afterReading made above them, so the reading timer runs on undisturbed
 * when a changed outcome swaps one view for the other.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useTotalBalance } from '#/api/player/use-balance';
import { FORMAT } from '#/constants/payments';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { Checkmark, Warning } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { useTimeFormat } from '#/ui/inputs/use-day-format';
import { DetailCard } from '#/ui/layout/DetailRows';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { paymentSignal } from '../payment/payment';
import { PaymentSheet } from '../quick-deposit/PaymentSheet';
import type { BriteTransactionDetails } from '../rules/types';
import { getDepositReceiptOutcome } from './outcome';
import { SupportLinks } from './SupportLinks';
import { useReading } from './use-reading';

interface ViewProps {
  txnDetails: BriteTransactionDetails;
  /**
   * Wraps a press so that 'read' is sent before the press navigates. The views get it handed down,
   * as calling useReading themselves would start a second timer.
   */
  afterReading: ReturnType<typeof useReading>;
}

/** What became of a quick deposit, over the game that goes on. */
export function QuickDepositReceipt({ route: { params } }: ScreenProps<Routes['QuickDepositReceiptModal']>) {
  // No withdrawal comes this way, so the signal is fixed, unlike in BriteReceipt.
  const afterReading = useReading(paymentSignal);
  const isAutoRegisterFlow = useAppSelector(selectIsBriteAutoRegisterFlowEnabled);
  // A deposit at CASHIER_INIT_DEPOSIT_SUCCESS is 'pending' despite the name, as the payment has
  // just begun; CASHIER_TRANSFER_SUCCESS is 'success' whatever the flag.
  const outcome = getDepositReceiptOutcome(params.txnDetails, isAutoRegisterFlow);
  const isSuccess = outcome === 'success';
  return (
    <PaymentSheet testID="QuickDepositReceipt-root">
      <SvgXml
        xml={isSuccess ? Checkmark : Warning}
        width={scale(80)}
        height={scale(80)}
        style={styles.icon}
        aria-hidden
      />
      {isSuccess ? (
        <QuickDepositSuccessView {...params} afterReading={afterReading} />
      ) : (
        <QuickDepositFailureView {...params} afterReading={afterReading} isPending={outcome === 'pending'} />
      )}
    </PaymentSheet>
  );
}

/**
 * The amount comes from the transaction's record and the balance from its own hook; neither is
 * worked out from the other. Both are put behind the currency symbol as they are, without
 * formatting.
 */
function QuickDepositSuccessView({ txnDetails: { amount }, afterReading }: ViewProps) {
  const { goBack } = useNavigation();
  // Fixed at the first render: the view renders again when the balance arrives, and the time would
  // otherwise jump.
  const [shownAt] = useState(() => new Date());
  const formatTime = useTimeFormat();
  // While it is undefined the row stands there with an empty value. The check is for undefined, so
  // that a balance of 0 is still shown as 0.
  const [balance] = useTotalBalance();
  const symbol = useUserCurrencySymbol();
  return (
    <>
      <Text accessibilityRole="header" style={styles.message}>
        {translate('brite.depositReceiptSuccessMessage')}
      </Text>
      <Text style={styles.text}>{formatTime(shownAt, FORMAT)}</Text>
      <DetailCard
        details={[{ label: translate('cashier.receiptDeposited'), value: `${symbol}${amount}` }]}
        result={{
          label: translate('cashier.receiptTotalBalance'),
          value: balance === undefined ? '' : `${symbol}${balance}`,
        }}
      />
      <Button title={translate('generic.done')} onPress={afterReading(goBack)} />
    </>
  );
}

/**
 * A pending payment gets the title and text of a review and no retry, because a second deposit
 * might then be paid on top of the first. A failed one can be tried again. Both show the
 * transaction's id, which the player can quote to support, or an empty value where the record has
 * none.
 */
function QuickDepositFailureView({
  txnDetails,
  isPending,
  afterReading,
}: ViewProps & { isPending: boolean }) {
  // A retry replaces the receipt with the deposit sheet, so cancelling there leads to what lay
  // under the receipt and not back to it.
  const { goBack, replace } = useNavigation();
  return (
    <>
      <Text accessibilityRole="header" style={styles.message}>
        {translate(isPending ? 'OstrixCashier.receiptTxUnderReviewTitle' : 'brite.depositFailedLogin')}
      </Text>
      {isPending && <Text style={styles.text}>{translate('OstrixCashier.receiptTxUnderReviewMsg')}</Text>}
      <DetailCard
        details={[{ label: translate('transaction.transactionId'), value: txnDetails.txnId ?? '' }]}
      />
      <SupportLinks />
      {!isPending && (
        <Button
          title={translate('generic.tryAgain')}
          onPress={afterReading(() => replace({ screen: 'BriteQuickDepositModal' }))}
        />
      )}
      <Button color="secondary" title={translate('labels.close')} onPress={afterReading(goBack)} />
    </>
  );
}

/**
 * The sheet sets no alignment for its children, so the picture, having a fixed width, has to
 * centre itself.
 */
const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  message: {
    fontSize: scale(16),
    lineHeight: scale(22),
    fontWeight: '700',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  text: { fontSize: scale(13), textAlign: 'center', color: AppColors.textPrimary },
});
