import { Dimensions, type ViewStyle } from 'react-native';

/** The states that a view passes through: on the way in `from` to `animate`, on the way out `from` to `exit`. */
export interface AnimationPreset {
  from: ViewStyle;
  animate?: ViewStyle;
  exit?: ViewStyle;
}

const OFFSET = 50;
const at = (translateY: number, opacity = 1): ViewStyle => ({ opacity, transform: [{ translateY }] });
const inPlace = at(0);

export const FadeIn = { from: { opacity: 0 }, animate: { opacity: 1 } };
export const FadeInUp = { from: at(OFFSET, 0), animate: inPlace };
export const FadeInDown = { from: at(-OFFSET, 0), animate: inPlace };
export const SlideInDown = { from: at(Dimensions.get('window').height), animate: inPlace };

export const FadeOut = { from: { opacity: 1 }, exit: { opacity: 0 } };
export const FadeOutDown = { from: inPlace, exit: at(OFFSET, 0) };
export const FadeOutUp = { from: inPlace, exit: at(-OFFSET, 0) };
