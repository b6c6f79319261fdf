import { StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const faint = { badge: alpha(AppColors.white, 0.4), icon: AppColors.textPrimary };

/** How a step looks that is behind the player, where they stand, and still to come. */
const POST_REGISTER_HEADER = {
  gradient: [AppColors.yellow, AppColors.yellow],
  passed: faint,
  current: { badge: AppColors.white, icon: AppColors.black },
  next: faint,
  chevron: alpha(AppColors.textPrimary, 0.6),
  badgeRadius: scale(10),
  iconSize: scale(22),
} as const;

/** Signed up, now the deposit, then the bonus. */
export const PostRegisterHeader = () => (
  <LinearGradient colors={POST_REGISTER_HEADER.gradient} style={styles.block}>
    <View style={styles.row}>
      <Badge icon="Check" state="passed" />
      <Chevron />
      <Badge icon="Card-Add" state="current" />
      <Chevron />
      <Badge icon="Gift" state="next" />
    </View>
    <View style={styles.row}>
      <Text style={styles.label}>{translate('generic.signedUp')}</Text>
      <Text style={[styles.label, styles.current]}>{translate('navigation.deposit')}</Text>
      <Text style={styles.label}>{translate('bonus.getBonus')}</Text>
    </View>
  </LinearGradient>
);

const Chevron = () => (
  <BrandIcon
    name="Chevron-Right"
    size={POST_REGISTER_HEADER.iconSize}
    color={POST_REGISTER_HEADER.chevron}
    aria-hidden
  />
);

const Badge = ({
  icon,
  state,
}: {
  icon: 'Check' | 'Card-Add' | 'Gift';
  state: 'passed' | 'current' | 'next';
}) => (
  <Shape backgroundColor={POST_REGISTER_HEADER[state].badge} borderRadius={POST_REGISTER_HEADER.badgeRadius}>
    <BrandIcon
      name={icon}
      size={POST_REGISTER_HEADER.iconSize}
      color={POST_REGISTER_HEADER[state].icon}
      aria-hidden
    />
  </Shape>
);

interface ShapeProps extends ViewProps {
  size?: number;
  borderRadius?: number;
  backgroundColor?: string;
}

/** A circle unless it is told otherwise. */
export const Shape = ({
  size = scale(61),
  borderRadius = size,
  backgroundColor = alpha(AppColors.white, 0.2),
  style,
  ...props
}: ShapeProps) => (
  <View
    {...props}
    style={[styles.shape, { width: size, height: size, borderRadius, backgroundColor }, style]}
  />
);

const styles = StyleSheet.create({
  block: { minHeight: scale(150), justifyContent: 'center', gap: scale(8), paddingHorizontal: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  label: { width: '30%', fontSize: scale(13), textAlign: 'center', color: AppColors.textPrimary },
  current: { fontWeight: '700' },
  shape: { alignItems: 'center', justifyContent: 'center' },
});
