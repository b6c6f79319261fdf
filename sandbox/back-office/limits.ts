import { addDays, addHours, addMonths, addYears } from 'date-fns';
import { LimitPeriodDurations, LimitTypesPs } from '../../src/constants/limits';
import { lookup } from '../../src/constants/table';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import type { Limit } from './account';
import { type Body, type PlayerHandler, Refusal } from './answers';
import { changeLimits, limitsOf, removeLimit, setLimit, spent } from './limit-keeping';

const MINUTE = 60 * 1000;
const { DAILY, WEEKLY, MONTHLY, ANNUAL, LIFETIME } = LimitPeriodDurations;

/** Deposit limits have a field of their own for every figure, spelt as on the wire. */
const DEPOSIT_FIELDS = [
  {
    days: DAILY,
    period: 'DAILY',
    limit: 'dailyLimit',
    total: 'totalDepositToday',
    remaining: 'remainingRGLimitToday',
    pending: 'pendingDailyLimit',
    startsAt: 'remainingDailyRGLimitTimestamp',
  },
  {
    days: WEEKLY,
    period: 'WEEKLY',
    limit: 'weeklyLimit',
    total: 'totalDepositThisWeek',
    remaining: 'remainingRGLimitThisWeek',
    pending: 'pendingWeeklyLimit',
    startsAt: 'remainingWeeklyRGLimitTimestamp',
  },
  {
    days: MONTHLY,
    period: 'MONTHLY',
    limit: 'monthlyLimit',
    total: 'totalDepositThisMonth',
    remaining: 'remainingRGLimitThisMonth',
    pending: 'pendingMonthlyLimit',
    startsAt: 'remainingMonthlyRGLimitTimestamp',
  },
  {
    days: ANNUAL,
    period: 'ANNUAL',
    limit: 'annualLimit',
    total: 'totalDepositThisYear',
    remaining: 'remainingRGLimitAnnual',
    pending: 'pendingAnnualLimit',
    startsAt: 'remainingAnnualRGLimitTimestamp',
  },
  {
    days: LIFETIME,
    period: 'LIFETIME',
    limit: 'lifetimeLimit',
    total: 'totalDoneLifeTime',
    remaining: 'remainingRGLimitlifeTime',
    pending: 'pendingLifetimeLimit',
    startsAt: 'remainingLifetimeRGLimitTimestamp',
  },
] as const;

const WAITS = { errorDescription: ' Changes take effect in 7 days ' };

const listed =
  (type: Limit['type']): PlayerHandler =>
  (player) => ({
    limits: limitsOf(player, type).flatMap(({ days, value }) => {
      if (value === undefined) return [];
      const accrualLimit = spent(player, type, days);
      return { days, limitValue: value, accrualLimit, remainingLimit: Math.max(0, value - accrualLimit) };
    }),
  });

const daysIn = ({ limits }: Body) => limits as { days: LimitPeriodDurations; limitValue?: unknown }[];

const set =
  (type: Limit['type']): PlayerHandler =>
  (player, body, world) => {
    const waits = changeLimits(world, player, () =>
      daysIn(body).map(({ days, limitValue }) => setLimit(player, type, days, Number(limitValue))),
    );
    return waits.includes(true) ? { status: 'PENDING' } : {};
  };

export const limitHandlers: Record<string, PlayerHandler> = {
  'ecr/ups/getVendorWagerLimitsForECRId': listed(LimitTypesPs.WAGER),
  'ecr/ups/getVendorLossLimitsForECRId': listed(LimitTypesPs.LOSS),
  'ecr/ups/getVendorGameplayTimeLimitsForECRId': listed(LimitTypesPs.GAMEPLAY),
  'ecr/ups/setUserWagerLimits': set(LimitTypesPs.WAGER),
  'ecr/ups/setUserLossLimits': set(LimitTypesPs.LOSS),
  'ecr/ups/setUserGameplayTimeLimits': set(LimitTypesPs.GAMEPLAY),
  'ecr/ups/deleteLimitsForUser': (player, body, world) => {
    changeLimits(world, player, () => {
      for (const { days } of daysIn(body)) removeLimit(player, body.limitType as Limit['type'], days);
    });
    return { status: 'PENDING' };
  },
  'ecr/ups/getPendingLimitsForUser': (player, { limitType }) => ({
    limits: limitsOf(player, limitType as Limit['type']).flatMap(({ days, pending }) =>
      pending
        ? {
            days,
            limitValue: pending.value,
            remainingTimestamp: pending.startsAt,
            remainingTime: Math.ceil((pending.startsAt - Date.now()) / MINUTE),
          }
        : [],
    ),
  }),

  // Takes currency units and answers cents.
  'ecr/rg/getRGDepositLimits': (player) => {
    const limits = limitsOf(player, 'DEPOSIT');
    const answer: Record<string, number | null> = {};
    for (const field of DEPOSIT_FIELDS) {
      const { value, pending } = limits.find(({ days }) => days === field.days) ?? {};
      const total = spent(player, 'DEPOSIT', field.days);
      answer[field.limit] = value === undefined ? null : value * 100;
      answer[field.total] = total * 100;
      answer[field.remaining] = value === undefined ? null : Math.max(0, value - total) * 100;
      answer[field.pending] = pending ? pending.value * 100 : null;
      answer[field.startsAt] = pending?.startsAt ?? 0;
    }
    return answer;
  },
  'ecr/rg/setRGDepositLimit': (player, body, world) => {
    const changes = DEPOSIT_FIELDS.filter(({ limit }) => body[limit] !== undefined);
    const waits = changeLimits(world, player, () =>
      changes.map(({ days, limit }) => setLimit(player, 'DEPOSIT', days, Number(body[limit]))),
    );
    return waits.includes(true) ? WAITS : {};
  },
  'ecr/rg/deleteRGDepositLimit': (player, { limitTypes }, world) => {
    const removed = DEPOSIT_FIELDS.filter(({ period }) => (limitTypes as string[]).includes(period));
    changeLimits(world, player, () => {
      for (const { days } of removed) removeLimit(player, 'DEPOSIT', days);
    });
    return WAITS;
  },

  'ecr/rg/setRGCooloffPeriod': (player, { rgDuration, periodUnit }, world) => {
    const lengthOf = { HOURS: addHours, DAYS: addDays, MONTHS: addMonths, YEARS: addYears };
    const add = lookup(lengthOf, String(periodUnit));
    const duration = Number(rgDuration);
    if (!add || !(duration > 0)) throw new Refusal(100164, 'INVALID_REQUEST');
    pause(world, player, add(Date.now(), duration).getTime());
    return {};
  },
  'ecr/rg/setRGClosed': (player, _, world) => {
    pause(world, player, Number.POSITIVE_INFINITY);
    return {};
  },
};

/** Nobody can shorten a break. It ends every login of the player at once. */
function pause(world: World, player: Player, until: number): void {
  player.pausedUntil = Math.max(player.pausedUntil, until);
  world.endSession(player);
}
