import type { FastifyInstance } from 'fastify';
import { type Body, type OpenHandler, type PlayerHandler, Refusal } from '../back-office/answers';
import { bankHandlers } from '../back-office/bank';
import { bonusHandlers } from '../back-office/bonuses';
import { fundsHandlers } from '../back-office/funds';
import { limitHandlers } from '../back-office/limits';
import { profileHandlers, registrationHandlers } from '../back-office/profile';
import { verificationHandlers } from '../back-office/verification';
import { decipherBody } from '../encipher';
import type { World } from '../world/world';

const playerHandlers: Record<string, PlayerHandler> = {
  ...profileHandlers,
  ...verificationHandlers,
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
      if (token && !caller) return reply.code(401).send({ message: 'Unauthorized' });
      if (caller) reply.header('x-ci_session', `cookie-of-${caller.id}`);

      const body: Body = JSON.parse(decipherBody(envelope.data, path));
      const player = headers['x-pop-rx'] ? caller : world.players.find(({ id }) => id === body.ecrExternalId);
      return answer(() => {
        if (!forPlayer) return open?.(body, world);
        if (!player) throw new Refusal(100196, 'ECR_DOES_NOT_EXIST');
        return forPlayer(player, body, world);
      });
    },
  );
}

function answer(serve: () => object | undefined): object {
  try {
    return { status: 'SUCCESS', errorId: 0, errorCode: null, errorDescription: null, ...serve() };
  } catch (refusal) {
    if (!(refusal instanceof Refusal)) throw refusal;
    const { errorId, errorCode, errorDescription } = refusal;
    return { status: 'FAILURE', errorId, errorCode, errorDescription };
  }
}
