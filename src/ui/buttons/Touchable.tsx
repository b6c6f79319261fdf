import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { AppColors } from '#/ui/theme/colors';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  ref?: Ref<View>;
  children?: ReactNode;
  rippleColor?: string;
  rippleRadius?: number;
  style?: StyleProp<ViewStyle>;
}

/** The app's pressable area. The ripple cannot be seen on light fills, so a press dims the content too. */
export function Touchable({ rippleColor = AppColors.ripple, rippleRadius, style, ...props }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!props.onPress}
      android_ripple={{ color: rippleColor, radius: rippleRadius, foreground: true }}
      {...props}
      style={({ pressed }) => [styles.clipped, style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  pressed: { opacity: 0.7 },
});
