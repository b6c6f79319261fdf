import { prizeLists, raffles, splashGames, tournaments } from '../content/gamification';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { toAllTimeHighs } from './all-time-highs';
import { findById, forPlayer, type LayerHandlers, LayerRefusal, notFound } from './answers';
import { initials } from './halls-of-fame';
import { rank } from './tournament-ranking';

const isRunning = ({ expiresAt }: { expiresAt: string }) => Date.parse(expiresAt) > Date.now();

/** What the player has wagered for a raffle; a boosted game counts several times. */
const countedFor = ({ boosters }: (typeof raffles)[number], { bets }: Player) =>
  bets.reduce((total, { game, stake }) => {
    const rates = boosters.filter(
      ({ targetEntity, entities }) =>
        targetEntity === 'ALL_GAMES' || entities?.some(({ name }) => name === game),
    );
    return total + rates.reduce((counted, { value }) => counted * value, stake / 100);
  }, 0);

const joinedBy = ({ players }: World, entry: string) =>
  players.filter(({ joined }) => joined.has(entry)).length;

export const gamificationHandlers: LayerHandlers = {
  'GET /gamification/raffles/eligible': ({ world, player }) =>
    raffles.filter(isRunning).map((raffle) => ({
      ...raffle,
      hasOptedIn: player?.joined.has(`raffle ${raffle.id}`) ?? false,
      optedInPlayers: raffle.optedInPlayers + joinedBy(world, `raffle ${raffle.id}`),
    })),
  'GET /gamification/raffles/state/:id': forPlayer((player, { params }) => {
    const raffle = findById(raffles, params.id, 'raffle');
    const { payout } = raffle;
    const wagered = countedFor(raffle, player);
    return {
      current: wagered % payout.wager,
      counters: 1,
      totalLifeTimeTickets: Math.floor(wagered / payout.wager),
    };
  }),
  'POST /gamification/raffles/opt/:id': forPlayer(({ joined }, { params, world }) => {
    const { id, optedInPlayers } = findById(raffles.filter(isRunning), params.id, 'raffle');
    joined.add(`raffle ${id}`);
    const participating = optedInPlayers + joinedBy(world, `raffle ${id}`);
    world.events.emit('push', 'gamification.raffle.optin', { args: { raffle: id, participating } });
    return { optin: true };
  }),

  'GET /gamification/splash-game/eligible': ({ player, query }) =>
    splashGames.filter(
      ({ id, type }) => (!query.type || query.type === type) && !player?.taken.has(`splash ${id}`),
    ),
  'POST /gamification/splash-game/start': forPlayer((player, { world, token, body }) => {
    const { id } = findById(splashGames, body.id, 'splash game');
    if (player.taken.has(`splash ${id}`)) throw notFound('splash game');
    player.taken.add(`splash ${id}`);
    return { launchUrl: `${world.origin}/splash/${id}?token=${token}` };
  }),
  'GET /gamification/splash-game/:id/navigation': forPlayer(
    (_, { params }) => findById(splashGames, params.id, 'splash game').prize,
  ),

  'GET /gamification/tournaments/eligible': ({ world, player }) =>
    tournaments.map((tournament) => ({
      ...tournament,
      hasOptedIn: player?.joined.has(`tournament ${tournament.id}`) ?? false,
      optedInPlayers: world.rivals.length + joinedBy(world, `tournament ${tournament.id}`),
    })),
  'GET /gamification/tournaments/:id/ranking': ({ world, params }) => ({
    payload: rank(world, findById(tournaments, params.id, 'tournament')),
  }),
  'GET /gamification/tournaments/:id/state': forPlayer((player, { world, params }) => {
    const own = rank(world, findById(tournaments, params.id, 'tournament')).find(
      ({ externalUserId }) => externalUserId === player.id,
    );
    return own ?? { externalUserId: player.id, position: 0, points: 0, initials: initials(player) };
  }),
  'POST /gamification/tournaments/:id/opt/': forPlayer(({ joined }, { params, world }) => {
    const tournament = findById(tournaments, params.id, 'tournament');
    if (!isRunning(tournament)) throw new LayerRefusal({ message: 'Tournament is over' }, 200);
    joined.add(`tournament ${tournament.id}`);
    world.events.emit('points');
    return {};
  }),
  'GET /gamification/prize-list': ({ query }) => {
    const wanted = query.ids?.split(',') ?? [];
    return prizeLists.filter(({ id }) => wanted.includes(String(id)));
  },

  'GET /player/all-time-highs': forPlayer((player, { world }) => toAllTimeHighs(player, world.games)),
};
