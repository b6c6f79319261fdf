import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type ComplexAnimationBuilder,
  Easing,
  FadeIn,
  FadeOut,
  LayoutAnimationConfig,
} from 'react-native-reanimated';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';

/** "Ease out", as a curve because the browser animates no other function. */
export const DEFAULT_EASING = Easing.bezier(0, 0, 0.58, 1);

type EasingCurve = Parameters<ComplexAnimationBuilder['easing']>[0];

/** One of the library's own animations, such as `FadeInUp`; the wrappers set its pace. */
export type LayoutAnimation = new () => ComplexAnimationBuilder;

export interface Pace {
  duration?: number;
  delay?: number;
  easing?: EasingCurve;
}

interface ContainerOptions extends Pace {
  style?: StyleProp<ViewStyle>;
  /** Not in the style: a browser would not know "box-none" there. */
  pointerEvents?: ViewStyle['pointerEvents'];
}

export interface AnimationOptions extends ContainerOptions {
  key?: string;
  /** Without an `enteringAnimation` of its own, the element is there at once. */
  skipInitialEnteringAnimation?: boolean;
  /** Null for none. */
  enteringAnimation?: LayoutAnimation | null;
  exitingAnimation?: LayoutAnimation | null;
  enteringDelay?: number;
  exitingDelay?: number;
}

/** Fades the element in when it is first passed and out when it no longer is. */
export function withAnimation(element: ReactNode, options: AnimationOptions = {}): ReactElement | null {
  if (!element) return null;
  const {
    style,
    pointerEvents,
    key,
    skipInitialEnteringAnimation = false,
    enteringAnimation = skipInitialEnteringAnimation ? null : FadeIn,
    exitingAnimation = FadeOut,
    duration = DEFAULT_ANIMATION_DURATION,
    delay = 0,
    enteringDelay = delay,
    exitingDelay = delay,
    easing = DEFAULT_EASING,
  } = options;
  const pace = (Animation: LayoutAnimation | null, wait: number) =>
    Animation ? new Animation().duration(duration).delay(wait).easing(easing) : undefined;
  return (
    <Animated.View
      key={key}
      entering={pace(enteringAnimation, enteringDelay)}
      exiting={pace(exitingAnimation, exitingDelay)}
      pointerEvents={pointerEvents}
      style={[styles.container, style]}
    >
      {element}
    </Animated.View>
  );
}

interface EnteringOptions extends Omit<AnimationOptions, 'exitingAnimation' | 'exitingDelay'> {
  animation?: LayoutAnimation;
}

/** Animates only the way in. */
export const withEnteringAnimation = (element: ReactNode, { animation, ...options }: EnteringOptions = {}) =>
  isValidElement(element)
    ? withAnimation(element, { enteringAnimation: animation, ...options, exitingAnimation: null })
    : null;

interface ExitingOptions extends ContainerOptions {
  animation?: LayoutAnimation;
}

/** Covers the parent with the element, and animates only the way out. */
export const withExitingAnimation = (
  element: ReactNode,
  { animation, style, ...pace }: ExitingOptions = {},
) =>
  isValidElement(element)
    ? withAnimation(element, {
        ...pace,
        enteringAnimation: null,
        exitingAnimation: animation,
        style: [styles.cover, style],
      })
    : null;

type TransitionOptions = Omit<AnimationOptions, 'key' | 'enteringDelay' | 'exitingDelay'>;

/** Cross-fades between two elements, mostly a skeleton and its content. The delay holds up the first's way out. */
export function withTransition(
  first: ReactNode,
  second: ReactNode,
  showsFirst: boolean,
  { style, delay, ...options }: TransitionOptions = {},
) {
  const shown = showsFirst ? first : second;
  const place = showsFirst
    ? { key: 'transition-el-1', style: styles.above, exitingDelay: delay }
    : { key: 'transition-el-2', style: styles.below };
  return (
    <LayoutAnimationConfig skipExiting>
      <View collapsable={false} style={[styles.transition, style]}>
        {isValidElement(shown) && withAnimation(shown, { ...options, ...place })}
      </View>
    </LayoutAnimationConfig>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, zIndex: 1 },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  transition: { flex: 1, width: '100%', height: '100%', position: 'relative' },
  above: { zIndex: 1 },
  below: { zIndex: 0 },
});
