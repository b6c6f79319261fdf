import { CARD_TEMPLATE_SIZES } from '#/ui/cards/card-settings';
import { scale } from '#/ui/theme/sizes';

/** By which a section keeps its place free before its data is there. */
const TITLE = { MARGIN_TOP: scale(8), MARGIN_BOTTOM: scale(5), CONTENT_HEIGHT: scale(32) };
export const DASHBOARD_TITLE_SIZES = {
  ...TITLE,
  TITLE_HEIGHT: TITLE.CONTENT_HEIGHT + TITLE.MARGIN_TOP + TITLE.MARGIN_BOTTOM,
};

const PAGINATION = { BULLET_SIZE: scale(8), MARGIN_BOTTOM: scale(16) };
export const PAGINATION_SIZES = {
  ...PAGINATION,
  HEIGHT: PAGINATION.BULLET_SIZE + PAGINATION.MARGIN_BOTTOM,
};

const CARD_BOTTOM_MARGIN = scale(20);
const CARD_SECTION_HEIGHT =
  DASHBOARD_TITLE_SIZES.TITLE_HEIGHT + CARD_TEMPLATE_SIZES.CARD_HEIGHT + CARD_BOTTOM_MARGIN;
export const CARDS_SECTION_SIZES = {
  CARD_BOTTOM_MARGIN,
  CARD_SECTION_HEIGHT,
  CARD_SECTION_HEIGHT_WITH_PAGINATION: CARD_SECTION_HEIGHT + PAGINATION_SIZES.HEIGHT,
};

export const CARDS_SECTION_SETTINGS = { ITEM_GAP: scale(7) };

/** Free at both sides of a card. */
export const SECTION_INSET = scale(20);
