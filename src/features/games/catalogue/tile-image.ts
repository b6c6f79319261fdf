import type { GameRecord } from '#/api/platform-layer/games';
import { LiveStreamsTypes } from '#/constants/app-enums';
import {
  selectGeneralTmbBadge,
  selectMiddlewareImageHost,
  selectStaticProvidersBadge,
} from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import type { ImgIxParams } from '#/core/utils/images';

/** Where a game's picture lies when its record names none. */
export const getGameThumbUrl = (slug: string) => `/games/${slug}.jpg`;

/** A live stream may stand wherever a game does. */
export const checkIfLiveStream = (type: unknown): boolean => type === LiveStreamsTypes.Type;

/** Lays a game's sticker, or the operator's or provider's mark, over its picture. */
export function getWatermarkParams({ meta, provider, tags, isLiveGame }: GameRecord): ImgIxParams {
  const state = getState();
  const badge = selectGeneralTmbBadge(state);
  const hasBadge = Boolean(badge?.tag) && Boolean(tags?.some((tag) => idOf(tag) === badge?.tag));
  const vendor = provider?.meta?.vendorId || provider?.externalKey;
  const watermark = hasBadge ? badge?.watermark : selectStaticProvidersBadge(state)?.[vendor ?? ''];
  const sticker = meta?.sticker?.src;
  if (!sticker && !(provider && watermark && (isLiveGame || hasBadge))) return {};
  return {
    blend: sticker || `${selectMiddlewareImageHost(state) ?? ''}/watermarks/${watermark}`,
    'blend-align': 'top right',
    'blend-mode': 'normal',
    'blend-h': 0.35,
  };
}

/** Some lists give a tag as its bare id. */
const idOf = (tag: unknown) => String(typeof tag === 'object' && tag && 'id' in tag ? tag.id : tag);
