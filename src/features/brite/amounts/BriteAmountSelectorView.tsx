import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { AmountStepper } from '#/ui/inputs/AmountStepper';
import { PredefinedAmounts } from '#/ui/inputs/PredefinedAmounts';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BriteAmountSelectorSkeleton } from './BriteAmountSelectorSkeleton';
import type { useBriteAmountSelector } from './use-brite-amount-selector';
import {
  BriteAmountSelectorEnum,
  type BriteAmountSelectorSkeletonVariant,
  type BriteAmountSelectorVariant,
} from './variants';

export interface SelectorLook {
  variant?: BriteAmountSelectorVariant;
  method?: CashierMode;
  actionBtnTitle?: string;
  skeletonVariant?: BriteAmountSelectorSkeletonVariant;
  style?: StyleProp<ViewStyle>;
}

type Props = SelectorLook & ReturnType<typeof useBriteAmountSelector>;

export function BriteAmountSelectorView({ skeletonVariant, ...props }: Props) {
  if (props.isAmountsConfigLoading) {
    return <BriteAmountSelectorSkeleton variant={skeletonVariant} style={props.style} />;
  }
  return (
    <Animated.View entering={FadeIn.duration(DEFAULT_ANIMATION_DURATION)}>
      <AmountChoice {...props} />
    </Animated.View>
  );
}

function AmountChoice({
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
  isLoading,
  style,
}: Omit<Props, 'skeletonVariant'>) {
  const isDeposit = method === CASHIER_MODE.DEPOSIT;
  const isLoggedOut = variant === BriteAmountSelectorEnum.LoggedOut;
  const toText = (value: number) => formatMoney(value, currencySymbol);
  const presets = isDeposit && (
    <PredefinedAmounts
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
