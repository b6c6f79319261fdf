import { JackpotStatus, JackpotType } from './protocol';
import type { ThrillTechJackpot, ThrillTechOptInState, ThrillTechWin, ThrillTechWinner } from './records';

export const THRILLTECH_DATA_SOURCE = { WS: 'ws', API: 'api' } as const;
export const THRILLTECH_JACKPOT_TYPE = JackpotType;
export const THRILLTECH_JACKPOT_STATUS = JackpotStatus;

export const THRILLTECH_SERVICE_STATE = {
  Uninitialized: 'Uninitialized',
  Initialized: 'Initialized',
  SkippedDisabledConfig: 'SkippedDisabledConfig',
  SkippedUneligibleUser: 'SkippedUneligibleUser',
} as const;

export const THRILLTECH_UI_VISIBILITY = {
  /** Anywhere in the app. */
  UI_GLOBAL: 'UI_GLOBAL',
  /** Inside the running game. */
  UI_INGAME: 'UI_INGAME',
} as const;

export const THRILLTECH_ENGINE_EVENT = {
  SERVICE_STATE: 'SERVICE_STATE',
  UI_VISIBILITY_CHANGE: 'UI_VISIBILITY_CHANGE',
  WS_STATE_CHANGE: 'WS_STATE_CHANGE',
  JACKPOT_UPDATE: 'JACKPOT_UPDATE',
  JACKPOT_TICKERS_UPDATE: 'JACKPOT_TICKERS_UPDATE',
  OPTIN_CHANGE: 'OPTIN_CHANGE',
  LAST_WINNERS_UPDATE: 'LAST_WINNERS_UPDATE',
  WIN: 'WIN',
} as const;

type ByInstance<Value> = Record<string, Value>;

export interface UiVisibility {
  visible: boolean;
  type: keyof typeof THRILLTECH_UI_VISIBILITY;
}

interface EventData {
  SERVICE_STATE: { state: keyof typeof THRILLTECH_SERVICE_STATE };
  UI_VISIBILITY_CHANGE: UiVisibility[];
  WS_STATE_CHANGE: { connected: boolean; lastAttempt: number; error: string };
  JACKPOT_UPDATE: ThrillTechJackpot;
  JACKPOT_TICKERS_UPDATE: { jackpots: ByInstance<ThrillTechJackpot> };
  OPTIN_CHANGE: ByInstance<ThrillTechOptInState>;
  LAST_WINNERS_UPDATE: { lastWinners: ByInstance<ThrillTechWinner[]> };
  WIN: ThrillTechWin;
}

export type ThrillTechEngineEvent = {
  [Name in keyof EventData]: { event: Name; data: EventData[Name] };
}[keyof EventData];
