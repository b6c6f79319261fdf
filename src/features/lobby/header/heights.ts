import { MY_BALANCE_HEIGHT } from '#/features/balance/entry';
import { scale } from '#/ui/theme/sizes';

/** Both headers are equally high, so that a login moves nothing. */
export const HEADER_BAR_HEIGHT = MY_BALANCE_HEIGHT;
/** Never less than a finger needs. */
export const CATEGORY_BAR_HEIGHT = Math.max(44, scale(44));

export const getHeaderHeight = (isLoggedIn: boolean) => (isLoggedIn ? MY_BALANCE_HEIGHT : HEADER_BAR_HEIGHT);
