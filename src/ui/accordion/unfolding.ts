import type { ViewProps } from 'react-native';
import type { AnimatedProps, BaseAnimationBuilder } from 'react-native-reanimated';

/** Of the content, and of everything around it, which makes room. */
type Unfolding = Pick<AnimatedProps<ViewProps>, 'entering' | 'layout'>;

export const unfold = (motion: Record<keyof Unfolding, BaseAnimationBuilder>): Unfolding => motion;
