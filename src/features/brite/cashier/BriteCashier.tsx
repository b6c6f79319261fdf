/*
 * Lays out the wallet: tabs, balance, pending withdrawals, the amount and one button that pays.
 * The mode and the bonus are state of BriteCashier and feed useBriteAmountSelector, whose result
 * drives the amount view, the fee preview and the button. Changing the tab therefore changes
 * balance, preset, errors and action together. The smaller components below call their own data
 * hooks, so each hook runs only while its part is on screen.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import Animated, { FadeInDown } from 'react-native-reanimated';
import type { Bonus } from '#/api/platform-layer/bonus';
import { useDepositBonuses } from '#/api/platform-layer/use-rewards';
import {
  useTotalBalanceWithCurrencySymbol,
  useWithdrawableBalanceWithCurrencySymbol,
} from '#/api/player/use-balance';
import { useActiveBonuses, useCheckCashierAvailability } from '#/api/player/use-cashier';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { translate } from '#/core/translation/i18n';
import { BalanceContainer } from '#/features/balance/entry';
import {
  dispatchTrackingBriteCashierClose,
  dispatchTrackingBriteCashierOpen,
} from '#/tracking/dispatchers/brite-cashier';
import { quadOut } from '#/ui/animations/easings';
import { Button } from '#/ui/buttons/Button';
import { Tabs, TabTypes } from '#/ui/tabs/Tabs';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BriteAmountSelectorView } from '../amounts/BriteAmountSelectorView';
import { useBriteAmountSelector } from '../amounts/use-brite-amount-selector';
import { DepositBonuses } from '../DepositBonuses';
import { useWithdrawalPlace } from '../payment/use-withdrawal';
import { BriteMaintenanceInfo, useIsMaintenance } from '../welcome/BriteMaintenanceInfo';
import { PendingWithdrawals } from './PendingWithdrawals';
import { WithdrawalFeePreview } from './WithdrawalFeePreview';

/**
 * The tab bar knows only positions, so this order translates both ways: method to active index,
 * and pressed index to method.
 */
const CASHIER_TABS = [
  { method: CASHIER_MODE.DEPOSIT, title: 'navigation.deposit' },
  { method: CASHIER_MODE.WITHDRAWAL, title: 'navigation.withdrawal' },
] as const;

/** "Ease out", as a curve because the browser animates no function. */
const entering = FadeInDown.delay(300).duration(400).easing(quadOut);

interface Props {
  /**
   * The tab to start on; closed deposits overrule it.
   */
  method: CashierMode;
  /** Chosen before the cashier opened. */
  bonus?: Bonus;
}

/** The wallet of a player who pays through their bank. */
export function BriteCashier({ method: firstMethod, bonus: firstBonus }: Props) {
  // The tabs and the button follow this value as it changes, but the first tab takes it only once,
  // because useState ignores its argument after the first render.
  const { isDepositDisabled } = useCheckCashierAvailability({ refetch: false });
  // A cashier that is open never turns from one to the other by itself, under the player's finger.
  const [method, setMethod] = useState(isDepositDisabled ? CASHIER_MODE.WITHDRAWAL : firstMethod);
  // Kept while the player looks at the other tab, so the choice is still there on return.
  const [bonus, setBonus] = useState(firstBonus);
  const isMaintenance = useIsMaintenance();
  const isDeposit = method === CASHIER_MODE.DEPOSIT;
  // The bonus code goes along on each render, so a bonus picked after the amount still reaches the
  // bank.
  const selector = useBriteAmountSelector({ bonusCode: bonus?.bonusCode, method });
  const { errorText, isLoading, withdrawableAmount, withdrawalFee } = selector;
  // Nobody pays an amount that they have not seen.
  const hasAmount = !selector.isAmountsConfigLoading && !errorText;

  useWithdrawalPlace();
  // The empty list ties both events to the opening and closing of the whole cashier; a change of
  // tab sends neither.
  useEffect(() => {
    dispatchTrackingBriteCashierOpen();
    return () => dispatchTrackingBriteCashierClose();
  }, []);

  // The tabs disappear only on the withdrawal side while deposits are closed. If deposits close
  // while the deposit tab is open, the tabs stay as the way out and the button is disabled. The
  // key on PendingWithdrawals mounts it afresh for each mode, which folds an expanded list. The
  // button lies outside the scroll view, so it stays in sight, and it needs a balance above 0 for
  // a withdrawal because findAmountError reports nothing for an empty or unknown one.
  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        {isMaintenance && <BriteMaintenanceInfo variant="cashier" style={styles.maintenance} />}
        {(isDeposit || !isDepositDisabled) && (
          <View style={styles.tabs}>
            <Tabs
              tabs={CASHIER_TABS}
              activeTab={CASHIER_TABS.findIndex((tab) => tab.method === method)}
              onChange={(index) => setMethod(CASHIER_TABS[index]?.method ?? CASHIER_MODE.DEPOSIT)}
              variant={TabTypes.Stretched}
            />
          </View>
        )}
        {isDeposit ? <TotalBalance /> : <WithdrawableBalance />}
        <View style={styles.content}>
          <PendingWithdrawals key={method} />
          <BriteAmountSelectorView {...selector} method={method} />
          {isDeposit ? (
            <OfferedBonuses selected={bonus} onSelect={setBonus} />
          ) : (
            <>
              <WithdrawalFeePreview amount={selector.amount} fee={withdrawalFee} isHidden={!hasAmount} />
              <BonusLossNotice />
            </>
          )}
        </View>
      </KeyboardAwareScrollView>
      <Animated.View entering={entering} style={styles.footer}>
        <Button
          testID="BriteCashier-action-btn"
          title={translate(isDeposit ? 'labels.continue' : 'cashier.withdrawal')}
          loading={isLoading}
          disabled={isMaintenance || !hasAmount || (isDeposit ? isDepositDisabled : !withdrawableAmount)}
          onPress={selector.onActionBtnPress}
        />
      </Animated.View>
    </View>
  );
}

/**
 * A component of its own because the balance hook could not be called conditionally inside
 * BriteCashier.
 */
const TotalBalance = () => (
  <BalanceContainer
    label={translate('wallet.balanceHeader')}
    balance={useTotalBalanceWithCurrencySymbol({ refetch: 15 })}
  />
);

/**
 * The counterpart for withdrawals, shown without the bonus button.
 */
const WithdrawableBalance = () => (
  <BalanceContainer
    label={translate('cashier.availableWithdrawal')}
    balance={useWithdrawableBalanceWithCurrencySymbol({ refetch: 10 })}
    showBonusButton={false}
  />
);

/**
 * Fetches the bonuses here but leaves the selection to BriteCashier, which needs its code for the
 * payment.
 */
const OfferedBonuses = (choice: Pick<ComponentProps<typeof DepositBonuses>, 'selected' | 'onSelect'>) => (
  <DepositBonuses bonuses={useDepositBonuses().data} {...choice} />
);

/**
 * Stays away while the bonuses are loading or could not be fetched, so a missing notice does not
 * prove that there are none.
 */
function BonusLossNotice() {
  const { currentData: bonuses } = useActiveBonuses();
  return bonuses?.length ? (
    <Text style={styles.notice}>{translate('cashier.withdrawalWillLoseBonuses')}</Text>
  ) : null;
}

/**
 * The notice hides its overflow because iOS otherwise paints a text's background past the rounded
 * corners. Content and footer share one horizontal padding, which keeps the button in line with
 * what scrolls above it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  maintenance: { borderRadius: 0, backgroundColor: AppColors.lightGray },
  tabs: { paddingTop: scale(8), paddingHorizontal: scale(7), backgroundColor: AppColors.backgroundSecondary },
  content: { gap: scale(14), padding: DEFAULT_HORIZONTAL_PADDING },
  notice: {
    overflow: 'hidden',
    padding: scale(12),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.bananaMania,
    fontSize: scale(13),
    lineHeight: scale(18),
    fontWeight: '600',
    color: AppColors.textPrimary,
  },
  footer: { paddingVertical: scale(10), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
});
