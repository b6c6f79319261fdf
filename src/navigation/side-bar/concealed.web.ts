import type { ViewStyle } from 'react-native';

/** The tab key would reach what lies outside the window. */
export const concealed = { visibility: 'hidden' } as ViewStyle;
