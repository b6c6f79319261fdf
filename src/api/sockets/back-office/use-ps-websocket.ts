import { useEffect } from 'react';
import { selectIsLoggedIn, selectUserInfo } from '#/core/auth/selectors';
import { selectStaticConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { handleBalanceUpdate, handleBonusUpdate, handleSessionTermination } from './handlers';
import { PSWebsocketService } from './service';

/** Keeps the back-office channel open while a player is logged in; runs once, at the root of the app. */
export function usePSWebsocket(): PSWebsocketService {
  const service = PSWebsocketService.getInstance();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const userInfo = useAppSelector(selectUserInfo);
  const staticConfig = useAppSelector(selectStaticConfig);

  // Closes before the effect below opens: no login hears what is meant for the one before.
  useEffect(() => () => service.cleanupSession(), [service, userInfo]);

  useEffect(() => {
    const { pragmaticUrl: socketURL, pragmaticSessionId: sessionId } = userInfo ?? {};
    const partnerId = staticConfig?.psPartnerId;
    if (!isLoggedIn || !partnerId || !sessionId || !socketURL) return;
    service.initialize({ socketURL, sessionId, partnerId });
    service.subcribeToBalanceUpdate(handleBalanceUpdate);
    service.subcribeToBonusUpdate(handleBonusUpdate);
    service.subcribeToSessionTermination(handleSessionTermination);
  }, [service, isLoggedIn, staticConfig, userInfo]);

  return service;
}
