import { useEffect } from 'react';
import { showBonusMoneyUsedNotificationSignal } from '#/core/events/signals';
import { useSignalValue } from '#/core/signals';
import { getThrillTechConnect } from './connect';
import { showThrillTechNotification } from './notices';
import { ThrillTechNotificationVariant } from './vocabulary';

/** Tells the jackpots which game runs, and the player, once a visit, that bonus money does not count for them. */
export function useJackpotGame(gameId: string | undefined): void {
  const isBonusMoneyUsed = useSignalValue(showBonusMoneyUsedNotificationSignal);

  useEffect(() => {
    if (!gameId) return;
    const { setGameId } = getThrillTechConnect();
    setGameId(gameId);
    return () => {
      setGameId(undefined);
      showBonusMoneyUsedNotificationSignal.value = false;
    };
  }, [gameId]);

  useEffect(() => {
    if (isBonusMoneyUsed) showThrillTechNotification({ variant: ThrillTechNotificationVariant.BonusMoney });
  }, [isBonusMoneyUsed]);
}
