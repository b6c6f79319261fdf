import type { ViewStyle } from 'react-native';
import type { BaseAnimationBuilder, CSSStyle } from 'react-native-reanimated';

/** Of whatever grows and shrinks with a content that it holds. */
export const resize = (layout: BaseAnimationBuilder): BaseAnimationBuilder | undefined => layout;

/** Of the place which that content takes. */
export const unfold = (_isOpen: boolean, _duration: number): CSSStyle<ViewStyle> | undefined => undefined;
