import { ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { nextTick } from '#/core/utils/timing';

/** Back ends need a moment to end what is over. */
const DELAY = 300;

/** For a countdown that has run out: asks for the list anew. */
export const askAfterEnd = (tag: 'RAFFLES' | 'TOURNAMENTS' | 'CASHBACK', delay = DELAY) =>
  nextTick(() => getStore().dispatch(ostrixlayerApi.util.invalidateTags([tag])), delay);

/**
 * What had not ended by the phone's clock when its list was last asked for. The back end's clock may be behind, and its
 * list still name what is over.
 */
export const withoutEnded = <Entry extends { expiresAt?: string }>(
  entries: readonly Entry[] = [],
  askedAt = 0,
): Entry[] => entries.filter(({ expiresAt = '' }) => !(Date.parse(expiresAt) <= askedAt));
