import type { HallOfFameLeader } from '../../src/api/platform-layer/gamification-records';
import type { HallOfFameUpdate } from '../../src/api/sockets/platform-layer/events';
import type { AsWritten } from '../content/as-written';
import { type Hall, hallsOfFame, type Win } from '../content/halls-of-fame';
import { pick } from '../content/seeded-random';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import type { LayerHandlers } from './answers';

const LEADERS = 10;
/** Milliseconds between two wins of others. */
const OTHERS_WIN = 20_000;

export const initials = ({ firstName, lastName }: Player) => `${firstName[0] ?? ''}${lastName[0] ?? ''}`;

const multiplierOf = ({ win, stake }: Win) => Math.round((win / stake) * 100) / 100;

const winsOf = (player: Player): Win[] =>
  player.bets.map((bet) => ({
    ...bet,
    externalUserId: player.id,
    userInitials: initials(player),
    currency: player.currency,
  }));

/** Each player's highest win in a tier; the highest of all comes first. */
function rank(world: World, hall: Hall, [above, upTo]: Hall['tiers'][number]['stakes']): Win[] {
  const start = Date.parse(hall.startsAt);
  const best = new Map<string, Win>();
  for (const win of [...world.othersWins, ...world.players.flatMap(winsOf)]) {
    const counts =
      win.win > 0 &&
      win.time >= start &&
      win.stake > above &&
      win.stake <= upTo &&
      (hall.games?.includes(win.game) ?? true);
    const known = best.get(win.externalUserId);
    if (counts && !(known && multiplierOf(known) >= multiplierOf(win))) best.set(win.externalUserId, win);
  }
  return [...best.values()].sort((one, other) => multiplierOf(other) - multiplierOf(one)).slice(0, LEADERS);
}

const toSlug = (game: string) => game.toLowerCase().replaceAll(' ', '-');

const toLeader = (win: Win, index: number): HallOfFameLeader => ({
  externalUserId: win.externalUserId,
  position: index + 1,
  userInitials: win.userInitials,
  highestWinAt: new Date(win.time).toISOString(),
  highestWinAmount: win.win / 100,
  highestWinCurrency: win.currency,
  highestWinMultiplier: multiplierOf(win),
  highestPlayedGameName: win.game,
  highestPlayedGameSlug: toSlug(win.game),
});

/** Everybody hears of a win that has brought its player a place. */
function tellOf(world: World, { externalUserId, time }: Pick<Win, 'externalUserId' | 'time'>): void {
  for (const hall of hallsOfFame) {
    for (const { id: tierId, stakes } of hall.tiers) {
      const leaders = rank(world, hall, stakes);
      const index = leaders.findIndex((win) => win.externalUserId === externalUserId && win.time === time);
      const win = leaders[index];
      if (!win) continue;
      const update: AsWritten<HallOfFameUpdate> = {
        hallOfFame: { tierId },
        user: { userId: externalUserId, initials: win.userInitials },
        props: {
          winAmount: win.win / 100,
          date: new Date(time).toISOString(),
          gameName: win.game,
          gameSlug: toSlug(win.game),
          winMultiplier: win.win / win.stake,
          currency: win.currency,
          newPosition: index + 1,
        },
      };
      world.events.emit('push', 'gamification.hall_of_fame.update', update);
    }
  }
}

export const hallOfFameHandlers: LayerHandlers = {
  'GET /gamification/hall-of-fame/active': ({ world }) =>
    hallsOfFame.map((hall) => ({
      ...hall,
      games: undefined,
      tiers: hall.tiers.map(({ stakes, ...tier }) => ({
        ...tier,
        leaderboard: rank(world, hall, stakes).map(toLeader),
      })),
    })),
};

export function followWins(world: World): void {
  world.events.on('spin', ({ id, bets }) => {
    const time = bets.at(-1)?.time;
    if (time) tellOf(world, { externalUserId: id, time });
  });
}

/** Keeps the rankings moving while somebody looks at them: one of the others climbs by a place. */
export function letOthersWin(world: World): void {
  setInterval(() => {
    for (const hall of hallsOfFame) {
      for (const { stakes } of hall.tiers) {
        const leaders = rank(world, hall, stakes);
        const behind = world.othersWins.filter((win) => leaders.indexOf(win) > 0);
        if (!behind.length) continue;
        const climber = pick(Math.random, behind);
        const next = leaders[leaders.indexOf(climber) - 1] ?? climber;
        climber.win = Math.round((multiplierOf(next) + 1 + Math.random() * 9) * climber.stake);
        climber.time = Date.now();
        tellOf(world, climber);
      }
    }
  }, OTHERS_WIN);
}
