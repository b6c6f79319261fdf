import type { ValueOf } from '#/constants/table';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

/** Kinds of cards; the operator configures pictures for each under this name. */
export const CardVariant = {
  Promotion: 'promotion',
  Bonus: 'bonus',
  Cashback: 'cashback',
  Raffle: 'raffle',
  SplashGame: 'splash_game',
} as const;
export type CardVariant = ValueOf<typeof CardVariant>;

const CARD_HEIGHT = scale(300);
const TOP_PADDING = scale(8);
const BOTTOM_PADDING = scale(12);
const CARD_BOTTOM_HEIGHT = scale(42) + scale(2) + scale(2) * scale(6);
const CARD_TOP_HEIGHT = CARD_HEIGHT - TOP_PADDING - BOTTOM_PADDING - CARD_BOTTOM_HEIGHT;

/** Shared by the cards, their loading outlines and the lists that hold them. */
export const CARD_TEMPLATE_SIZES = {
  CARD_HEIGHT,
  TOP_PADDING,
  BOTTOM_PADDING,
  CARD_BOTTOM_HEIGHT,
  CARD_TOP_HEIGHT,
  CARD_TOP_TEXT_HEIGHT: 0.75 * CARD_TOP_HEIGHT,
  CARD_TOP_FONT_SIZE: scale(13),
  CARD_TOP_LINE_HEIGHT: scale(15),
  CARD_TITLE_FONT_SIZE: scale(17),
  CARD_TITLE_LINE_HEIGHT: scale(19),
  CARD_TOP_ROW_GAP: TOP_PADDING / 4,
  /** Of a plain text, under a title of two lines. */
  DESCRIPTION_LINES: 6,
  HORIZONTAL_PADDING: scale(8),
  HORIZONTAL_OFFSET: scale(3),
  CARD_COLOR: AppColors.primary,
  LABEL_COLOR: AppColors.textPrimary,
  ICON_COLOR: AppColors.textPrimary,
  BOTTOM_LABEL_BACKGROUND_COLOR: alpha(AppColors.darkerGray, 0.8),
  BOTTOM_LABEL_TEXT_COLOR: AppColors.yellow,
  BOTTOM_LABEL_BORDER_RADIUS: scale(20),
  BOTTOM_LABEL_BORDER_RADIUS_ROUND: scale(20),
};
