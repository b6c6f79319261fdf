import { withFontScaleFactor } from '#/core/utils/font-scale';
import { scale } from '#/ui/theme/sizes';

/** Height over width of every game tile. */
export const GAME_TILE_PROPORTION_COEFF = 1.2;
export const GAME_TILE_DEFAULT_WIDTH = Math.round(scale(101));
export const GAME_TILE_DEFAULT_HEIGHT = Math.round(GAME_TILE_DEFAULT_WIDTH * GAME_TILE_PROPORTION_COEFF);
/** Of the name and the provider under a tile. */
export const GAME_TILE_DEFAULT_BOTTOM_TEXT_HEIGHT = withFontScaleFactor(scale(36), 1);

/** Between the tiles of a lobby. */
export const ITEM_GAP = scale(7);
