import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers';
import sharp from 'sharp';
import { toQR } from 'toqr';
import { findBankTransaction } from '../back-office/bank';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { type Call, forPlayer, type LayerHandlers, LayerRefusal, unauthorized } from './answers';
import { ONE_TIME_CODE } from './membership';
import { isTotpValid, newSecret } from './totp';

const TOKEN_LIFETIME = 15 * 60_000;

/** From now on they let the player in. */
function issueTokens(world: World, player: Player) {
  const accessToken = randomUUID();
  const refreshToken = randomUUID();
  world.logins.set(accessToken, player.id);
  world.refreshTokens.set(refreshToken, player.id);
  setTimeout(() => world.logins.delete(accessToken), TOKEN_LIFETIME).unref();
  return { accessToken, refreshToken };
}

/** The data of a login. One phone at a time: wherever else the player is logged in hears of it. */
export function openSession(world: World, player: Player) {
  const { accessToken, refreshToken } = issueTokens(world, player);
  const pragmaticSessionId = `session-${accessToken}`;
  world.sessions.set(pragmaticSessionId, player.id);
  world.sessionCookies.delete(player.id);
  world.events.emit('push', 'user.authentication.login', {}, player);
  return {
    accessToken,
    refreshToken,
    mfa: false,
    userInfo: {
      user: { id: player.id, pragmaticSessionId },
      ecrExternalId: player.id,
      pragmaticSessionId,
      pragmaticUrl: world.origin,
      userJurisdiction: player.jurisdiction,
      status: 'SUCCESS',
    },
  };
}

function refuseClosedAccount({ closedFor, pausedUntil }: Player): void {
  if (closedFor) throw new LayerRefusal(closedFor);
  if (pausedUntil > Date.now()) throw new LayerRefusal({ errorCode: 100173 });
}

/** The player whose password was right and whose code is still to come. */
function findPending({ world, token }: Call): Player {
  const id = world.pendingLogins.get(token);
  const player = world.players.find((one) => one.id === id);
  if (!player) throw new LayerRefusal({ message: ['error.mfa.session_expired'] }, 401);
  return player;
}

function checkCode({ type, secret }: NonNullable<Player['secondFactor']>, code: unknown): void {
  const isValid = type === 'APP' ? isTotpValid(secret, String(code)) : code === ONE_TIME_CODE;
  if (!isValid) throw new LayerRefusal({ message: ['error.otp.token-invalid'] });
}

export const sessionHandlers: LayerHandlers = {
  'POST /auth/pragmatic/login': ({ world, body }) => {
    const player = world.findByEmail(String(body.email));
    if (!player) throw new LayerRefusal({ errorCode: 100166, internalErrorCode: 'error.player.not-found' });
    if (player.password !== body.password) throw new LayerRefusal({ errorCode: 100161 });
    refuseClosedAccount(player);
    if (!player.secondFactor) return openSession(world, player);

    const accessToken = randomUUID();
    world.pendingLogins.set(accessToken, player.id);
    return { accessToken, refreshToken: '', mfa: true, type: player.secondFactor.type };
  },
  'GET /auth/mfa/otp-anonymous': (call) => {
    findPending(call);
    return { sent: true };
  },
  'POST /auth/pragmatic/mfa/verify': (call) => {
    const player = findPending(call);
    if (!player.secondFactor) throw new LayerRefusal({ message: ['error.otp.not-enabled'] });
    checkCode(player.secondFactor, call.body.token);
    call.world.pendingLogins.delete(call.token);
    return openSession(call.world, player);
  },

  /** The bank has told who pays; whoever has no account yet is asked to register. */
  'POST /auth/pragmatic/brite/login': ({ world, body }) => {
    const transaction = findBankTransaction(world, body.transactionId);
    const player = world.players.find(({ id }) => id === transaction.externalEcrId);
    if (!player) return { userInfo: { status: 'FAILURE', errorCode: '40002' } };
    refuseClosedAccount(player);
    return openSession(world, player);
  },

  'GET /auth/token/refresh': ({ world, token }) => {
    const player = world.players.find(({ id }) => id === world.refreshTokens.get(token));
    if (!player) throw unauthorized();
    world.refreshTokens.delete(token);
    return issueTokens(world, player);
  },
  'DELETE /auth/logout': forPlayer((player, { world, token }) => {
    world.logins.delete(token);
    for (const [refreshToken, id] of world.refreshTokens) {
      if (id === player.id) world.refreshTokens.delete(refreshToken);
    }
    return {};
  }),

  'GET /auth/mfa/enable': forPlayer(async (player, { query }) => {
    const secret = newSecret();
    player.enrolment = { type: query.type === 'APP' ? 'APP' : 'OTP', secret };
    if (player.enrolment.type === 'OTP') return {};
    const address = `otpauth://totp/Zevlora:${encodeURIComponent(player.email)}?secret=${secret}&issuer=Zevlora`;
    return { secret, qr: await drawQr(address) };
  }),
  'POST /auth/mfa/complete': forPlayer((player, { body }) => {
    if (!player.enrolment) throw new LayerRefusal({ message: ['error.otp.not-enabled'] });
    checkCode(player.enrolment, body.token);
    player.secondFactor = player.enrolment;
    player.enrolment = undefined;
    return {};
  }),
  'GET /auth/mfa/disable': forPlayer((player, { query }) => {
    if (player.secondFactor?.type !== query.type) {
      throw new LayerRefusal({ message: ['error.otp.not-enabled'] });
    }
    player.secondFactor = undefined;
    return {};
  }),
};

/** A picture that authenticator apps scan, as a data address. */
async function drawQr(text: string): Promise<string> {
  const dots = toQR(text);
  const side = Math.sqrt(dots.length);
  const path = Array.from(dots, (dot, index) =>
    dot ? `M${(index % side) + 2} ${Math.floor(index / side) + 2}h1v1h-1z` : '',
  ).join('');
  const size = side + 4;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size * 8}" height="${size * 8}"><path fill="#fff" d="M0 0h${size}v${size}H0z"/><path d="${path}"/></svg>`;
  const picture = await sharp(Buffer.from(svg)).png().toBuffer();
  return `data:image/png;base64,${picture.toString('base64')}`;
}
