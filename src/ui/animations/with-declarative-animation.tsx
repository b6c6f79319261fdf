import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { type AnimationPreset, FadeIn, FadeOut } from './presets';
import { DEFAULT_EASING, type Pace } from './with-animation';

interface Options extends Pace {
  style?: StyleProp<ViewStyle>;
}

interface BothWays extends Options {
  enteringAnimation?: AnimationPreset;
  exitingAnimation?: AnimationPreset;
}

/** Covers the parent with the element, which comes and goes through the states of two presets. */
export const withDeclarativeAnimation = (
  element: ReactNode,
  { enteringAnimation = FadeIn, exitingAnimation = FadeOut, style, ...pace }: BothWays = {},
) =>
  isValidElement(element) ? (
    <Animated.View
      key="Animation-element"
      entering={move(enteringAnimation.from, enteringAnimation.animate, pace)}
      exiting={move(exitingAnimation.from, exitingAnimation.exit, pace)}
      style={[styles.cover, style]}
    >
      {element}
    </Animated.View>
  ) : null;

interface WayOut extends Options {
  animation?: AnimationPreset;
}

export const withDeclarativeExitingAnimation = (
  element: ReactNode,
  { animation = FadeOut, style, ...pace }: WayOut = {},
) =>
  isValidElement(element) ? (
    <Animated.View exiting={move(animation.from, animation.exit, pace)} style={[styles.cover, style]}>
      {element}
    </Animated.View>
  ) : null;

function move(
  from: ViewStyle,
  to: ViewStyle | undefined,
  { duration = DEFAULT_ANIMATION_DURATION, delay = 0, easing = DEFAULT_EASING }: Pace,
) {
  return to && new Keyframe({ 0: { ...from }, 100: { ...to, easing } }).duration(duration).delay(delay);
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1 },
});
