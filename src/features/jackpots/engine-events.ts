import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import type { ThrillTechEngineEvent, ThrillTechWin } from 'connect-fe-thrilltech';
import { showJackpotWinNotificationSignal } from '#/core/events/signals';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { selectThrillTechConfig } from '#/core/remote-config/selectors';
import { getStore } from '#/core/store/store';
import * as thrillTech from '#/core/store/thrill-tech';
import { filterRecentWinners } from './dashboard/winners';
import { showThrillTechNotification } from './notices';
import { arePotsKnown, keepAmounts } from './pots';
import { ThrillTechNotificationVariant } from './vocabulary';

const OUTAGE_TO_TELL = 5000;

/** Puts what the engine tells into the store, and tells the player of an outage, once for each. */
export function createEngineEventHandler() {
  const { dispatch, getState } = getStore();
  let outage: ReturnType<typeof setTimeout> | undefined;

  function followConnection(isConnected: boolean): void {
    if (isConnected) {
      clearTimeout(outage);
      outage = undefined;
    } else {
      // Stays set after its notice, until the next connection.
      outage ??= setTimeout(
        () => showThrillTechNotification({ variant: ThrillTechNotificationVariant.Unavailable }),
        OUTAGE_TO_TELL,
      );
    }
  }

  const isOwn = ({ userId }: ThrillTechWin) => userId === selectUserProfile(getState())?.ecrExternalID;

  /** As during a payment. Nobody else's takes its place meanwhile. */
  function isOwnWinWaiting(): boolean {
    const { lastWin } = getState().thrillTech;
    return showJackpotWinNotificationSignal.peek() && lastWin !== null && isOwn(lastWin);
  }

  function handle({ event, data }: ThrillTechEngineEvent): void {
    switch (event) {
      case 'JACKPOT_UPDATE':
        keepAmounts(data);
        // The whole app hears of a dispatch: mere growth is not worth one.
        if (!arePotsKnown(data)) dispatch(thrillTech.setJackpotUpdate(data));
        break;
      case 'OPTIN_CHANGE':
        dispatch(thrillTech.setOptInState(data));
        getLogger().debug('[ThrillTech]: Opt-In state changed', data);
        break;
      case 'JACKPOT_TICKERS_UPDATE':
        Object.values(data.jackpots).forEach(keepAmounts);
        dispatch(thrillTech.setJackpotsCollection(data.jackpots));
        break;
      case 'LAST_WINNERS_UPDATE': {
        const { jackpots } = selectThrillTechConfig(getState()) ?? {};
        const recent = Object.entries(data.lastWinners).map(([id, winners]) => [
          id,
          filterRecentWinners(winners, jackpots?.[id]?.winnersRollingPeriod, Date.now()),
        ]);
        // Asked for again and again, they are mostly the same.
        const known = getState().thrillTech.lastWinners;
        const lastWinners: typeof known = copyWithStructuralSharing(known, Object.fromEntries(recent));
        if (lastWinners !== known) dispatch(thrillTech.setLastWinners(lastWinners));
        break;
      }
      case 'WS_STATE_CHANGE':
        dispatch(thrillTech.setWsState(data));
        followConnection(data.connected);
        break;
      case 'UI_VISIBILITY_CHANGE': {
        const global = data.find(({ type }) => type === 'UI_GLOBAL');
        const inGame = data.find(({ type }) => type === 'UI_INGAME');
        if (global) dispatch(thrillTech.setUiVisible(global.visible));
        if (inGame) dispatch(thrillTech.setGameUiVisible(inGame.visible));
        break;
      }
      case 'WIN':
        if (isOwnWinWaiting() && !isOwn(data)) break;
        dispatch(thrillTech.setLastWin(data));
        showJackpotWinNotificationSignal.value = true;
        break;
      case 'SERVICE_STATE':
        break;
      default:
        getLogger().warn('[ThrillTech]: Unhandled event', { event, data });
    }
  }

  return { handle, stop: () => clearTimeout(outage) };
}
