import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import type { World } from '../world/world';

interface Whereabouts {
  userId?: string;
  latitude?: number;
  longitude?: number;
}

/** The page that follows where a player is, and the service that judges it. */
export function serveLocationCheck(server: FastifyInstance, world: World): void {
  server.get('/mobileApp/mobileGeoLocsV4.html', async (_, reply) =>
    reply.type('text/html').send(await readFile(join(__dirname, '../content/location-check.html'), 'utf8')),
  );
  server.post<{ Body: Whereabouts }>('/mobileApp/location', async ({ body }) => {
    const isPlayer = world.players.some(({ id }) => body.userId?.endsWith(id));
    const isLocated = Number.isFinite(body.latitude) && Number.isFinite(body.longitude);
    const { gatewayStatus, zTReason } = world.visitor.location ?? { gatewayStatus: 'OK' };
    const vault = Buffer.from(JSON.stringify({ state: { zTReason } })).toString('base64url');
    return {
      trust: gatewayStatus === 'OK' ? 9 : 2,
      vault: `sandbox.${vault}.unsigned`,
      result: isPlayer && isLocated ? { gatewayStatus } : { gatewayStatus: 'NONE', geoReason: 'POS' },
    };
  });
}
