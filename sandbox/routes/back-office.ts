/*
 * Serves the back-office calls through one POST route, which finds the handler by the rest of the
 * path, the caller by the token, and the body by deciphering the envelope. Unknown calls and
 * tokens end with an HTTP error before the body is opened. From then on a `Refusal`, from the
 * checks here or from a handler, becomes a FAILURE inside a normal answer.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { type Body, type OpenHandler, type PlayerHandler, Refusal } from '../back-office/answers';
import { bankHandlers } from '../back-office/bank';
import { bonusHandlers } from '../back-office/bonuses';
import { documentHandlers } from '../back-office/documents';
import { fundsHandlers } from '../back-office/funds';
import { limitHandlers } from '../back-office/limits';
import { profileHandlers, registrationHandlers } from '../back-office/profile';
import { verificationHandlers } from '../back-office/verification';
import { decipherBody } from '../encipher';
import type { Player } from '../world/players';
import type { World } from '../world/world';

export const playerHandlers: Record<string, PlayerHandler> = {
  ...profileHandlers,
  ...verificationHandlers,
  ...documentHandlers,
  ...fundsHandlers,
  ...bonusHandlers,
  ...limitHandlers,
};
const openHandlers: Record<string, OpenHandler> = { ...registrationHandlers, ...bankHandlers };

/** The player-account platform behind its proxy, which opens the envelope and names the player. */
export function serveBackOffice(server: FastifyInstance, world: World): void {
  server.post<{ Params: { '*': string }; Body: { data: string } }>(
    '/api/ps-middleware2/*',
    async ({ params, body: envelope, headers }, reply) => {
      const path = params['*'];
      const forPlayer = playerHandlers[path];
      const open = openHandlers[path];
      if (!forPlayer && !open) return reply.code(404).send({ message: `No call ${path}` });

      const token = headers['x-authorization'];
      const caller = token ? world.findByToken(String(token)) : undefined;
      // An open call may come without a token, but a token that is sent has to be known, even
      // there.
      if ((token || forPlayer) && !caller) return reply.code(401).send({ message: 'Unauthorized' });
      const cookie = caller && getSessionCookie(world, caller);
      if (cookie) reply.header('x-ci_session', cookie);

      // This runs outside `answer`, so an envelope that can't be read ends as a server error and
      // not as a FAILURE.
      const body: Body = JSON.parse(decipherBody(envelope.data, path));
      return answer(() => {
        checkPartner(body, world);
        const [, sent] = /ci_session=([^;]*)/.exec(headers.cookie ?? '') ?? [];
        // Only a cookie that was sent and differs is refused; a client that has none yet gets its
        // cookie from the header set above.
        if (cookie && sent && sent !== cookie) throw new Refusal(100187, 'SESSION_EXPIRED');
        if (!forPlayer) return open?.(body, world, caller);
        // Nobody is served with another player's id.
        const isNamed = headers['x-pop-rx'] || body.ecrExternalId === caller?.id;
        // The handler gets the caller found by token, whether the header or the id in the body
        // names them.
        if (!caller || !isNamed) throw new Refusal(100196, 'ECR_DOES_NOT_EXIST');
        return forPlayer(caller, body, world);
      });
    },
  );
}

/** A login begins a new one; whoever comes with an older one, or with another player's, has to log in again. */
function getSessionCookie({ sessionCookies }: World, { id }: Player): string {
  // The same cookie is given on each call for as long as the map holds it.
  const cookie = sessionCookies.get(id) ?? randomUUID();
  sessionCookies.set(id, cookie);
  return cookie;
}

function checkPartner({ partnerID, labelID }: Body, { settings }: World): void {
  if (partnerID !== settings.partnerID || labelID !== settings.labelID) {
    throw new Refusal(100001, 'INVALID_PARTNER');
  }
}

function answer(serve: () => object | undefined): object {
  try {
    // Fields from the handler override these defaults, and a handler that returns nothing leaves a
    // bare success.
    return { status: 'SUCCESS', errorId: 0, errorCode: null, errorDescription: null, ...serve() };
  } catch (refusal) {
    // Anything but a refusal is thrown on, so a bug in a handler isn't disguised as an answer to
    // the player.
    if (!(refusal instanceof Refusal)) throw refusal;
    const { errorId, errorCode, errorDescription } = refusal;
    return { status: 'FAILURE', errorId, errorCode, errorDescription };
  }
}
