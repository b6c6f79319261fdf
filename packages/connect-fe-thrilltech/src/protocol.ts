/** What goes over the wire between the app and the jackpot service. */

export const Sources = {
  ThrillDrops: 'thrilldrops',
  ThrillConnect: 'thrillconnect',
  ThrillPots: 'thrillpots',
  ThrillGate: 'thrillgate',
} as const;

/** What the client tells of itself; no message of the service may pass for it. */
const OwnEvents = {
  ConnectionFailed: 'ws_failed_to_connect',
  Connected: 'ws_connected',
  Disconnected: 'ws_disconnected',
  Message: 'ws_message',
} as const;

const ServiceEvents = {
  CampaignStarted: 'CampaignStarted',
  CampaignEnded: 'CampaignEnded',
  CampaignDropWin: 'CampaignDropWin',
  JackpotUpdateEvent: 'JackpotUpdate',
  OptInEvent: 'OptInEvent',
  JackpotWinEvent: 'WinEvent',
  RaffleWinEvent: 'RaffleWinEvent',
  PlayerBonusAdded: 'PlayerBonusAdded',
  PlayerBonusRemoved: 'PlayerBonusRemoved',
  PlayerBonusUpdated: 'PlayerBonusUpdated',
  PlayerBonusConsumed: 'PlayerBonusConsumed',
  PlayerBonusExpired: 'PlayerBonusExpired',
  PlayerBonusMessage: 'PlayerBonusResponse',
  AllEvents: '*',
} as const;

export const ConnectEvents = { ...OwnEvents, ...ServiceEvents } as const;

/** The events that can be subscribed to, by source. */
export const SourceEvents: Readonly<Record<string, readonly string[]>> = {
  [Sources.ThrillDrops]: ['*', 'CampaignStarted', 'CampaignEnded', 'CampaignDropWin'],
  [Sources.ThrillPots]: ['*', 'JackpotUpdate', 'OptInEvent', 'WinEvent', 'RaffleWinEvent'],
  [Sources.ThrillConnect]: ['*'],
  [Sources.ThrillGate]: [
    'PlayerBonusAdded',
    'PlayerBonusRemoved',
    'PlayerBonusUpdated',
    'PlayerBonusConsumed',
    'PlayerBonusExpired',
    'PlayerBonusResponse',
  ],
};

export const JackpotType = { Jackpot: 'Jackpot', Raffle: 'Raffle' } as const;
export const JackpotStatus = { Running: 'Running', Pending: 'Pending', Paused: 'Paused' } as const;

export interface PlayerContext {
  id: string;
  /** The player's back-office session. */
  token: string;
  currency: string;
  country: string;
}

export interface ThrillConnectSettings {
  /** Without a scheme. */
  host: string;
  brand: { operator_id: string; brand_id: string };
  dev?: { secure?: boolean; log?: boolean };
  events: readonly string[];
  /** Without a player no socket is opened. */
  player?: PlayerContext;
}

export interface ThrillConnectMessage {
  msg_type: 'Message' | 'Event';
  source: string;
  msg_name: string;
  data: unknown;
}

export interface JackpotMessage {
  id: string;
  status: string;
  currency: string;
  jackpot_type: string;
  pots: { id: string; current_value: number; is_progressive: boolean }[];
}

export interface OptInMessage {
  instance_id: string;
  opted_in: boolean;
  last_updated?: string | number;
  preferred_contribution_currency?: string;
  preferred_contribution_value?: number;
}

export interface WinMessage {
  instance_id: string;
  timestamp: number;
  seed?: string;
  player_id: string;
  brand_id: string;
  win_amount: number;
  jackpot_currency: string;
  win_pot_id: string;
  community_winners?: unknown;
  source_id?: string;
  win_withheld?: boolean;
  currency_multipliers?: Record<string, number>;
  games_in_jackpot?: string[];
  jackpot_name?: string;
}

export interface SourceAnswer {
  source_id: string;
  jackpots?: { instance_id: string }[];
}

export interface CurrenciesAnswer {
  multipliers: Record<string, number>;
  last_updated?: string | number;
  base_currency: string;
}

export interface InstanceAnswer {
  /** The HTTP status: the service refuses players who may not take part. */
  req_status: number;
  id: string;
  currency: string;
  optin_status?: {
    opted_in: boolean;
    last_updated?: string | number;
    contribution_count?: number;
    contribution_value?: number;
    contribution_preferences?: Record<string, number>;
  };
  code?: string | number;
  message?: string;
}

export interface WinnerAnswer {
  win_pot_id: string;
  win_amount: number;
  jackpot_currency: string;
  player_id: string;
  timestamp: number;
  brand_id: string;
}

const SOURCES: readonly string[] = Object.values(Sources);

/** Nothing for what is no message of the service. */
export function readMessage(text: string): ThrillConnectMessage | undefined {
  try {
    const message = JSON.parse(text) as Partial<ThrillConnectMessage> | null;
    const isKnown = message?.msg_type === 'Message' || message?.msg_type === 'Event';
    return isKnown && SOURCES.includes(message.source ?? '') ? (message as ThrillConnectMessage) : undefined;
  } catch {
    return undefined;
  }
}

/** The service names its messages by either side of the table. */
export function findEventName(messageName: string): string | undefined {
  if (['JackpotUpdate', 'WinEvent', 'PlayerBonusResponse'].includes(messageName)) return messageName;
  return Object.hasOwn(ServiceEvents, messageName)
    ? ServiceEvents[messageName as keyof typeof ServiceEvents]
    : undefined;
}
