import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

export const VERTICAL_LINE_COLOR = AppColors.yellow;

interface Props {
  /** From 0, the primary colour, to 1, the secondary one. */
  status: SharedValue<number>;
  primaryColor?: string;
  secondaryColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The marker at the left edge of a notification; it slides to the alarm colour and back. */
export function AnimatedVerticalLine({
  status,
  primaryColor = VERTICAL_LINE_COLOR,
  secondaryColor = AppColors.red,
  style,
}: Props) {
  const color = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(status.get(), [0, 1], [primaryColor, secondaryColor]),
  }));
  return <Animated.View style={[styles.line, color, style]} />;
}

const styles = StyleSheet.create({
  line: { width: scale(4), borderRadius: scale(2) },
});
