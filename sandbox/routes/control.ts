import type { FastifyInstance } from 'fastify';
import type { Fault } from '../world/trouble';
import type { World } from '../world/world';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** `/sandbox/…`: how a person or a journey makes the operator misbehave. */
export function serveControl(server: FastifyInstance, world: World): void {
  server.addHook('onRequest', async (request, reply) => {
    if (!request.url.startsWith('/api/') && !request.url.startsWith('/files/')) return;
    const fault = world.trouble.meet(request.url);
    if (fault?.delay) await wait(fault.delay);
    if (fault?.status) return reply.code(fault.status).send({ message: `Sandbox fault ${fault.status}` });
    if (fault?.loseAnswer) request.losesAnswer = true;
  });
  server.decorateRequest('losesAnswer', false);
  server.addHook('onSend', async (request, reply) => {
    if (!request.losesAnswer) return;
    reply.hijack();
    request.raw.socket.destroy();
  });

  /** Every access token runs out at once; refresh tokens hold. */
  server.delete('/sandbox/logins', async () => {
    world.logins.clear();
    return { ok: true };
  });

  server.post<{ Body: Fault }>('/sandbox/faults', async ({ body }) => {
    world.trouble.add(body);
    return { ok: true };
  });
  server.delete('/sandbox/faults', async () => {
    world.trouble.clear();
    return { ok: true };
  });
}

declare module 'fastify' {
  interface FastifyRequest {
    losesAnswer: boolean;
  }
}
