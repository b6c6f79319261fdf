import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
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

/** Turns a notification's line to the alarm colour for a while. */
export function useAlarm() {
  const status = useSharedValue(0);
  const raise = () =>
    status.set(withSequence(withTiming(1), withDelay(3000, withTiming(0, { duration: 300 }))));
  return { status, raise };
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
