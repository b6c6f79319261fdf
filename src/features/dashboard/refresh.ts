import { verificationApi } from '#/api/back-office/verification';
import { OstrixWebsocketService } from '#/api/sockets/platform-layer/service';
import { ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { tryFailedAgain } from '#/core/try-again';

/** Asks anew for the player and for all that the sections show; each section tells for itself that it waits. */
export function refreshPlayer(refetchDashboard: () => void, hasNotices: boolean): void {
  const { dispatch } = getStore();
  tryFailedAgain();
  const anew = { forceRefetch: true, subscribe: false };
  dispatch(coreBackOfficeApi.endpoints.userProfile.initiate(undefined, anew));
  dispatch(verificationApi.endpoints.getUserKYCVerificationDetails.initiate(undefined, anew));
  refetchDashboard();
  dispatch(
    ostrixlayerApi.util.invalidateTags([
      'LAST_PLAYED_GAMES',
      'PROMOTIONS',
      'REWARDS',
      'RAFFLES',
      'SPLASH_GAMES',
      'CASHBACK',
      'HALL_OF_FAME',
      'TOURNAMENTS',
    ]),
  );
  dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['USER_BALANCE']));
  if (hasNotices) OstrixWebsocketService.getInstance().emitNotificationPing();
}
