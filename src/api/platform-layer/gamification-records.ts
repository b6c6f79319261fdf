import type {
  RaffleBoosterOperation,
  RaffleBoosterPeriod,
  RaffleBoosterRateTarget,
  RaffleBoosterTarget,
} from '#/constants/raffles';
import { imageSource } from '#/core/remote-config/app-config';
import {
  currency,
  flag,
  id,
  list,
  number,
  record,
  type Served,
  table,
  text,
  time,
  withDefaults,
  word,
} from '#/core/served/shapes';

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

export const splashGame = record(
  {
    id,
    name: text,
    description: text,
    thumbnail: text,
    type: text,
    expiresAt: text,
    participants: number,
    promotion: id,
  },
  ['id', 'name'],
);
export type SplashGame = Served<typeof splashGame>;

/** Where the prize of a splash game leads. */
export const splashGameNavigation = record({ bonusType: text, gameSlug: text, bonusId: id });
export type SplashGameNavigation = Served<typeof splashGameNavigation>;

export const tournament = record(
  {
    id,
    name: text,
    description: text,
    thumbnail: imageSource,
    startsAt: text,
    expiresAt: text,
    active: flag,
    hasOptedIn: flag,
    optedInPlayers: number,
    payout: record({ minimumWager: text }),
    /** As it is shown. */
    prizePool: text,
    prizeListId: id,
    promotions: list(id),
    /** HTML. */
    tnc: text,
  },
  ['id', 'name'],
);
export type Tournament = Served<typeof tournament>;

const participant = withDefaults(
  record(
    {
      externalUserId: id,
      /** From 1; 0 for a player without a rank. */
      position: number,
      points: number,
      initials: text,
      tournamentId: id,
      campaignId: id,
      tenant: text,
    },
    ['externalUserId'],
  ),
  { position: 0 },
);
export type TournamentParticipant = Served<typeof participant>;
export const ranking = record({ payload: list(participant) });
/** Of one player; nothing for who has not joined. */
export const ownRank = record({ data: participant });
export type OwnRank = Served<typeof ownRank>;

const prizeEntry = record({
  tenantName: text,
  prize: record({ templateValues: record({ manual: text }), localisation: table(text) }),
});

/** Prizes by rank, and there by a key of their own. */
export const prizeList = record({ id, positions: table(table(prizeEntry)) }, ['id']);
export type PrizeList = Served<typeof prizeList>;

const hallOfFameLeader = record(
  {
    externalUserId: id,
    /** From 1. */
    position: number,
    userInitials: text,
    highestWinAt: text,
    highestWinAmount: number,
    highestWinCurrency: currency,
    highestWinMultiplier: number,
    highestPlayedGameName: text,
    highestPlayedGameSlug: text,
  },
  ['externalUserId'],
);
export type HallOfFameLeader = Served<typeof hallOfFameLeader>;

const hallOfFameTier = record(
  {
    id,
    localisation: table(record({ name: text, description: text })),
    /** In the order of the ranks. */
    leaderboard: list(hallOfFameLeader),
  },
  ['id'],
);
export type HallOfFameTier = Served<typeof hallOfFameTier>;

export const hallOfFame = record(
  {
    id,
    active: flag,
    localisation: table(record({ name: text, description: text, thumbnail: imageSource })),
    startsAt: text,
    expiresAt: text,
    promotions: list(id),
    tiers: list(hallOfFameTier),
  },
  ['id'],
);
/** A period, with the highest wins of its players for each tier. */
export type HallOfFame = Served<typeof hallOfFame>;

export const allTimeHigh = record({
  /** The game's mobile id. */
  gameId: text,
  timestamp: time,
  winAmount: number,
  winMultiplier: number,
  betSize: number,
});
export type AllTimeHigh = Served<typeof allTimeHigh>;
