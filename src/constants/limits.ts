import {
  LIMIT_PERIODS,
  LIMITS_TYPES,
  PREFIX,
  SELF_EXCLUSION_REASON_PREFIX,
  TIMEOUT_REASON_PREFIX,
} from 'fe-constants/limits';
import { LEGISLATIONS, type Legislation } from './legislations';
import { mirror, type ValueOf } from './table';

export * from 'fe-constants/limits';

/** Money limits are in whole currency units, gameplay limits in minutes. */
export const LimitTypes = { ...LIMITS_TYPES, GAMEPLAY: 'gameplay' } as const;
export type LimitType = ValueOf<typeof LimitTypes>;

/** In the order in which the limits of one type are listed. */
export const LimitPeriods = LIMIT_PERIODS;
export type LimitPeriod = ValueOf<typeof LimitPeriods>;

/** Days by which the back office tells the period of a loss, wager or gameplay limit; reads both ways. */
export enum LimitPeriodDurations {
  DAILY = 1,
  WEEKLY = 7,
  MONTHLY = 30,
  ANNUAL = 365,
  LIFETIME = 36500,
}

/** The unit in which a gameplay limit is entered. */
export const GameplayPeriodDurations = { daily: 'hour', weekly: 'day', monthly: 'week' } as const;
export type GameplayPeriodDuration = ValueOf<typeof GameplayPeriodDurations>;

/** The back office's limit families; deposit limits are kept apart from them. */
export const LimitTypesPs = {
  WAGER: 'WAGERLIMIT',
  LOSS: 'LOSSLIMIT',
  GAMEPLAY: 'GAMEPLAY_TIME_LIMIT',
  SESSION: 'SESSION_LIMIT',
  GAME_SESSION: 'GAMESESSION_LIMIT',
} as const;
export type LimitTypePs = ValueOf<typeof LimitTypesPs>;

export const PeriodsPs = mirror('DAILY', 'WEEKLY', 'MONTHLY', 'ANNUAL', 'LIFETIME', 'ALL');
export type PeriodPs = keyof typeof PeriodsPs;

/** What a pending change will do. */
export const LimitActionTypes = { UPDATE: 'update', REMOVE: 'remove' } as const;
export type LimitActionType = ValueOf<typeof LimitActionTypes>;

/** Beyond the whole numbers that a plain number holds exactly. */
export const MAX_LIMIT_VALUE = 77662796314522420n;
export const MINIMUM_LIMIT_VALUE_FALLBACK = 10;

/** The comment with which a pause reaches the back office. */
export const GAMBLING_PAUSE_REASON = {
  [PREFIX.selfExclusion]: SELF_EXCLUSION_REASON_PREFIX,
  [PREFIX.timeout]: TIMEOUT_REASON_PREFIX,
} as const;

const MAX_LIMIT = { ca: 15000, nz: 17000, za: 190000, in: 850000, ee: 15000, default: 10000 } as const;
export const MAX_DEPOSIT_LIMIT = MAX_LIMIT;
export const MAX_LOSS_LIMIT = MAX_LIMIT;
export const MAX_WAGER_LIMIT = MAX_LIMIT;

export const LIMIT_PERIODS_PER_LICENSE: Readonly<Partial<Record<Legislation, readonly LimitPeriod[]>>> = {
  estonia: [LimitPeriods.WEEKLY, LimitPeriods.MONTHLY],
  finland: [LimitPeriods.WEEKLY, LimitPeriods.MONTHLY],
};
export const LIMIT_PERIOD_CHECK: readonly Legislation[] = [LEGISLATIONS.ESTONIA, LEGISLATIONS.FINLAND];
