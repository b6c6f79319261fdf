import type { FastifyInstance } from 'fastify';
import { Server, type Socket } from 'socket.io';
import { inManner } from '../manners';
import { NOTICES } from '../platform-layer/notices';
import type { Player } from '../world/players';
import type { World } from '../world/world';

/**
 * The two socket channels of a player, on the sandbox's one origin: on the platform layer's the access token comes
 * with the connection, on the back office's the session id comes after it. The app listens on each to that
 * channel's events only, so every push simply goes to both.
 */
export function serveSockets(server: FastifyInstance, world: World): void {
  const sockets = new Server(server.server, {
    serveClient: false,
    cors: { origin: true },
    allowRequest: (request, decide) => {
      const token = new URL(request.url ?? '', 'http://sandbox').searchParams.get('authorization');
      decide(null, token === null || world.findByToken(token) !== undefined);
    },
  });

  sockets.on('connection', (socket) => {
    const { authorization } = socket.handshake.query;
    if (authorization) join(socket, world.findByToken(String(authorization)));
    else socket.on('setAuthCode', (sessionId) => join(socket, world.findBySession(sessionId)));
    socket.on('user.session.ping', (_, acknowledge) => acknowledge({}));
    answerNotificationPing(socket, world);
    countPlay(socket, world);
  });

  world.events.on('push', (event, payload, player) => {
    (player ? sockets.to(player.id) : sockets).emit(event, inManner(world.manner, payload));
  });
  world.events.on('notice', (player, about) => {
    world.events.emit('push', NOTICE, NOTICES[about](player), player);
  });
  world.events.on('balance', (player, transactionType) => {
    const push = (messageName: string, rest = {}) =>
      world.events.emit('push', 'message', { messageName, ...rest }, player);
    push('PushRealBalance', {
      cashBalance: player.cash / 100,
      crpBalance: player.bonus,
      wrpBalance: 0,
      drpBalance: 0,
      rrpBalance: 0,
      transactionType,
    });
    if (transactionType.startsWith('BONUS_')) push('BonusStatusUpdate');
  });

  server.addHook('preClose', async () => {
    sockets.disconnectSockets(true);
    sockets.engine.close();
  });
}

const NOTICE = 'user.notifications.update';

/** A phone that may have missed something hears how everything stands. */
function answerNotificationPing(socket: Socket, world: World): void {
  const player = world.findByToken(String(socket.handshake.query.authorization));
  if (!player) return;
  socket.on('user.notifications.ping', (_, acknowledge) => {
    acknowledge({});
    for (const noticeOf of Object.values(NOTICES))
      socket.emit(NOTICE, inManner(world.manner, noticeOf(player)));
  });
}

/** The time in a game counts from its start to the last that was heard of it. */
function countPlay(socket: Socket, world: World): void {
  const player = world.findByToken(String(socket.handshake.query.authorization));
  if (!player) return;
  let play: Player['play'][number] | undefined;
  socket.on('game.play.start', () => {
    play = { from: Date.now(), until: Date.now() };
    player.play.push(play);
  });
  const goOn = () => {
    if (play) play.until = Date.now();
  };
  socket.on('game.play.ping', goOn);
  socket.on('game.play.end', () => {
    goOn();
    play = undefined;
  });
}

function join(socket: Socket, player: Player | undefined): void {
  if (player) socket.join(player.id);
}
