import { getStore } from '#/core/store/store';
import { ostrixlayerApi, vedidavurEvorurodiBoApi } from './caches';

/** For when the player's money may have changed without a push: what is shown is asked for again, the rest forgotten. */
export function refreshPlayerMoney(): void {
  const { dispatch } = getStore();
  dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['USER_BALANCE', 'ACTIVE_BONUS_LIST']));
  dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS', 'PENDING_WITHDRAWALS']));
}
