import { join } from 'node:path';
import serveFolder from '@fastify/static';
import fastify, { type FastifyInstance } from 'fastify';
import { readSettings } from '../tools/seal';
import { serveJackpotPictures } from './jackpots/artwork';
import { startJackpotService } from './jackpots/service';
import { serveInManner } from './manners';
import { serveAppPackages } from './routes/app-package';
import { serveAppPages } from './routes/app-pages';
import { serveBackOffice } from './routes/back-office';
import { serveBank } from './routes/bank';
import { serveCashier } from './routes/cashier';
import { serveControl } from './routes/control';
import { serveFrontEnd } from './routes/front-end';
import { serveGames } from './routes/games';
import { serveIdentityPages } from './routes/identity';
import { serveLocationCheck } from './routes/location';
import { serveMessenger } from './routes/messenger';
import { servePlatformLayer } from './routes/platform-layer';
import { servePromotions } from './routes/promotions';
import { serveRecords } from './routes/records';
import { serveStaticFiles } from './routes/static-files';
import { serveSockets } from './sockets/sockets';
import { World } from './world/world';

export interface SandboxOptions {
  port: number;
  /** Origin of a running bundler; without it the built app from dist/ is served. */
  bundler?: string;
}

export interface Sandbox {
  origin: string;
  world: World;
  close(): Promise<void>;
}

const root = join(__dirname, '..');
/** The jackpot company's port lies this far above the operator's, or is any free one. */
const JACKPOTS_ABOVE = 1000;

/** A whole operator on this machine: every back end, page and socket the app speaks to, on one origin. */
export async function startSandbox({ port, bundler }: SandboxOptions): Promise<Sandbox> {
  const server = fastify({ bodyLimit: 30 * 1024 * 1024, forceCloseConnections: true });
  const world = new World(readSettings('sandbox'));

  allowOtherOrigins(server);
  takeCookieOfScripts(server);
  await server.register(serveFolder, {
    root: ['dist/web', 'dist/gallery', 'dist'].map((folder) => join(root, folder)),
    serve: false,
  });
  serveInManner(server, world);
  serveControl(server, world);
  serveFrontEnd(server, world);
  serveBackOffice(server, world);
  servePlatformLayer(server, world);
  serveCashier(server, world);
  serveBank(server, world);
  serveIdentityPages(server);
  serveStaticFiles(server, world);
  serveGames(server, world);
  serveLocationCheck(server, world);
  servePromotions(server, world);
  serveJackpotPictures(server);
  serveAppPackages(server, world);
  serveRecords(server);
  serveMessenger(server, world);
  serveAppPages(server, world, bundler);
  serveSockets(server, world);

  await server.listen({ port, host: '0.0.0.0' });
  const address = server.server.address();
  world.moveTo(`http://localhost:${typeof address === 'object' && address ? address.port : port}`);
  const jackpots = await startJackpotService(world, port && port + JACKPOTS_ABOVE);
  return {
    origin: world.origin,
    world,
    close: async () => {
      await Promise.all([server.close(), jackpots.close()]);
    },
  };
}

/** A script in the browser may not send a cookie of its own, so that build sends it under another name. */
function takeCookieOfScripts(server: FastifyInstance): void {
  server.addHook('onRequest', async ({ headers }) => {
    headers.cookie = [headers['x-sandbox-cookie'] ?? headers.cookie].flat()[0];
  });
}

/** The bundler's page and phones call from other origins. */
function allowOtherOrigins(server: FastifyInstance): void {
  server.addHook('onRequest', async (request, reply) => {
    reply.header('access-control-allow-origin', request.headers.origin ?? '*');
    reply.header('access-control-expose-headers', '*');
    if (request.method !== 'OPTIONS') return;
    reply.header('access-control-allow-methods', 'GET, HEAD, POST, PUT, PATCH, DELETE');
    reply.header('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
    return reply.code(204).send();
  });
}
