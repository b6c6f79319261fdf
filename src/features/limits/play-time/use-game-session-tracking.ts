import { useEffect } from 'react';
import { usePlayerId } from '#/api/player/query-options';
import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { OstrixWebsocketService } from '#/api/sockets/platform-layer/service';

const PING_INTERVAL = 30_000;

interface GameSession {
  gameId?: string;
  /** The game's page has loaded. */
  hasGameSessionStarted: boolean;
}

/** Reports the time in a game, which counts against the player's limit on it. */
export function useGameSessionTracking({ gameId, hasGameSessionStarted }: GameSession): void {
  const playerId = usePlayerId();
  const { settings, areSettingsEnabled, areExistingLimitsAvailable } = useResponsibleGamblingConfig();
  const { gameplay = {} } = settings ?? {};
  const isLimited = (areSettingsEnabled || areExistingLimitsAvailable) && Object.keys(gameplay).length > 0;
  const pingInterval = Number(gameplay.pingIntervalInMs) || PING_INTERVAL;

  useEffect(() => {
    if (!isLimited || !playerId || !hasGameSessionStarted) return;
    const service = OstrixWebsocketService.getInstance();
    const session = { playerId, ...(gameId && { gameId }) };
    service.emitGameplaySessionStart(session);
    const timer = setInterval(() => service.emitGameplaySessionPing(session), pingInterval);
    return () => {
      clearInterval(timer);
      service.emitGameplaySessionEnd(session);
    };
  }, [isLimited, playerId, gameId, pingInterval, hasGameSessionStarted]);
}
