/*
 * Turns tables of handlers, keyed by rows such as "GET /faqs", into one Fastify route each. A
 * request passes the check of its Accept header, then the lookup of its token, and then reaches
 * its handler, which returns plain data or throws a refusal. Both outcomes leave in the same
 * envelope of status, data and timestamp.
 */
import type { FastifyInstance, HTTPMethods } from 'fastify';
import { Refusal } from '../back-office/answers';
import { inWordsOf } from '../content/languages';
import { type Call, type LayerHandlers, LayerRefusal, unauthorized } from '../platform-layer/answers';
import { gameHandlers } from '../platform-layer/games';
import { gamificationHandlers } from '../platform-layer/gamification';
import { followWins, hallOfFameHandlers } from '../platform-layer/halls-of-fame';
import { playerDataHandlers } from '../platform-layer/player-data';
import { promotionHandlers } from '../platform-layer/promotions';
import { registrationHandlers } from '../platform-layer/registration';
import { rewardHandlers } from '../platform-layer/rewards';
import { sessionHandlers } from '../platform-layer/sessions';
import { followTournaments } from '../platform-layer/tournament-ranking';
import type { World } from '../world/world';

/** Their texts are written in English, and their amounts in euros. */
const contentHandlers: LayerHandlers = {
  ...promotionHandlers,
  ...rewardHandlers,
  ...gamificationHandlers,
  ...hallOfFameHandlers,
};

/**
 * If two groups held the same row, the later one would silently win.
 */
const handlers = {
  ...sessionHandlers,
  ...playerDataHandlers,
  ...gameHandlers,
  ...registrationHandlers,
  ...contentHandlers,
};

/** Answers have versions, one by one; all others are at their first. */
const versions: Record<string, number> = {
  'POST /auth/pragmatic/login': 2,
  'GET /faqs/category': 2,
  'GET /faqs': 2,
  'GET /promotions': 3,
};

/** Their tokens are not those of a login. */
const BRING_OTHER_TOKENS = ['/auth/pragmatic/mfa/verify', '/auth/mfa/otp-anonymous', '/auth/token/refresh'];

/** The operator's platform layer: everything that the account platform does not serve. */
export function servePlatformLayer(server: FastifyInstance, world: World): void {
  followWins(world);
  followTournaments(world);
  for (const [row, serve] of Object.entries(handlers)) {
    // A row must hold exactly one space, between method and path.
    const [method, path] = row.split(' ') as [HTTPMethods, string];
    // "GET /promotions" gives application/json;v=3, and a row without an entry gives v=1.
    const accepted = `application/json;v=${versions[row] ?? 1}`;

    server.route<{ Params: Call['params']; Querystring: Call['query']; Body: Call['body'] | undefined }>({
      method,
      url: `/api/dovezodud-middleware${path}`,
      async handler({ headers, params, query, body = {} }, reply) {
        const answer = (status: 'Success' | 'Error', data: unknown) => ({
          status,
          data,
          timestamp: new Date().toISOString(),
        });
        if (headers.accept !== accepted) {
          return reply.code(406).send(answer('Error', { message: `Only ${accepted} is served` }));
        }

        const authorization = String(headers['x-authorization'] ?? '');
        const player = world.findByToken(authorization);
        try {
          // A request without a token goes on with no player, and the handler decides. A token
          // that leads to nobody is refused, except on the paths whose handlers examine it
          // themselves.
          if (authorization && !player && !BRING_OTHER_TOKENS.includes(path)) throw unauthorized();
          const token = authorization.replace(/^Bearer /, '');
          // Awaited inside the try, so that a rejected handler reaches the catch below.
          const data = await serve({ world, player, token, params, query, body });
          return answer('Success', row in contentHandlers ? inWordsOf(query, data) : data);
        } catch (failure) {
          // What the account platform refuses comes through with its own code.
          const refusal =
            failure instanceof Refusal
              ? new LayerRefusal({ code: 3, errorCode: failure.errorId, meta: { errorId: failure.errorId } })
              : failure;
          // Anything but a refusal is a real failure and is left to Fastify's error handling. A
          // Refusal with errorId 10027 has by now become code 3 with errorCode 10027.
          if (!(refusal instanceof LayerRefusal)) throw refusal;
          return reply.code(refusal.status).send(answer('Error', refusal.data));
        }
      },
    });
  }
}
