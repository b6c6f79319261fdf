import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { AmountStepper } from '#/ui/inputs/AmountStepper';
import { PresetAmounts } from '#/ui/inputs/PresetAmounts';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BriteAmountSelectorEnum, type BriteAmountSelectorVariant } from './variants';

interface Props {
  variant?: BriteAmountSelectorVariant;
  method?: CashierMode;
  amount: number;
  availableAmounts: readonly number[];
  currencySymbol: string;
  /** What is wrong with the amount. */
  errorText?: string;
  totalBalance?: number;
  withdrawableAmount?: number;
  /** Takes what was typed. */
  onAmountChange: (text: string) => void;
  /** Takes an offered amount. */
  onAmountPress: (amount: number) => void;
  increaseHandler: (amount: number) => void;
  decreaseHandler: (amount: number) => void;
  onActionBtnPress: () => void;
  actionBtnTitle?: string;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BriteAmountSelectorView({
  variant = BriteAmountSelectorEnum.Default,
  method = CASHIER_MODE.DEPOSIT,
  amount,
  availableAmounts,
  currencySymbol,
  errorText,
  totalBalance,
  withdrawableAmount,
  onAmountChange,
  onAmountPress,
  increaseHandler,
  decreaseHandler,
  onActionBtnPress,
  actionBtnTitle,
  isLoading = false,
  style,
}: Props) {
  const isDeposit = method === CASHIER_MODE.DEPOSIT;
  const isLoggedOut = variant === BriteAmountSelectorEnum.LoggedOut;
  const toText = (value: number) => formatMoney(value, currencySymbol);
  const presets = isDeposit && (
    <PresetAmounts
      amounts={availableAmounts.map(toText)}
      selected={toText(amount)}
      onPress={(index) => onAmountPress(availableAmounts[index] ?? amount)}
    />
  );

  return (
    <View style={[styles.container, style]}>
      <View style={[styles.amounts, !isLoggedOut && styles.frame]}>
        {isLoggedOut && presets}
        <AmountStepper
          testID="BriteAmountSelector-amount"
          value={toText(amount)}
          onChangeText={onAmountChange}
          onDecrease={() => decreaseHandler(amount)}
          onIncrease={() => increaseHandler(amount)}
          errorText={errorText}
        />
        {variant === BriteAmountSelectorEnum.QuickDeposit && (
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.line}>
            {totalBalance === undefined
              ? ''
              : translate('cashier.currentBalance', { amount: totalBalance, currency: currencySymbol })}
          </Text>
        )}
        {!isDeposit && Boolean(withdrawableAmount) && (
          <Text style={styles.line}>
            {translate('cashier.withdrawalMsgAmountLeftToPlay', {
              amount: formatMoney(Math.max(0, Number(withdrawableAmount) - amount), ''),
              currencySymbol,
            })}
          </Text>
        )}
        {!isLoggedOut && presets}
      </View>
      {variant !== BriteAmountSelectorEnum.Default && (
        <Button
          title={actionBtnTitle ?? translate('brite.buttomDepositAndPlay')}
          loading={isLoading}
          disabled={Boolean(errorText) || (!isDeposit && !withdrawableAmount)}
          onPress={onActionBtnPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: scale(12) },
  amounts: { gap: scale(8) },
  frame: {
    padding: scale(12),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderColor: AppColors.border,
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  line: { fontSize: scale(12), textAlign: 'center', color: AppColors.textPrimary },
});
