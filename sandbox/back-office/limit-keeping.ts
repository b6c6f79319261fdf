import { KAHNAWAKE } from '../../src/constants/legislations';
import { LimitTypesPs } from '../../src/constants/limits';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import type { Limit } from './account';
import { Refusal } from './answers';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

type LimitFamily = Limit['type'];

/** The player's limits of one type, with the changes applied whose time has come. */
export function limitsOf(player: Player, type: LimitFamily): Limit[] {
  for (const limit of player.limits) {
    if (!limit.pending || limit.pending.startsAt > Date.now()) continue;
    limit.value = limit.pending.value || undefined;
    limit.pending = undefined;
  }
  player.limits = player.limits.filter(({ value, pending }) => value !== undefined || pending);
  return player.limits.filter((limit) => limit.type === type);
}

const refusePending = () => {
  throw new Refusal(
    40025,
    'PENDING_REQUEST',
    'could_not_process_the_request_as_there_is_a_pending_request_error',
  );
};

/** Stricter at once, looser after a week: gives whether the change has to wait. */
export function setLimit(player: Player, type: LimitFamily, days: number, value: number): boolean {
  const limits = limitsOf(player, type);
  const limit = limits.find((each) => each.days === days);
  if (limit?.pending) refusePending();
  // A day may not allow more than the week that it lies in.
  const isInRange = limits.every((other) => {
    if (other.days === days || !other.value) return true;
    return other.days < days ? other.value <= value : other.value >= value;
  });
  // A limit of zero stops all deposits, whatever the others say.
  const isZero = value === 0 && type === 'DEPOSIT' && player.jurisdiction === KAHNAWAKE;
  const isAllowed = isZero || (Number.isInteger(value) && value > 0 && isInRange);
  if (!isAllowed) throw new Refusal(100164, 'INVALID_REQUEST');

  if (!limit) {
    player.limits.push({ type, days, value });
  } else if (value <= (limit.value ?? Number.POSITIVE_INFINITY)) {
    limit.value = value;
  } else {
    limit.pending = { value, startsAt: Date.now() + 7 * DAY };
  }
  return Boolean(limit?.pending);
}

/** A removal waits, too. It takes the place of a higher limit that is on its way, except for deposits. */
export function removeLimit(player: Player, type: LimitFamily, days: number): void {
  const limit = limitsOf(player, type).find((each) => each.days === days);
  if (!limit) throw new Refusal(100164, 'INVALID_REQUEST');
  if (limit.pending && (type === 'DEPOSIT' || !limit.pending.value)) refusePending();
  limit.pending = { value: 0, startsAt: Date.now() + 7 * DAY };
}

/** What counts against a limit: currency units, or minutes of play. */
export function spent(player: Player, type: LimitFamily, days: number): number {
  const since = Date.now() - days * DAY;
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  if (type === LimitTypesPs.GAMEPLAY) {
    return sum(player.play.map(({ from, until }) => Math.max(0, until - Math.max(from, since)))) / MINUTE;
  }
  if (type === 'DEPOSIT') {
    const deposits = player.movements.filter(
      (movement) => movement.type === 'REAL_CASH_DEPOSIT' && movement.time >= since,
    );
    return sum(deposits.map(({ amount }) => amount)) / 100;
  }
  const bets = player.bets.filter(({ time }) => time >= since);
  const staked = sum(bets.map(({ stake }) => stake));
  return type === LimitTypesPs.WAGER
    ? staked / 100
    : Math.max(0, staked - sum(bets.map(({ win }) => win))) / 100;
}

/** What the strictest of the player's limits still allows. */
export const amountLeft = (player: Player, type: LimitFamily): number =>
  Math.min(
    ...limitsOf(player, type).map(({ days, value }) =>
      value === undefined ? Number.POSITIVE_INFINITY : Math.max(0, value - spent(player, type, days)),
    ),
  );

/** Several changes hold together or not at all. */
export function changeLimits<Result>(world: World, player: Player, change: () => Result): Result {
  const before = player.limits.map((limit) => ({ ...limit }));
  try {
    const result = change();
    world.events.emit('notice', player, 'limits');
    return result;
  } catch (refusal) {
    player.limits = before;
    throw refusal;
  }
}
