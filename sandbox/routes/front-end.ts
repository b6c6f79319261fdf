import type { FastifyInstance } from 'fastify';
import { buildRemoteConfig } from '../content/remote-config';
import { encipherAnswer } from '../encipher';
import { inManner } from '../manners';
import { localise, type WhoAsks } from '../world/localisation';
import type { World } from '../world/world';

/** The front-end domain's own calls: health check, remote configuration, localisation, geo look-up, identity check. */
export function serveFrontEnd(server: FastifyInstance, world: World): void {
  // Only apps of the operator's own may call.
  server.addHook('onRequest', async ({ url, method, headers }, reply) => {
    const { API_AUTH_TOKEN, API_AUTH_CLIENT } = world.settings.appConfig.common ?? {};
    if (!url.startsWith('/api/') || method === 'OPTIONS') return;
    if (headers['x-auth-token'] === API_AUTH_TOKEN && headers['x-auth-client'] === API_AUTH_CLIENT) return;
    return reply.code(403).send({ message: 'Unknown client' });
  });

  server.get('/api/healthcheck', async () => ({ ping: 'pong' }));
  server.get('/api/config', async () =>
    encipherAnswer(
      inManner(world.manner, { staticConfig: buildRemoteConfig(world) }) as object,
      world.secretKey,
    ),
  );
  server.post<{ Body: WhoAsks | null }>('/api/userInfo', async ({ body }) =>
    encipherAnswer(inManner(world.manner, localise(body ?? {}, world.visitor)) as object, world.secretKey),
  );
  server.get('/api/verify', async () => ({ country: world.visitor.country, threat: world.visitor.threat }));

  // The page that photographs documents signs its outcome; here the outcome, such as "approved", is the token.
  server.get('/api/verify/ocrdata', async ({ headers }) => ({ token: { id: headers['x-authorization'] } }));
  server.get<{ Params: { id: string } }>('/api/verify/ocrdata/results/:id', async ({ params }) => ({
    data: { results: { status: params.id } },
  }));
}
