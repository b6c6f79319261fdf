import type {
  RaffleBoosterOperation,
  RaffleBoosterPeriod,
  RaffleBoosterRateTarget,
  RaffleBoosterTarget,
} from '#/constants/raffles';
import type { ImageSource } from '#/core/remote-config/app-config';
import { flag, id, list, number, record, type Served, text, word } from '#/core/served/shapes';
import type { Localisations } from './calls';

type Id = number | string;

const booster = record(
  {
    period: word<RaffleBoosterPeriod>(),
    start: text,
    end: text,
    applyTo: word<RaffleBoosterRateTarget>(),
    operation: word<RaffleBoosterOperation>(),
    value: number,
    targetEntity: word<RaffleBoosterTarget>(),
    entities: list(record({ id, name: text }, ['id'])),
  },
  ['period', 'start', 'applyTo', 'operation', 'value', 'targetEntity'],
);
export type RaffleBooster = Served<typeof booster>;

export const raffle = record(
  {
    id,
    name: text,
    thumbnail: text,
    expiresAt: text,
    active: flag,
    optedInPlayers: number,
    hasOptedIn: flag,
    isOptInRequired: flag,
    promotion: id,
    /** `wager` is what one ticket takes. */
    payout: record({ wager: number }),
    boosters: list(booster),
  },
  ['id', 'name'],
);
export type Raffle = Served<typeof raffle>;

export const raffleState = record({
  /** Wagered towards the next ticket. */
  current: number,
  counters: number,
  totalLifeTimeTickets: number,
});
export type RaffleState = Served<typeof raffleState>;

export interface SplashGame {
  id: Id;
  name: string;
  description?: string;
  thumbnail?: string;
  type?: string;
  expiresAt?: string;
  participants?: number;
  promotion?: Id;
}

export interface SplashGameNavigation {
  bonusType?: string;
  gameSlug?: string;
  bonusId?: Id;
}

export interface Tournament {
  id: Id;
  name: string;
  description?: string;
  thumbnail?: ImageSource;
  startsAt: string;
  expiresAt: string;
  active?: boolean;
  hasOptedIn?: boolean;
  optedInPlayers?: number;
  payout?: { minimumWager?: string };
  /** As it is shown. */
  prizePool?: string;
  prizeListId?: Id | null;
  promotions?: Id[];
  /** HTML. */
  tnc?: string;
}

export interface TournamentParticipant {
  externalUserId: Id;
  /** From 1; 0 for a player without a rank. */
  position: number;
  points: number;
  initials?: string;
  tournamentId?: Id;
  campaignId?: Id;
  tenant?: string;
}

export interface PrizeList {
  id: Id;
  /** Prizes by rank, and there by a key of their own. */
  positions?: Record<string, Record<string, PrizeEntry>>;
}

export interface PrizeEntry {
  tenantName?: string;
  prize?: { templateValues?: { manual?: string }; localisation?: Localisations<string> | null };
}

export interface HallOfFame {
  id: Id;
  active?: boolean;
  localisation?: Localisations<{ name?: string; description?: string; thumbnail?: ImageSource }>;
  startsAt: string;
  expiresAt: string;
  promotions?: Id[];
  tiers: HallOfFameTier[];
}

export interface HallOfFameTier {
  id: Id;
  localisation?: Localisations<{ name?: string; description?: string }>;
  leaderboard: HallOfFameLeader[];
}

export interface HallOfFameLeader {
  playerId?: Id;
  externalUserId: Id;
  position: number;
  userInitials?: string;
  highestWinAt: string;
  highestWinAmount: number;
  highestWinCurrency?: string;
  highestWinMultiplier?: number;
  highestPlayedGameName?: string;
  highestPlayedGameSlug?: string;
}

export interface AllTimeHigh {
  /** The game's mobile id. */
  gameId: string;
  timestamp: string | number;
  winAmount: number;
  winMultiplier: number;
  betSize: number;
}
