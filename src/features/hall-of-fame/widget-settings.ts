import type { ValueOf } from '#/constants/table';
import { scale } from '#/ui/theme/sizes';

/** Where a hall of fame is shown: at home, on a page of its own or over a running game. */
export const HallOfFameWidgetVariant = {
  Dashboard: 'dashboard',
  Promotion: 'promotion',
  Game: 'game',
} as const;
export type HallOfFameWidgetVariant = ValueOf<typeof HallOfFameWidgetVariant>;

/** Shared by the widget and its loading outline. */
export const HALL_OF_FAME_WIDGET_SIZES = {
  CARD_HEIGHT: scale(120),
  MAX_ITEMS: 5,
  BUTTON_HEIGHT: scale(46),
  ITEM_GAP: scale(4),
};

export const HALL_OF_FAME_CARD_SIZES = {
  CARD_HEIGHT: scale(78),
  IMAGE_WIDTH: scale(40),
  IMAGE_HEIGHT: scale(48),
};
