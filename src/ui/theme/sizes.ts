import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 350;
/** Wider screens show more instead of growing what they show. */
const WIDEST = 480;

const { width, height } = Dimensions.get('window');
// Without a screen (unit tests) sizes stay as designed.
const ratio = (Math.min(width, height, WIDEST) || DESIGN_WIDTH) / DESIGN_WIDTH;

/** A size of the design on this screen; every width, margin, radius and font size goes through here. */
export const scale = (size: number): number => size * ratio;

/** Grows by only `factor` of what `scale` would add. */
export const moderateScale = (size: number, factor = 0.5): number => size + (scale(size) - size) * factor;

export const DEFAULT_BORDER_RADIUS = scale(4);
export const DEFAULT_BORDER_WIDTH = scale(2);
export const DEFAULT_HORIZONTAL_PADDING = scale(22);

/** The menu under a running game. */
export const GAME_MENU_HEIGHT = scale(65);
