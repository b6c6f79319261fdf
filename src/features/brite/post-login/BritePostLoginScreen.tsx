/*
 * Draws the screen that follows a login through the bank, from the route's txnStatus and
 * transactionAmount together with the balance, the cashier's availability and the deposit bonuses.
 * The two params settle whether something failed, whether there was a deposit at all and whether
 * it is still under review. Those flags choose the alerts in the banner, whether a new deposit is
 * offered and how the lobby button looks. The chosen bonus is held here, so that what is picked in
 * DepositBonuses reaches BriteAmountSelector as its bonus code.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDepositBonuses } from '#/api/platform-layer/use-rewards';
import { useTotalBalanceWithCurrencySymbol } from '#/api/player/use-balance';
import { useCheckCashierAvailability } from '#/api/player/use-cashier';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { selectIsBriteAutoRegisterFlowEnabled } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { getErrorMessage } from '#/core/translation/error-messages';
import { translate } from '#/core/translation/i18n';
import { BalanceContainer } from '#/features/balance/entry';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { AppColors, alpha } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BriteAmountSelector } from '../amounts/BriteAmountSelector';
import { DepositBonuses } from '../DepositBonuses';
import { warnOfGambling } from '../player-notices';
import {
  getDepositOutcome,
  getNegativeCategoryUserStatusCheck,
  getTransactionFailure,
} from '../rules/outcomes';
import { checkShouldDisplayRgWarningMessage } from '../rules/rg-warning';
import { BritePostLoginSkeleton } from './BritePostLoginSkeleton';

/** Once the screen has come in. */
const WARNING_DELAY = 300;

type Props = ScreenProps<Routes['BritePostLoginModal']>;

/** After a login through the bank: what the player has now, and the way to a deposit or to the games. */
export function BritePostLoginScreen({ route: { params } }: Props) {
  const { txnStatus, transactionAmount } = params;
  const balance = useTotalBalanceWithCurrencySymbol({ refetch: 10 });
  const { isDepositDisabled } = useCheckCashierAvailability({ refetch: false });
  const { data: bonuses, isFetching } = useDepositBonuses();
  // The starting value is taken on the first render only: bonuses that arrive later do not select
  // themselves here, and the bonus code stays undefined until onSelect is called.
  const [selected, select] = useState(bonuses?.[0]);

  useEffect(() => {
    // Checked once, on mount; when no warning is due, no timer is set and there is nothing to
    // clear.
    if (!checkShouldDisplayRgWarningMessage('postLogin')) return;
    const timer = setTimeout(warnOfGambling, WARNING_DELAY);
    // Leaving before the delay is over cancels the notice, which would otherwise appear over
    // whatever screen comes next.
    return () => clearTimeout(timer);
  }, []);

  // Rests on the status alone, so the alert can show with or without a deposit. Its text falls
  // back to the general message when the status has none of its own.
  const hasFailed =
    getNegativeCategoryUserStatusCheck(txnStatus) ||
    getTransactionFailure({ transactionStatus: txnStatus, isLogin: true });
  // Strictly zero, which is what greetAfterStart passes when there was no deposit. An undefined
  // amount therefore counts as a deposit whose size is not known.
  const isDepositless = transactionAmount === 0;
  // Needed only to judge a deposit: for a login without one, the check below stops at
  // isDepositless and the status is not read as a deposit's outcome.
  const isAutoRegisterFlow = useAppSelector(selectIsBriteAutoRegisterFlowEnabled);
  // Whoever has paid is not offered to pay again while the money is on its way.
  const isUnderReview =
    !isDepositless && getDepositOutcome({ txnStatus }, isAutoRegisterFlow) === 'Processing';
  // With amount 0, or amount 50 still 'Processing', this is true and the lobby button keeps its
  // default type. With amount 50 and any other outcome it is false, and the button turns 'clear'
  // on a tinted band.
  const isLobbyFirst = isDepositless || isUnderReview;
  // The amount selector and the bonuses drop out when deposits are disabled or the last one is
  // under review. The lobby button is drawn in every case, so there is still a way on.
  return (
    <FormScreen
      testID="BritePostLoginScreen-root"
      trackID="BritePostLogin"
      banner={
        <>
          {hasFailed && (
            <Text accessibilityRole="alert" style={styles.failure}>
              {getErrorMessage(txnStatus, 'britePNP') ?? translate('brite.depositFailedLogin')}
            </Text>
          )}
          {isUnderReview && (
            <View accessibilityRole="alert" style={styles.review}>
              <Text style={styles.reviewTitle}>{translate('OstrixCashier.receiptTxUnderReviewTitle')}</Text>
              <Text style={styles.reviewText}>{translate('OstrixCashier.receiptTxUnderReviewMsg')}</Text>
            </View>
          )}
          <BalanceContainer balance={balance} label={translate('wallet.balanceHeader')} />
        </>
      }
    >
      {!isDepositDisabled && !isUnderReview && (
        <>
          <View style={isDepositless && [styles.emphasis, styles.underBalance]}>
            <BriteAmountSelector
              bonusCode={selected?.bonusCode}
              transactionAmount={transactionAmount}
              variant={isDepositless ? 'post_depositless_login' : 'post_login'}
              skeletonVariant="wallet"
            />
          </View>
          {isFetching ? (
            <BritePostLoginSkeleton />
          ) : (
            <DepositBonuses bonuses={bonuses} selected={selected} onSelect={select} />
          )}
        </>
      )}
      <View style={!isLobbyFirst && styles.emphasis}>
        <Button
          testID="BritePostLoginScreen-lobby-btn"
          title={translate('generic.goToLobby')}
          type={isLobbyFirst ? undefined : 'clear'}
          onPress={() => RootNavigation.navigate('TabStack', { screen: 'CasinoTab' })}
        />
      </View>
      {isDepositless && <Divider />}
    </FormScreen>
  );
}

/**
 * In emphasis the negative margin and the equal padding cancel out: the tinted band grows wider
 * while its content stays in line. Change one and the other must follow.
 */
const styles = StyleSheet.create({
  failure: {
    paddingVertical: scale(12),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    fontSize: scale(14),
    lineHeight: scale(20),
    textAlign: 'center',
    color: AppColors.white,
    backgroundColor: AppColors.toastError,
  },
  review: {
    gap: scale(6),
    paddingVertical: scale(16),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    backgroundColor: AppColors.bananaMania,
  },
  reviewTitle: { fontSize: scale(18), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  reviewText: {
    fontSize: scale(14),
    lineHeight: scale(20),
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  /** Out to the screen's edges. */
  emphasis: {
    marginHorizontal: -DEFAULT_HORIZONTAL_PADDING,
    paddingVertical: scale(16),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    backgroundColor: alpha(AppColors.secondary, 0.05),
  },
  underBalance: { marginTop: scale(-17) },
});
