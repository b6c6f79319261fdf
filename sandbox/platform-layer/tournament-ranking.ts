import type { Tournament, TournamentParticipant } from '../../src/api/platform-layer/gamification-records';
import { tournaments } from '../content/gamification';
import type { Player } from '../world/players';
import type { World } from '../world/world';

const POINTS_PER_UNIT = 100;
/** Between two counts of what was played. */
const COUNTING = 3000;
const MOST_POINTS = 40;

export const initials = ({ firstName, lastName }: Player) => `${firstName[0] ?? ''}${lastName[0] ?? ''}`;

const isUnderWay = ({ startsAt = '', expiresAt = '' }: Tournament) =>
  Date.parse(startsAt) < Date.now() && Date.now() < Date.parse(expiresAt);

const pointsIn = ({ startsAt = '' }: Tournament, { bets }: Player) => {
  const counted = bets.filter(({ time }) => time >= Date.parse(startsAt));
  return Math.floor((counted.reduce((total, { stake }) => total + stake, 0) * POINTS_PER_UNIT) / 100);
};

/** Everybody in the tournament; before it begins nobody has a rank. */
export function rank({ players, rivals }: World, tournament: Tournament): TournamentParticipant[] {
  const hasBegun = Date.parse(tournament.startsAt ?? '') < Date.now();
  const joined = players
    .filter((player) => player.joined.has(`tournament ${tournament.id}`))
    .map((player) => ({
      externalUserId: player.id,
      initials: initials(player),
      points: pointsIn(tournament, player),
    }));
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

/** The rivals play, too. Whoever watches a board is told of every place that has changed. */
export function playTournaments(world: World): () => void {
  const running = tournaments.filter(isUnderWay);
  let boards = new Map<Tournament['id'], TournamentParticipant[]>();
  const readBoards = () => new Map(running.map((tournament) => [tournament.id, rank(world, tournament)]));
  const begin = () => {
    boards = readBoards();
  };
  begin();
  world.events.on('reset', begin);

  const counting = setInterval(() => {
    const rival = world.rivals[Math.floor(Math.random() * world.rivals.length)];
    if (rival) rival.points += Math.ceil(Math.random() * MOST_POINTS);
    const before = boards;
    boards = readBoards();
    for (const [id, board] of boards) tell(world, id, before.get(id) ?? [], board);
  }, COUNTING);
  return () => clearInterval(counting);
}

/** From the first place that has changed to the last, so that each comes to rest where it belongs. */
function tell(
  world: World,
  tournamentId: Tournament['id'],
  before: readonly TournamentParticipant[],
  after: readonly TournamentParticipant[],
): void {
  const isChanged = ({ externalUserId, points }: TournamentParticipant, place: number) =>
    before[place]?.externalUserId !== externalUserId || before[place]?.points !== points;
  const first = after.findIndex(isChanged);
  if (first < 0) return;
  for (const participant of after.slice(first, after.findLastIndex(isChanged) + 1)) {
    const { externalUserId, initials, points, position, tenant } = participant;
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
