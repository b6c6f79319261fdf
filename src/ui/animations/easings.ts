import { Easing } from 'react-native-reanimated';

/** Movements that begin fast and come to rest, from the gentlest to the most sudden. */
export const quadOut = Easing.bezier(0.5, 1, 0.89, 1);
export const cubicOut = Easing.bezier(0.33, 1, 0.68, 1);
export const circleOut = Easing.bezier(0, 0.55, 0.45, 1);
export const expoOut = Easing.bezier(0.16, 1, 0.3, 1);
