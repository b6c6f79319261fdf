import { type LimitPeriod, LimitPeriodDurations } from '#/constants/limits';
import { list, nullable, number, record, type Served, type Shape } from '#/core/served/shapes';
import type { PsResponse } from './answer-check';
import { calculatePendingDate, formatPendingStartsAt } from './pending-start';

const AMOUNTS = [
  'dailyLimit',
  'weeklyLimit',
  'monthlyLimit',
  'annualLimit',
  'lifetimeLimit',
  'totalDepositToday',
  'totalDepositThisWeek',
  'totalDepositThisMonth',
  'totalDepositThisYear',
  'totalDoneLifeTime',
  'remainingRGLimitToday',
  'remainingRGLimitThisWeek',
  'remainingRGLimitThisMonth',
  'remainingRGLimitAnnual',
  'remainingRGLimitlifeTime',
  'pendingDailyLimit',
  'pendingWeeklyLimit',
  'pendingMonthlyLimit',
  'pendingAnnualLimit',
  'pendingLifetimeLimit',
] as const;

/** Each start with the time and the minutes left from which it is known, spelt as on the wire. */
const STARTS = {
  pendingDailyStartsAt: ['remainingDailyRGLimitTimestamp', 'remainigDailyRGLimitTime'],
  pendingWeeklyStartsAt: ['remainingWeeklyRGLimitTimestamp', 'remainigWeeklyRGLimitTime'],
  pendingMonthlyStartsAt: ['remainingMonthlyRGLimitTimestamp', 'remainigMonthlyRGLimitTime'],
  pendingAnnualStartsAt: ['remainingAnnualRGLimitTimestamp', 'remainingAnnualRGLimitTime'],
  pendingLifetimeStartsAt: ['remainingLifetimeRGLimitTimestamp', 'remainigLifetimeRGLimitTime'],
} as const;

/** Amounts in currency units. */
export type DepositLimits = PsResponse &
  Partial<Record<(typeof AMOUNTS)[number], number | null> & Record<keyof typeof STARTS, Date | null>>;

/** The back office gives every period of a deposit limit fields of its own. */
export const DEPOSIT_LIMIT_FIELDS = {
  daily: {
    limit: 'dailyLimit',
    left: 'remainingRGLimitToday',
    pending: 'pendingDailyLimit',
    startsAt: 'pendingDailyStartsAt',
  },
  weekly: {
    limit: 'weeklyLimit',
    left: 'remainingRGLimitThisWeek',
    pending: 'pendingWeeklyLimit',
    startsAt: 'pendingWeeklyStartsAt',
  },
  monthly: {
    limit: 'monthlyLimit',
    left: 'remainingRGLimitThisMonth',
    pending: 'pendingMonthlyLimit',
    startsAt: 'pendingMonthlyStartsAt',
  },
  annual: {
    limit: 'annualLimit',
    left: 'remainingRGLimitAnnual',
    pending: 'pendingAnnualLimit',
    startsAt: 'pendingAnnualStartsAt',
  },
  lifetime: {
    limit: 'lifetimeLimit',
    left: 'remainingRGLimitlifeTime',
    pending: 'pendingLifetimeLimit',
    startsAt: 'pendingLifetimeStartsAt',
  },
} as const satisfies Record<LimitPeriod, Record<string, keyof DepositLimits>>;

/** The back office takes deposit limits in currency units and answers them in cents. */
export function transformDepositLimitsResponse(answer: Record<string, unknown>): DepositLimits {
  const limits = { ...answer };
  for (const [start, [timestamp, minutesLeft]] of Object.entries(STARTS)) {
    limits[start] = calculatePendingDate(answer[timestamp], answer[minutesLeft]);
    delete limits[timestamp];
    delete limits[minutesLeft];
  }
  for (const amount of AMOUNTS) {
    if (amount in answer) limits[amount] = normalizePsScaledAmount(answer[amount]);
  }
  return limits;
}

function normalizePsScaledAmount(amount: unknown): number | null {
  return typeof amount === 'number' || typeof amount === 'string' ? (Number(amount) || 0) / 100 : null;
}

/** Money in currency units, gameplay time in minutes. */
const limitMembers = {
  days: number as Shape<LimitPeriodDurations>,
  limitValue: number,
  /** Null for one of which nothing is used yet. */
  remainingLimit: nullable(number),
  accrualLimit: number,
};
const limit = record(limitMembers, ['days', 'limitValue']);
export type PsLimit = Served<typeof limit>;

export const limitsAnswer = record({ limits: list(limit) });
export type PsLimitsResponse = PsResponse & Served<typeof limitsAnswer>;

/** One whose value is 0 or null takes the limit away. */
export const pendingLimit = record(
  {
    ...limitMembers,
    limitValue: nullable(number),
    /** Milliseconds since the epoch. */
    remainingTimestamp: number,
    /** In minutes. */
    remainingTime: number,
  },
  ['days'],
);
type PendingLimitEntry = Served<typeof pendingLimit>;

export interface PendingLimit extends Omit<PendingLimitEntry, 'remainingTimestamp' | 'remainingTime'> {
  pendingStartsAt: Date | null;
}

export const transformPendingLimits = (limits?: PendingLimitEntry[]): PendingLimit[] | undefined =>
  limits?.map(({ remainingTime, remainingTimestamp, ...limit }) => ({
    ...limit,
    pendingStartsAt: formatPendingStartsAt(calculatePendingDate(remainingTimestamp, remainingTime)),
  }));

const DEPOSIT_LIMIT_OF_DAYS: Partial<
  Record<LimitPeriodDurations, 'dailyLimit' | 'weeklyLimit' | 'monthlyLimit'>
> = {
  [LimitPeriodDurations.DAILY]: 'dailyLimit',
  [LimitPeriodDurations.WEEKLY]: 'weeklyLimit',
  [LimitPeriodDurations.MONTHLY]: 'monthlyLimit',
};

/** A limit list in the form in which deposit limits are set. @public */
export function remapLimitToRGLimitPayload(limits: readonly PsLimit[]) {
  const payload: { dailyLimit?: number; weeklyLimit?: number; monthlyLimit?: number } = {};
  for (const { days, limitValue } of limits) {
    const member = DEPOSIT_LIMIT_OF_DAYS[days];
    if (member) payload[member] = limitValue;
  }
  return payload;
}
