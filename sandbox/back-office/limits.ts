import { LimitPeriodDurations, LimitTypesPs } from '../../src/constants/limits';
import type { Player } from '../world/players';
import type { Limit } from './account';
import { type Body, type PlayerHandler, Refusal } from './answers';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;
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

type Change = Pick<Limit, 'type' | 'days'> & { value: number };

/** The player's limits of one type, with the changes applied whose time has come. */
function limitsOf(player: Player, type: Limit['type']): Limit[] {
  for (const limit of player.limits) {
    if (!limit.pending || limit.pending.startsAt > Date.now()) continue;
    limit.value = limit.pending.value;
    limit.pending = undefined;
  }
  player.limits = player.limits.filter(({ value, pending }) => value || pending);
  return player.limits.filter((limit) => limit.type === type);
}

/** Stricter at once, looser after a week: gives whether the change has to wait. */
function change(player: Player, { type, days, value }: Change): boolean {
  const limit = limitsOf(player, type).find((each) => each.days === days);
  if (limit?.pending) {
    throw new Refusal(
      40025,
      'PENDING_REQUEST',
      'could_not_process_the_request_as_there_is_a_pending_request_error',
    );
  }
  const isStricter = value > 0 && value <= (limit?.value ?? Number.POSITIVE_INFINITY);
  if (!limit) {
    if (value > 0) player.limits.push({ type, days, value });
  } else if (isStricter) {
    limit.value = value;
  } else {
    limit.pending = { value, startsAt: Date.now() + 7 * DAY };
  }
  return Boolean(limit) && !isStricter;
}

const changeAll = (player: Player, changes: Change[]) =>
  changes.map((each) => change(player, each)).includes(true);

const WAITS = { errorDescription: ' Changes take effect in 7 days ' };

function spent(player: Player, type: Limit['type'], days: number): number {
  const since = Date.now() - days * DAY;
  const bets = player.bets.filter(({ time }) => time >= since);
  const staked = bets.reduce((total, { stake }) => total + stake, 0);
  if (type === LimitTypesPs.WAGER) return staked / 100;
  if (type === LimitTypesPs.LOSS) {
    return Math.max(0, staked - bets.reduce((total, { win }) => total + win, 0)) / 100;
  }
  if (type !== 'DEPOSIT') return 0;
  return (
    player.movements
      .filter((movement) => movement.type === 'REAL_CASH_DEPOSIT' && movement.time >= since)
      .reduce((total, { amount }) => total + amount, 0) / 100
  );
}

const listed =
  (type: Limit['type']): PlayerHandler =>
  (player) => ({
    limits: limitsOf(player, type).flatMap(({ days, value }) => {
      if (!value) return [];
      const accrualLimit = spent(player, type, days);
      return { days, limitValue: value, accrualLimit, remainingLimit: Math.max(0, value - accrualLimit) };
    }),
  });

type ListedChange = { days: LimitPeriodDurations; limitValue?: number };

const changesIn = (type: Limit['type'], { limits }: Body): Change[] =>
  (limits as ListedChange[]).map(({ days, limitValue = 0 }) => ({ type, days, value: limitValue }));

const set =
  (type: Limit['type']): PlayerHandler =>
  (player, body) =>
    changeAll(player, changesIn(type, body)) ? { status: 'PENDING' } : {};

export const limitHandlers: Record<string, PlayerHandler> = {
  'ecr/ups/getVendorWagerLimitsForECRId': listed(LimitTypesPs.WAGER),
  'ecr/ups/getVendorLossLimitsForECRId': listed(LimitTypesPs.LOSS),
  'ecr/ups/getVendorGameplayTimeLimitsForECRId': listed(LimitTypesPs.GAMEPLAY),
  'ecr/ups/setUserWagerLimits': set(LimitTypesPs.WAGER),
  'ecr/ups/setUserLossLimits': set(LimitTypesPs.LOSS),
  'ecr/ups/setUserGameplayTimeLimits': set(LimitTypesPs.GAMEPLAY),
  'ecr/ups/deleteLimitsForUser': (player, body) =>
    changeAll(player, changesIn(body.limitType as Limit['type'], body)) ? { status: 'PENDING' } : {},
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
      answer[field.limit] = value ? value * 100 : null;
      answer[field.total] = total * 100;
      answer[field.remaining] = value ? Math.max(0, value - total) * 100 : null;
      answer[field.pending] = pending ? pending.value * 100 : null;
      answer[field.startsAt] = pending?.startsAt ?? 0;
    }
    return answer;
  },
  'ecr/rg/setRGDepositLimit': (player, body) => {
    const changes = DEPOSIT_FIELDS.filter(({ limit }) => body[limit] !== undefined);
    const waits = changeAll(
      player,
      changes.map(({ days, limit }) => ({ type: 'DEPOSIT', days, value: Number(body[limit]) })),
    );
    return waits ? WAITS : {};
  },
  'ecr/rg/deleteRGDepositLimit': (player, { limitTypes }) => {
    const removed = DEPOSIT_FIELDS.filter(({ period }) => (limitTypes as string[]).includes(period));
    changeAll(
      player,
      removed.map(({ days }) => ({ type: 'DEPOSIT', days, value: 0 })),
    );
    return WAITS;
  },

  'ecr/rg/setRGCooloffPeriod': (player, { rgDuration, periodUnit }) => {
    const unit = { HOURS: DAY / 24, DAYS: DAY, MONTHS: 30 * DAY, YEARS: 365 * DAY }[String(periodUnit)];
    player.pausedUntil = Date.now() + Number(rgDuration) * (unit ?? Number.POSITIVE_INFINITY);
  },
  'ecr/rg/setRGClosed': (player) => {
    player.pausedUntil = Number.POSITIVE_INFINITY;
  },
};
