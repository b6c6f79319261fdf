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
      <Step icon="Check" state="passed" label={translate('generic.signedUp')} />
      <Chevron />
      <Step icon="Card-Add" state="current" label={translate('navigation.deposit')} />
      <Chevron />
      <Step icon="Gift" state="next" label={translate('bonus.getBonus')} />
    </View>
  </LinearGradient>
);

const Chevron = () => (
  <View style={styles.chevron}>
    <BrandIcon
      name="Chevron-Right"
      size={POST_REGISTER_HEADER.iconSize}
      color={POST_REGISTER_HEADER.chevron}
      aria-hidden
    />
  </View>
);

interface StepProps {
  icon: 'Check' | 'Card-Add' | 'Gift';
  state: 'passed' | 'current' | 'next';
  label: string;
}

const Step = ({ icon, state, label }: StepProps) => (
  <View style={styles.step}>
    <Shape
      backgroundColor={POST_REGISTER_HEADER[state].badge}
      borderRadius={POST_REGISTER_HEADER.badgeRadius}
    >
      <BrandIcon
        name={icon}
        size={POST_REGISTER_HEADER.iconSize}
        color={POST_REGISTER_HEADER[state].icon}
        aria-hidden
      />
    </Shape>
    <Text style={[styles.label, state === 'current' && styles.current]}>{label}</Text>
  </View>
);

const BADGE_SIZE = scale(61);

interface ShapeProps extends ViewProps {
  size?: number;
  borderRadius?: number;
  backgroundColor?: string;
}

/** A circle unless it is told otherwise. */
export const Shape = ({
  size = BADGE_SIZE,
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
  block: { minHeight: scale(150), justifyContent: 'center', padding: scale(12) },
  row: { flexDirection: 'row', justifyContent: 'center' },
  step: { width: '30%', alignItems: 'center', gap: scale(8) },
  label: { fontSize: scale(13), lineHeight: scale(18), textAlign: 'center', color: AppColors.textPrimary },
  current: { fontWeight: '700' },
  chevron: { width: 0, height: BADGE_SIZE, alignItems: 'center', justifyContent: 'center' },
  shape: { alignItems: 'center', justifyContent: 'center' },
});
