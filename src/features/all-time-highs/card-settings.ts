import { scale } from '#/ui/theme/sizes';

const CARD_HEIGHT = scale(165);
const CONTAINER_PADDING = scale(7.5);
const THUMBNAIL_PADDING = scale(2);
const DATE_LABEL_HEIGHT = scale(22);

/** Frame, picture and date fill the card's height. */
export const ALL_TIME_HIGHS_CARD_SETTINGS = {
  CARD_HEIGHT,
  CONTAINER_PADDING,
  THUMBNAIL_PADDING,
  DATE_LABEL_HEIGHT,
  IMAGE_WIDTH: scale(110),
  IMAGE_HEIGHT: CARD_HEIGHT - 2 * CONTAINER_PADDING - 2 * THUMBNAIL_PADDING - DATE_LABEL_HEIGHT,
  ITEM_GAP: Math.round(scale(7)),
  IMAGE_SOURCE: '/alltimehighs/all-time-high-coins.png',
};
