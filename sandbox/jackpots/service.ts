import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import fastify, { type FastifyInstance } from 'fastify';
import { type WebSocket, WebSocketServer } from 'ws';
import { changeBalance } from '../back-office/funds';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { JACKPOT_BRAND, JACKPOT_ID, JACKPOT_OPERATOR, JACKPOT_SOURCE } from './house';

/** How often others play, and how many of their spins lead to a win. */
const OTHERS_PLAY = 3000;
const OTHERS_SPINS_TO_A_WIN = 60;

/**
 * The jackpot company: no part of the operator, so it has an address of its own. It knows a player by their
 * back-office session and hears of each spin from the games.
 */
export async function startJackpotService(world: World, port: number): Promise<FastifyInstance> {
  const server = fastify({ forceCloseConnections: true });
  server.addHook('onRequest', async ({ url }, reply) => {
    reply.header('access-control-allow-origin', '*');
    world.jackpots.received.push(url);
    if (world.jackpots.isDown) return reply.code(503).send({ message: 'Out of service' });
  });
  serveAnswers(server, world);
  const stopFeed = serveFeed(server, world);
  const stopPlay = takePart(world);
  server.addHook('preClose', async () => {
    stopFeed();
    stopPlay();
  });
  await server.listen({ port, host: '0.0.0.0' }).catch(() => server.listen({ port: 0, host: '0.0.0.0' }));
  const address = server.server.address();
  world.jackpotHost = `localhost:${typeof address === 'object' && address ? address.port : port}`;
  return server;
}

function serveAnswers(server: FastifyInstance, world: World): void {
  const path = '/v1/thrillpots';
  server.get(`${path}/sources`, async () => [
    { source_id: JACKPOT_SOURCE, jackpots: [{ instance_id: JACKPOT_ID }] },
  ]);
  server.get('/v1/currencies', async () => ({
    base_currency: 'EUR',
    last_updated: Date.now(),
    multipliers: { EUR: 1, CAD: 1.5, NOK: 11.4, NZD: 1.8, USD: 1.1, INR: 96 },
  }));
  server.get<{ Params: { source: string }; Querystring: { player_id?: string } }>(
    `${path}/instances/source/:source/brand/:brand`,
    async ({ params, query }, reply) => {
      if (params.source !== JACKPOT_SOURCE) return reply.code(404).send({ code: 404, message: 'No jackpot' });
      if (world.jackpots.excluded.has(query.player_id ?? '')) {
        return reply.code(403).send({ code: 403, message: 'Player excluded' });
      }
      return {
        id: JACKPOT_ID,
        currency: 'EUR',
        ...(query.player_id && { optin_status: world.jackpots.optInOf(query.player_id) }),
      };
    },
  );
  server.get(`${path}/ticker/${JACKPOT_ID}`, async () => world.jackpots.describe());
  for (const list of ['latest_winners', 'pot_winners']) {
    server.get(`${path}/instances/${JACKPOT_ID}/${list}`, async () =>
      world.jackpots.winners.slice(0, 20).map(({ pot, amount, playerId, at }) => ({
        win_pot_id: pot,
        win_amount: amount,
        jackpot_currency: 'EUR',
        player_id: playerId,
        timestamp: at,
        brand_id: JACKPOT_BRAND,
      })),
    );
  }
}

interface Requests {
  SubscribeRequest?: { events: { event_type: string }[] };
  PlayerOptInRequestV2?: {
    opt_in: boolean;
    target: { id: string };
    contribution_preference: { value?: number; currency?: string };
  };
}

/** Each connected player with the events that they have subscribed to. */
type Listeners = Map<WebSocket, { player: Player; events: Set<string> }>;

function serveFeed(server: FastifyInstance, world: World): () => void {
  const sockets = new WebSocketServer({ noServer: true });
  const listeners: Listeners = new Map();

  server.server.on('upgrade', (request: IncomingMessage, stream: Duplex, head: Buffer) => {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://jackpots');
    const player = world.findBySession(searchParams.get('token') ?? '');
    const isOurs = pathname === `/v1/events/${JACKPOT_OPERATOR}/${JACKPOT_BRAND}`;
    if (world.jackpots.isDown || !player || !isOurs) {
      stream.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
      return;
    }
    sockets.handleUpgrade(request, stream, head, (socket) => {
      const listener = { player, events: new Set<string>() };
      listeners.set(socket, listener);
      socket.on('close', () => listeners.delete(socket));
      socket.on('message', (message) => {
        const text = String(message);
        world.jackpots.received.push(text);
        const { SubscribeRequest, PlayerOptInRequestV2 }: Requests = JSON.parse(text);
        for (const { event_type } of SubscribeRequest?.events ?? []) listener.events.add(event_type);
        if (PlayerOptInRequestV2?.target.id === JACKPOT_ID) {
          const { value, currency } = PlayerOptInRequestV2.contribution_preference;
          world.jackpots.optIn(player.id, PlayerOptInRequestV2.opt_in, value, currency);
        }
      });
    });
  });

  // Each first morning has a jackpot of its own.
  let stopListening = () => {};
  const follow = () => {
    stopListening();
    const { feed } = world.jackpots;
    const send: Parameters<typeof feed.on<'message'>>[1] = ({ name, data }, playerId) => {
      const text = JSON.stringify({ msg_type: 'Event', source: 'thrillpots', msg_name: name, data });
      for (const [socket, { player, events }] of listeners) {
        if (events.has(name) && (!playerId || playerId === player.id)) socket.send(text);
      }
    };
    feed.on('message', send);
    stopListening = () => feed.off('message', send);
  };
  follow();
  world.events.on('reset', follow);
  world.events.on('jackpotsDown', () => {
    for (const socket of listeners.keys()) socket.terminate();
  });

  return () => {
    for (const socket of listeners.keys()) socket.terminate();
    sockets.close();
  };
}

/** Spins of our players and, more slowly, of everybody else's. */
function takePart(world: World): () => void {
  world.events.on('spin', (player) => {
    const cents = Math.round(world.jackpots.contributionOf(player.id) * 100);
    if (!cents || cents > player.cash) return;
    player.cash -= cents;
    const won = world.jackpots.takeSpin(player.id);
    if (won) changeBalance(world, player, Math.round(won * 100), 'CASINO_WIN');
  });

  let spins = 0;
  const others = setInterval(() => {
    spins += 1;
    world.jackpots.grow(0.5 + Math.random() * 3);
    if (spins % OTHERS_SPINS_TO_A_WIN === 0) world.jackpots.win('mini', String(200_000 + spins));
  }, OTHERS_PLAY);
  return () => clearInterval(others);
}
