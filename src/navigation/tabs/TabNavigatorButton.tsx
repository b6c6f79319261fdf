import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { StyleSheet } from 'react-native';
import { BUTTON_TYPES } from '#/constants/content';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props extends Pick<BottomTabBarButtonProps, 'onPress' | 'testID' | 'aria-selected'> {
  title: string;
  type?: string;
}

/** The step the operator wants taken, in the place of a tab. */
export function TabNavigatorButton({ title, type, ...press }: Props) {
  const isPortrait = useOrientation() === 'PORTRAIT';
  const isSecondary = type === BUTTON_TYPES.SECONDARY;
  return (
    <Touchable
      {...press}
      role="tab"
      hitSlop={scale(8)}
      style={[styles.button, !isPortrait && styles.wide, isSecondary && styles.secondary]}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.2}
        style={[styles.title, { fontSize: getTitleSize(title) }, isSecondary && styles.secondaryTitle]}
      >
        {title}
      </Text>
    </Touchable>
  );
}

/** Long words keep some room at their sides. */
const getTitleSize = (title: string) => scale(Math.min(16, 155 / title.length));

const styles = StyleSheet.create({
  button: {
    width: scale(105),
    height: scale(36),
    paddingHorizontal: scale(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  wide: { width: scale(200) },
  secondary: { backgroundColor: alpha(AppColors.white, 0.1) },
  title: { fontWeight: '700', color: AppColors.textPrimary },
  secondaryTitle: { color: AppColors.primary },
});
