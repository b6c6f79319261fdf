import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';

/** The pages of the identity service, which the operator shows under its own address. */
export function serveIdentityPages(server: FastifyInstance): void {
  server.get('/mobileApp/registerRegily', async (_, reply) =>
    reply.type('text/html').send(await readFile(join(__dirname, '../identity/register.html'), 'utf8')),
  );
}
