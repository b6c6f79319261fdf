import { useEffect } from 'react';
import { showJackpotNotificationOnInitSignal, showJackpotWinNotificationSignal } from '#/core/events/signals';
import { getLogger } from '#/core/logger/logger';
import { openPaymentsSignal } from '#/core/navigation/open-payments';
import { selectUserProfile } from '#/core/player/selectors';
import { useSignalValue } from '#/core/signals';
import { selectCurrencySymbolByCurrencyCode } from '#/core/static-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { selectIsOptedIn, selectIsUIVisible, selectJackpotId } from '#/core/store/thrill-tech';
import { showThrillTechNotification } from './notices';
import { ThrillTechNotificationVariant } from './vocabulary';
import { winOverlay } from './win-overlay';

/** Tells of wins, and after a login that the player takes part. Whichever host comes first tells it, once. */
export function useJackpotNotices(): void {
  const jackpotId = useAppSelector(selectJackpotId);
  const isTakingPart = useAppSelector((state) => selectIsOptedIn(state) && selectIsUIVisible(state));
  const lastWin = useAppSelector((state) => state.thrillTech.lastWin);
  const winSymbol =
    useAppSelector((state) => selectCurrencySymbolByCurrencyCode(state, lastWin?.currency)) ?? '';
  const playerId = useAppSelector(selectUserProfile)?.ecrExternalID;
  const isPaying = useSignalValue(openPaymentsSignal).length > 0;

  useEffect(() => {
    if (!isTakingPart || !showJackpotNotificationOnInitSignal.value) return;
    showThrillTechNotification({ variant: ThrillTechNotificationVariant.Login });
    showJackpotNotificationOnInitSignal.value = false;
  }, [isTakingPart]);

  useEffect(() => {
    // A win waits until a payment is through.
    if (!showJackpotWinNotificationSignal.value || !lastWin || isPaying) return;
    showJackpotWinNotificationSignal.value = false;
    const { amount, potId: pot, jackpotInstanceId, userId, currency } = lastWin;
    if (!isTakingPart || jackpotInstanceId !== jackpotId) return;
    if (userId !== playerId) {
      const variant = ThrillTechNotificationVariant.Win;
      showThrillTechNotification({ variant, amount, currencySymbol: winSymbol, pot });
      return;
    }
    winOverlay.current()?.show({ amount, currencySymbol: winSymbol, pot });
    getLogger().debug('[ThrillTech]: Win event', {
      winAmount: amount,
      winAmountCurrency: currency,
      jackpotId,
      potId: pot,
    });
  }, [jackpotId, isTakingPart, lastWin, winSymbol, playerId, isPaying]);
}
