import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

/** Sizes that the sections share with the outline shown before them. */
export const UserDashboardLastPlayedSettings = { GAME_TILE_WIDTH: scale(72.5), ITEM_GAP: scale(7) };

export const UserDashboardShortcutsSettings = {
  TILE_SIZE: scale(72.5),
  ICON_SIZE: scale(20),
  FALLBACK_ICON_COLOR: AppColors.white,
};
