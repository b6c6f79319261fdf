/*
 * Ranks players and rivals in tournaments and pushes the changes of rank as events. The last
 * boards read are kept in `followTournaments`; a 'points' event makes it read them again and hand
 * the old and new board to `tell`. A 'spin' event is passed on as 'points', and so is each move
 * that `letRivalsPlay` makes on its timer, so bets and rivals take the same path.
 */
import type { Tournament, TournamentParticipant } from '../../src/api/platform-layer/gamification-records';
import type { AsWritten } from '../content/as-written';
import { tournaments } from '../content/gamification';
import { pick } from '../content/seeded-random';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { initials } from './halls-of-fame';

const POINTS_PER_UNIT = 100;
/** Milliseconds between two rounds of the rivals. */
const RIVALS_PLAY = 3000;
const MOST_POINTS = 40;

const isUnderWay = ({ startsAt = '', expiresAt = '' }: AsWritten<Tournament>) =>
  Date.parse(startsAt) < Date.now() && Date.now() < Date.parse(expiresAt);

const pointsIn = ({ startsAt = '' }: AsWritten<Tournament>, { bets }: Player) => {
  const counted = bets.filter(({ time }) => time >= Date.parse(startsAt));
  // Rounds once, on the total: stakes of 150 and 100 make 250 * 100 / 100 = 250 points.
  return Math.floor((counted.reduce((total, { stake }) => total + stake, 0) * POINTS_PER_UNIT) / 100);
};

/** Everybody in the tournament; before it begins nobody has a rank. */
export function rank(
  { players, rivals }: World,
  tournament: AsWritten<Tournament>,
): AsWritten<TournamentParticipant>[] {
  const hasBegun = Date.parse(tournament.startsAt ?? '') < Date.now();
  const joined = players
    .filter((player) => player.joined.has(`tournament ${tournament.id}`))
    .map((player) => ({
      externalUserId: player.id,
      initials: initials(player),
      points: pointsIn(tournament, player),
    }));
  // The spread makes a new array, so sorting leaves `world.rivals` in its order. The sort is
  // stable: on equal points a rival stays ahead of a player, and the two still get different
  // positions.
  return [...rivals, ...joined]
    .sort((one, other) => other.points - one.points)
    .map((participant, index) => ({
      ...participant,
      points: hasBegun ? participant.points : 0,
      position: hasBegun ? index + 1 : 0,
      tournamentId: tournament.id,
      tenant: 'ZEVLORA',
    }));
}

/** Whoever watches a board is told of every place that a round has changed. */
export function followTournaments(world: World): void {
  const readBoards = () =>
    new Map(tournaments.filter(isUnderWay).map((tournament) => [tournament.id, rank(world, tournament)]));
  let boards = readBoards();
  // After a reset the new boards only become the basis for the next comparison; nobody is told of
  // the difference.
  world.events.on('reset', () => {
    boards = readBoards();
  });
  world.events.on('points', () => {
    const before = boards;
    boards = readBoards();
    // A tournament that got under way since the last reading has no earlier board, so all its
    // places count as changed.
    for (const [id, board] of boards) tell(world, id, before.get(id) ?? [], board);
  });
  world.events.on('spin', () => world.events.emit('points'));
}

/** Keeps the boards moving while somebody looks at them. */
export function letRivalsPlay(world: World): void {
  setInterval(() => {
    // The points must rise before the event, whose listener computes the boards from them.
    pick(Math.random, world.rivals).points += Math.ceil(Math.random() * MOST_POINTS);
    world.events.emit('points');
  }, RIVALS_PLAY);
}

/** From the first place that has changed to the last, so that each comes to rest where it belongs. */
function tell(
  world: World,
  tournamentId: AsWritten<Tournament>['id'],
  before: readonly AsWritten<TournamentParticipant>[],
  after: readonly AsWritten<TournamentParticipant>[],
): void {
  const isChanged = ({ externalUserId, points }: AsWritten<TournamentParticipant>, place: number) =>
    before[place]?.externalUserId !== externalUserId || before[place]?.points !== points;
  // With A 50, B 40, C 30, a gain of 15 for C gives A 50, C 45, B 40: places 1 and 2 differ, so C
  // and B are reported and A is not. An unchanged place between two changed ones is reported too.
  const first = after.findIndex(isChanged);
  if (first < 0) return;
  for (const participant of after.slice(first, after.findLastIndex(isChanged) + 1)) {
    const { externalUserId, initials, points, position, tenant } = participant;
    // Looked up by user and not by place, because the earlier position is wanted; a newcomer to
    // the board gets null.
    const known = before.find((one) => one.externalUserId === externalUserId);
    const change = {
      tournament: { id: tournamentId },
      user: { userId: externalUserId, initials },
      props: { points, before: known?.position ?? null, after: position },
      tenant,
    };
    world.events.emit('push', 'gamification.tournament.rank.change', change);
    const player = world.players.find(({ id }) => id === externalUserId);
    if (player) {
      world.events.emit('push', 'gamification.tournament.player.position.change', change, player);
    }
  }
}
