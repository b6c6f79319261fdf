import type { ViewStyle } from 'react-native';

/** The phone's screen reader passes over what lies outside the screen. */
export const concealed: ViewStyle = {};
