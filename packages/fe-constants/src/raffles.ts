import type { ValueOf } from './table';

/** When a booster is active. */
export const RAFFLE_BOOSTER_PERIOD = {
  Day: 'DAY',
  DayRange: 'DAY_RANGE',
  HourRange: 'HOUR_RANGE',
  HourOfSpecificDay: 'HOUR_OF_SPECIFIC_DAY',
} as const;
export type RaffleBoosterPeriod = ValueOf<typeof RAFFLE_BOOSTER_PERIOD>;

/** Which games a booster covers. */
export const RAFFLE_BOOSTER_TARGET = {
  Game: 'GAME',
  Tag: 'TAG',
  Provider: 'PROVIDER',
  AllGames: 'ALL_GAMES',
} as const;
export type RaffleBoosterTarget = ValueOf<typeof RAFFLE_BOOSTER_TARGET>;

/** How a booster changes a figure. */
export const RAFFLE_BOOSTER_OPERATION = {
  Multiply: 'MULTIPLY',
  Add: 'ADD',
  Subtract: 'SUBTRACT',
  Divide: 'DIVIDE',
  PercentMultiply: 'PERCENT_MULTIPLY',
  PercentAdd: 'PERCENT_ADD',
  PercentSubtract: 'PERCENT_SUBTRACT',
  PercentDivide: 'PERCENT_DIVIDE',
} as const;
export type RaffleBoosterOperation = ValueOf<typeof RAFFLE_BOOSTER_OPERATION>;

/** The figure that a booster changes. */
export const RAFFLE_BOOSTER_RATE_TARGET = {
  Points: 'POINT',
  Deposits: 'DEPOSIT',
  Wagers: 'WAGER',
  DepositsAndWagers: 'DEPOSIT_WAGER',
} as const;
export type RaffleBoosterRateTarget = ValueOf<typeof RAFFLE_BOOSTER_RATE_TARGET>;
