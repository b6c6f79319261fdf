import { ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { nextTick } from '#/core/utils/timing';

/** The platform layer needs a moment before its promotions reflect the deposit. */
export function onAfterDeposit(): void {
  nextTick(() => getStore().dispatch(ostrixlayerApi.util.invalidateTags(['PROMOTIONS'])), 1000);
}
