import type { FastifyInstance } from 'fastify';
import type { DocumentKind } from '../back-office/account';
import type { BankHabit } from '../back-office/bank';
import { reviewDocuments } from '../back-office/documents';
import { changeBalance } from '../back-office/funds';
import { homeVisitor, type Visitor } from '../world/localisation';
import type { Fault } from '../world/trouble';
import type { World } from '../world/world';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** What faults apply to; the app itself always loads. */
const BACK_ENDS = /^\/(api|configs|lobby|pages|promotions|seo|translations)\//;

/**
 * How a person or a journey makes the operator misbehave; bodies are JSON.
 *
 * | what happens | call |
 * |---|---|
 * | slow answers | `POST /sandbox/faults {"delay": 5000}` |
 * | failures, here of rewards, twice | `POST /sandbox/faults {"status": 500, "path": "/reward", "times": 2}` |
 * | a web page in place of data | `POST /sandbox/faults {"path": "/getBalance", "body": "<html>Log in</html>"}` |
 * | a refusal inside a success | `POST /sandbox/faults {"path": "/reward", "body": {"status": "Error", "data": {}}}` |
 * | served, but the answer gets lost | `POST /sandbox/faults {"loseAnswer": true}` |
 * | all is well again | `DELETE /sandbox/faults` |
 * | access tokens run out | `DELETE /sandbox/logins` |
 * | maintenance, and other switches of the phones' configuration | `PUT /sandbox/switches {"maintenance_mode": true}` |
 * | the phone calls from elsewhere | `PUT /sandbox/visitor {"threat": {"is_vpn": true}, "location": {"gatewayStatus": "BLOCKED"}}` |
 * | a socket event, to everybody without `email` | `POST /sandbox/pushes {"event": "user.session.inactive", "email": "mia@example.com"}` |
 * | documents are approved, or refused with a `comment` | `POST /sandbox/reviews {"email": "eva@example.com", "kind": "identity", "comment": "Scanned document"}` |
 * | a jackpot is won, by somebody else without `email` | `POST /sandbox/jackpot-wins {"pot": "mini", "email": "mia@example.com"}` |
 * | the bank answers by itself; with `{}` it asks again | `PUT /sandbox/bank {"answer": "pay", "customer": "Liisa Korhonen"}` |
 * | the jackpot service goes, and comes back | `PUT /sandbox/jackpots {"isDown": true}` |
 */
export function serveControl(server: FastifyInstance, world: World): void {
  server.addHook('onRequest', async (request, reply) => {
    if (!BACK_ENDS.test(request.url)) return;
    const fault = world.trouble.meet(request.url);
    await fault?.until;
    if (fault?.delay) await wait(fault.delay);
    if (fault?.body !== undefined) {
      const type = typeof fault.body === 'string' ? 'text/html' : 'application/json';
      return reply
        .code(fault.status ?? 200)
        .type(type)
        .send(fault.body);
    }
    if (fault?.status) return reply.code(fault.status).send({ message: `Sandbox fault ${fault.status}` });
    if (fault?.loseAnswer) request.losesAnswer = true;
  });
  server.decorateRequest('losesAnswer', false);
  server.addHook('onSend', async (request, reply) => {
    if (!request.losesAnswer) return;
    reply.hijack();
    // Before the first line of an answer, the browser would send the request again by itself.
    reply.raw.writeHead(200, { 'content-length': 1 });
    reply.raw.flushHeaders();
    setImmediate(() => request.raw.socket.destroy());
  });

  server.post<{ Body: Fault }>('/sandbox/faults', async ({ body }) => {
    world.trouble.add(body);
    return { ok: true };
  });
  server.delete('/sandbox/faults', async () => {
    world.trouble.clear();
    return { ok: true };
  });
  server.delete('/sandbox/logins', async () => {
    world.logins.clear();
    return { ok: true };
  });
  server.put<{ Body: World['switches'] }>('/sandbox/switches', async ({ body }) => {
    world.switches = body;
    return { ok: true };
  });
  server.put<{ Body: Partial<Visitor> }>('/sandbox/visitor', async ({ body }) => {
    world.visitor = { ...homeVisitor, ...body };
    return { ok: true };
  });
  server.post<{ Body: Push }>('/sandbox/pushes', async ({ body }, reply) => {
    const { event, payload = {}, email } = body;
    const player = email ? world.findByEmail(email) : undefined;
    if (email && !player) return reply.code(404).send({ message: `No player ${email}` });
    world.events.emit('push', event, payload, player);
    return { ok: true };
  });
  server.post<{ Body: Review }>('/sandbox/reviews', async ({ body: { email, kind, comment } }, reply) => {
    const player = world.findByEmail(email);
    if (!player) return reply.code(404).send({ message: `No player ${email}` });
    reviewDocuments(world, player, kind, comment);
    return { ok: true };
  });
  server.post<{ Body: { pot: string; email?: string } }>(
    '/sandbox/jackpot-wins',
    async ({ body: { pot, email } }, reply) => {
      const player = email ? world.findByEmail(email) : undefined;
      const amount = email && !player ? undefined : world.jackpots.win(pot, player?.id ?? '200000');
      if (!amount) return reply.code(404).send({ message: 'No such pot or player' });
      if (player) changeBalance(world, player, Math.round(amount * 100), 'CASINO_WIN');
      return { amount };
    },
  );
  server.put<{ Body: Partial<BankHabit> }>('/sandbox/bank', async ({ body: { answer, customer } }) => {
    world.bankHabit = answer && { answer, customer };
    return { ok: true };
  });
  server.put<{ Body: { isDown: boolean } }>('/sandbox/jackpots', async ({ body }) => {
    world.jackpots.isDown = body.isDown;
    if (body.isDown) world.events.emit('jackpotsDown');
    return { ok: true };
  });
}

interface Review {
  email: string;
  kind: DocumentKind;
  comment?: string;
}

interface Push {
  event: string;
  payload?: object;
  email?: string;
}

declare module 'fastify' {
  interface FastifyRequest {
    losesAnswer: boolean;
  }
}
