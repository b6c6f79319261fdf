/*
 * Draws a bar whose fill glides to each new progress. The progress is rounded up to a target, the
 * effect animates the shared value towards it, and the animated style turns that value into a
 * width, without drawing the component again for every frame.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  type EasingFunction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

interface Props {
  /** From 0 to 1. */
  progress: number;
  color?: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  fillStyle?: StyleProp<ViewStyle>;
  duration?: number;
  easing?: EasingFunction;
  testID?: string;
}

/**
 * Made once, outside the component: a new function at each drawing would set off the effect again.
 */
const easeOut = Easing.out(Easing.cubic);

export function AnimatedProgressBar({
  progress,
  color = AppColors.primary,
  backgroundColor = alpha(color, 0.4),
  style,
  fillStyle,
  duration = 400,
  easing = easeOut,
  testID,
}: Props) {
  // Starts empty, so that the first progress is animated too.
  const shown = useSharedValue(0);
  const fill = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));

  useEffect(() => {
    // A progress of 0.42 moves the bar to 0.5; exactly 0 and 1 stay as they are.
    shown.set(withTiming(getProgressTarget(progress), { duration, easing }));
  }, [shown, progress, duration, easing]);

  return (
    <View style={[styles.track, { backgroundColor }, style]}>
      <Animated.View testID={testID} style={[styles.fill, { backgroundColor: color }, fillStyle, fill]} />
    </View>
  );
}

/** Moves in tenths, a little ahead of what is done. */
const getProgressTarget = (progress: number): number =>
  progress > 0 && progress < 1 ? Math.ceil(progress * 10) / 10 : progress;

const styles = StyleSheet.create({
  track: { height: scale(4), borderRadius: scale(5), overflow: 'hidden' },
  fill: { height: '100%', borderRadius: scale(5) },
});
