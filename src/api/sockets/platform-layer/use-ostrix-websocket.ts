import { useEffect, useRef } from 'react';
import { useDashboardNotificationsAvailability } from '#/api/platform-layer/use-dashboard-notifications-availability';
import { lookup } from '#/constants/table';
import { selectAccessToken, selectIsLoggedIn, selectUserInfo } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectMiddlewareConfig, selectStaticConfig } from '#/core/remote-config/selectors';
import { ostrixlayerApi } from '#/core/requests/caches';
import { service as appService } from '#/core/services';
import { useAppSelector } from '#/core/store/hooks';
import { getState, getStore } from '#/core/store/store';
import * as gamification from './gamification-handlers';
import { handleDashboardNotificationsUpdate } from './notification-handlers';
import { OstrixWebsocketService } from './service';
import type { OstrixWebsocketTransport } from './transport';

/** Keeps the channel to the platform layer open while a player is logged in; runs once, at the root of the app. */
export function useOstrixWebsocket(): OstrixWebsocketService {
  const service = OstrixWebsocketService.getInstance();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const userInfo = useAppSelector(selectUserInfo);
  const hasToken = Boolean(useAppSelector(selectAccessToken));
  const license = useAppSelector(selectLegislation);
  const wsUrl = useAppSelector(selectMiddlewareConfig)?.wsUrl;
  const hasNotifications = useDashboardNotificationsAvailability();
  const notifiedTransport = useRef<OstrixWebsocketTransport>(undefined);

  // Closes before the effect below opens: no login hears what is meant for the one before.
  useEffect(() => () => service.cleanupSession(), [service, userInfo, hasToken]);

  useEffect(() => {
    if (isLoggedIn && license && wsUrl && !service.isActive) openChannel(service, wsUrl);

    const { transport } = service;
    if (hasNotifications && transport && transport !== notifiedTransport.current) {
      notifiedTransport.current = transport;
      service.subscribeToNotificationUpdate(handleDashboardNotificationsUpdate);
    }
  }, [service, userInfo, isLoggedIn, license, wsUrl, hasNotifications]);

  return service;
}

function openChannel(service: OstrixWebsocketService, socketURL: string): void {
  // Read again for every handshake: the token of the login may have been refreshed since.
  const query = {
    get authorization() {
      return selectAccessToken(getState());
    },
  };
  try {
    service.initialize({
      socketURL,
      options: { timeout: 20_000, path: '/socket.io', transports: ['websocket'], query },
    });
  } catch (error) {
    getLogger().error(new AppError('Ostrix ws error', 'WebsocketError'), { error });
    return;
  }

  service.subscribeToAuthLoginEvent(logout);
  service.subscribeToSessionActivity(handleInactivity);
  service.subscribeToRaffleOptIn(gamification.handleRaffleOptIn);
  service.subscribeToHallOfFameUpdate(gamification.handleHallOfFameUpdate);
  service.subscribeToHallOfFameStarted(gamification.handleHallOfFameStarted);
  service.subscribeToHallOfFameEnded(gamification.handleHallOfFameEnded);
  service.subscribeToSplashGameStart((message) => appService('games')?.handleSplashGameStartWSEvent(message));
  service.subscribeToSplashGameNavigationRequest((message) =>
    appService('games')?.handleSplashGameNavigationWSEvent(message),
  );
  service.subscribeToTournamentStarted(gamification.handleTournamentStarted);
  service.subscribeToTournamentEnded(gamification.handleTournamentEnded);
  service.subscribeToTournamentPlayerPositionChange(gamification.handleTournamentPositionChange);
  service.subscribeToTournamentRankChange(gamification.handleTournamentRankChange);
  service.subscribeToRewardStatusUpdate(() => {
    getStore().dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS']));
  });
}

const logout = () => {
  appService('user')?.logout();
};

function handleInactivity(): void {
  const state = getState();
  if (lookup(selectStaticConfig(state)?.sessionInactivity, selectAppLang(state))?.enabled) logout();
}
