import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { ButtonType } from '#/constants/content';
import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const ICON_SIZE = scale(22);

const LOOKS: Record<ButtonType, { backgroundColor: string; borderColor?: string; color: string }> = {
  primary: { backgroundColor: AppColors.secondary, color: AppColors.textSecondary },
  // On a white page only its edge tells it from a text.
  secondary: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.border,
    color: AppColors.textPrimary,
  },
  tertiary: { backgroundColor: AppColors.secondary, color: AppColors.primary },
};

interface Props extends Omit<TouchableProps, 'children'> {
  title?: string;
  subtitle?: string;
  type?: ButtonType;
  /** SVG documents. */
  leftIcon?: string;
  rightIcon?: string;
}

/** The large button with which the operator's content calls the player to do something. */
export function CtaButton({
  title,
  subtitle,
  type = 'primary',
  leftIcon,
  rightIcon,
  style,
  ...props
}: Props) {
  const { color, ...box } = LOOKS[type] ?? LOOKS.primary;
  return (
    <Touchable
      rippleColor={AppColors.white33}
      {...props}
      style={[styles.button, box, box.borderColor && styles.edged, style]}
    >
      <View style={styles.row}>
        {leftIcon ? <SvgXml xml={leftIcon} width={ICON_SIZE} height={ICON_SIZE} /> : null}
        <Text style={[styles.title, { color }]}>{title}</Text>
        {rightIcon ? <SvgXml xml={rightIcon} width={ICON_SIZE} height={ICON_SIZE} /> : null}
      </View>
      {subtitle ? <Text style={[styles.subtitle, { color }]}>{subtitle}</Text> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: scale(54),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(16),
    paddingVertical: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  edged: { borderWidth: DEFAULT_BORDER_WIDTH },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scale(8) },
  title: { flexShrink: 1, fontSize: scale(18), fontWeight: '700', textAlign: 'center' },
  subtitle: { fontSize: scale(11), fontWeight: '700', letterSpacing: 0.17, textAlign: 'center' },
});
