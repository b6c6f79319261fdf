import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { playerNumberOf } from '#/core/events/handlers/player-identity';
import { ostrixlayerApi } from '#/core/requests/caches';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getStore } from '#/core/store/store';
import { stripNonNumeric } from '#/core/utils/strings';

/** A logout keeps the dashboard, ranks and chat tokens in the cache: another player must not meet them. */
export const watchPlayerChange = () =>
  eventManager.on(AppEventsList.afterLogin, ({ authData: { userInfo } }) => {
    const lastPlayer = MMKVEncryptedStorage.getString('last_known_user_ecr_external_id');
    if (lastPlayer && playerNumberOf(userInfo) !== stripNonNumeric(lastPlayer)) {
      getStore().dispatch(ostrixlayerApi.util.resetApiState());
    }
  });
