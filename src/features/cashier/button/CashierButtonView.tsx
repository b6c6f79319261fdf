import { StyleSheet } from 'react-native';
import { CashierButtonVariant } from '#/constants/payments';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const BUTTON_COLORS = {
  button: AppColors.primary,
  text: AppColors.textPrimary,
  icon: AppColors.white,
  depositIcon: AppColors.secondary,
};

interface Props {
  onPress: () => void;
  variant?: CashierButtonVariant;
}

/** The app's own deposit button. */
export function CashierButtonView({ onPress, variant = CashierButtonVariant.Default }: Props) {
  if (variant === CashierButtonVariant.Compact) {
    return (
      <Touchable accessibilityLabel={translate('navigation.deposit')} onPress={onPress} hitSlop={scale(10)}>
        <BrandIcon name="Wallet" color={BUTTON_COLORS.icon} />
      </Touchable>
    );
  }
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <BrandIcon name="Card-Add" size={scale(22)} color={BUTTON_COLORS.depositIcon} />
      <Text style={styles.label}>{translate('navigation.deposit')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: scale(8),
    height: scale(40),
    paddingHorizontal: scale(14),
    borderRadius: scale(20),
    backgroundColor: BUTTON_COLORS.button,
  },
  label: { fontSize: scale(15), fontWeight: '700', color: BUTTON_COLORS.text },
});
