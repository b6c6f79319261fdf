import type { ViewStyle } from 'react-native';

/**
 * The tab key would reach what lies outside the window. Hiding alone does not hold it off: an element that was faded
 * in makes itself visible again.
 */
export const concealed = { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle;
