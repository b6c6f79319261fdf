import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';

/** The pages of the identity service, which the operator shows under its own address. */
const PAGES = { registerRegily: 'register.html', verifyregily: 'verify.html' };

export function serveIdentityPages(server: FastifyInstance): void {
  for (const [address, file] of Object.entries(PAGES)) {
    server.get(`/mobileApp/${address}`, async (_, reply) =>
      reply.type('text/html').send(await readFile(join(__dirname, '../identity', file), 'utf8')),
    );
  }
}
