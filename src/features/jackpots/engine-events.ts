import type { ThrillTechEngineEvent } from 'connect-fe-thrilltech';
import { showJackpotWinNotificationSignal } from '#/core/events/signals';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import * as thrillTech from '#/core/store/thrill-tech';
import { showThrillTechNotification } from './notices';
import { ThrillTechNotificationVariant } from './vocabulary';

const OUTAGE_TO_TELL = 5000;

/** Puts what the engine tells into the store, and tells the player of an outage, once for each. */
export function createEngineEventHandler() {
  const { dispatch } = getStore();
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

  function handle({ event, data }: ThrillTechEngineEvent): void {
    switch (event) {
      case 'JACKPOT_UPDATE':
        dispatch(thrillTech.setJackpotUpdate(data));
        break;
      case 'OPTIN_CHANGE':
        dispatch(thrillTech.setOptInState(data));
        getLogger().debug('[ThrillTech]: Opt-In state changed', data);
        break;
      case 'JACKPOT_TICKERS_UPDATE':
        dispatch(thrillTech.setJackpotsCollection(data.jackpots));
        break;
      case 'LAST_WINNERS_UPDATE':
        dispatch(thrillTech.setLastWinners(data.lastWinners));
        break;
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
