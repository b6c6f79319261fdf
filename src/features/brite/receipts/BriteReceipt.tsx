/*
 * Shows the result of a bank payment as a modal: picture and title, then the amounts or an
 * explanation with support links, then the buttons. All of it follows from the receipt in the
 * route params and one remote flag, which getReceiptOutcome turns into one of three outcomes. Each
 * button is wrapped in afterReading, so whoever showed the receipt hears that it was read before
 * navigation goes on.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import {
  CASHIER_MODE,
  PAYMENT_TRANSACTION_TYPES,
  TransactionDetailsContainerVariant,
} from '#/constants/payments';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { getTransactionAmount } from '#/core/utils/payment-amounts';
import { Checkmark, Warning } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { useTimeFormat } from '#/ui/inputs/use-day-format';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { paymentSignal } from '../payment/payment';
import { withdrawalSignal } from '../payment/withdrawal';
import { explainFailure, getAnswer, getReceiptOutcome, getReceiptTitle } from './outcome';
import { SupportLinks } from './SupportLinks';
import { TransactionDetailsContainer } from './TransactionDetailsContainer';
import { useReading } from './use-reading';

/** What became of a deposit or a withdrawal through the bank. */
export function BriteReceipt({ route: { params: receipt } }: ScreenProps<Routes['BriteReceiptModal']>) {
  // Deposits may leave isDeposit out, so an exact false is what marks a withdrawal, here as in
  // getReceiptOutcome. The signal has to match the kind of payment, because 'read' goes to
  // whatever it holds at that moment; while it holds nothing, nothing is sent.
  const afterReading = useReading(receipt.isDeposit === false ? withdrawalSignal : paymentSignal);
  const { goBack, replace } = useNavigation();
  // The time at which the receipt opened, not that of the payment. The initializer runs once, so
  // later renders do not move it.
  const [shownAt] = useState(() => new Date());
  const formatTime = useTimeFormat();
  // The flag decides about a deposit at DEPOSIT_SUCCESS: 'pending' with it on, 'success' with it
  // off. Withdrawals ignore it. Since it is read through a selector, an open receipt follows a
  // change of the flag.
  const outcome = getReceiptOutcome(receipt, useAppSelector(selectIsBriteAutoRegisterFlowEnabled));
  // The other two outcomes share the warning picture and the support links; they differ in title,
  // text and first button.
  const isSuccess = outcome === 'success';
  // Picks the title and the kind of transaction in the details, and is the mode in which a retry
  // opens the cashier.
  const method = receipt.isDeposit === false ? CASHIER_MODE.WITHDRAWAL : CASHIER_MODE.DEPOSIT;

  // A retry is offered on 'failure' alone: while a payment is 'pending' the money may still move,
  // so the first button merely closes. The retry replaces the receipt, so that going back from the
  // cashier does not lead to an outdated result. A successful withdrawal has a text as its status,
  // so getAnswer returns its record there and the amount can be read from it.
  return (
    <ModalLayout testID="BriteReceipt-root">
      <ScrollView>
        <LinearGradient style={styles.header}>
          <SvgXml xml={isSuccess ? Checkmark : Warning} width={scale(80)} height={scale(80)} aria-hidden />
          <Text accessibilityRole="header" style={styles.title}>
            {translate(getReceiptTitle(method, outcome))}
          </Text>
        </LinearGradient>
        <View style={styles.body}>
          {isSuccess ? (
            <>
              <Text style={styles.text}>{formatTime(shownAt, 'EEEE, MMMM do yyyy, HH:mm')}</Text>
              <TransactionDetailsContainer
                variant={TransactionDetailsContainerVariant.Receipt}
                transactionType={
                  method === CASHIER_MODE.DEPOSIT
                    ? PAYMENT_TRANSACTION_TYPES.DEPOSIT
                    : PAYMENT_TRANSACTION_TYPES.WITHDRAWAL
                }
                amount={getTransactionAmount(getAnswer(receipt))}
                withdrawalFee={receipt.isDeposit === false ? receipt.withdrawalFee : undefined}
              />
            </>
          ) : (
            <>
              <Text style={styles.text}>
                {outcome === 'pending'
                  ? translate('OstrixCashier.receiptTxUnderReviewMsg')
                  : explainFailure(receipt)}
              </Text>
              <SupportLinks />
            </>
          )}
        </View>
        <View style={styles.buttons}>
          {outcome === 'failure' ? (
            <Button
              color="accent"
              title={translate('generic.tryAgain')}
              onPress={afterReading(() => replace({ screen: 'BriteCashierModal', params: { method } }))}
            />
          ) : (
            <Button color="accent" title={translate('labels.close')} onPress={afterReading(goBack)} />
          )}
          <Button
            type="clear"
            title={translate('generic.goToLobby')}
            onPress={afterReading(() => RootNavigation.navigate('TabStack', { screen: 'CasinoTab' }))}
          />
        </View>
      </ScrollView>
    </ModalLayout>
  );
}

/**
 * The header has a least height, not a fixed one, so a title of several lines makes it grow.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: scale(200),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(12),
    padding: DEFAULT_HORIZONTAL_PADDING,
  },
  title: { fontSize: scale(20), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  body: { gap: scale(20), padding: DEFAULT_HORIZONTAL_PADDING },
  text: {
    fontSize: scale(14),
    lineHeight: scale(20),
    fontWeight: '500',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  /** Right below the details, because notices show near the lower edge. */
  buttons: { gap: scale(8), padding: DEFAULT_HORIZONTAL_PADDING },
});
