import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import sharp from 'sharp';
import type { LiveStream } from '../../src/core/store/live-streams';
import { playRound } from '../back-office/funds';
import { gameThemes, type Theme } from '../content/game-themes';
import { gameSettings, type SandboxGame } from '../content/games';
import {
  drawBadge,
  drawGame,
  drawHero,
  type Subject,
  TILE_PROPORTION,
} from '../content/games-artwork/picture';
import { splashGames } from '../content/gamification';
import { inWordsOf, marketOf, translatePage } from '../content/languages';
import { symbolOf } from '../content/money';
import { pick } from '../content/seeded-random';
import type { Player } from '../world/players';
import type { World } from '../world/world';

/** What outside companies serve to players: the index of games, their pictures, and the games themselves. */
export function serveGames(server: FastifyInstance, world: World): void {
  server.get('/games/index.json', async (_, reply) => {
    const index = JSON.stringify(world.games.map(({ theme, ...game }) => game));
    const etag = createHash('sha1').update(index).digest('base64url').slice(0, 12);
    return reply.header('etag', etag).type('application/json; charset=utf-8').send(index);
  });
  servePictures(server, world);
  serveSlots(server, world);
  serveWheels(server, world);
  serveLiveStreams(server, world);
}

interface Sizes {
  w?: number;
  h?: number;
  blur?: number;
  /** A picture to lay over the upper right corner. */
  blend?: string;
}

/** As the image CDN does: cropped to the wanted pixels, with a badge blended in. */
function servePictures(server: FastifyInstance, world: World): void {
  const pictures = new Map<string, Promise<Buffer>>();
  server.get<{ Params: { file: string }; Querystring: Sizes }>(
    '/games/:file',
    async ({ url, params, query }, reply) => {
      const game = world.games.find(({ slug }) => params.file.startsWith(`${slug}.`));
      // Without an ending it is the website's address of a game.
      if (!game) return reply.callNotFound();
      const picture = pictures.get(url) ?? renderPicture(subjectOf(game), query);
      pictures.set(url, picture);
      return reply
        .type('image/jpeg')
        .header('cache-control', 'max-age=3600')
        .send(await picture);
    },
  );
}

const subjectOf = ({ name, theme, provider }: SandboxGame): Subject => ({
  name,
  theme,
  provider: provider?.name,
});

async function renderPicture(subject: Subject, { w, h, blur, blend }: Sizes): Promise<Buffer> {
  const [width, height] = [w, h].map((pixels) => (pixels ? Math.min(Number(pixels), 1200) : undefined));
  if (width && height && width > height) return renderWide(subject, width, height);
  const drawn = Math.ceil(Math.max(width ?? 0, (height ?? 0) / TILE_PROPORTION) || 300);
  const picture = sharp(await drawGame(subject, drawn));
  if (width || height) picture.resize({ width, height, fit: 'cover' });
  const badge = blend?.match(/([\w-]+)\.png$/)?.[1];
  if (badge && !blur) picture.composite([{ input: drawBadge(badge, drawn / 450), gravity: 'northeast' }]);
  if (blur) picture.blur(1);
  return picture.jpeg({ quality: 88 }).toBuffer();
}

/** The whole picture in the middle of its own blurred colours. */
async function renderWide(subject: Subject, width: number, height: number): Promise<Buffer> {
  const input = await drawGame(subject, Math.floor(height / TILE_PROPORTION));
  const stage = sharp(input).resize(width, height, { fit: 'cover' }).blur(18).modulate({ brightness: 0.6 });
  return stage.composite([{ input }]).jpeg({ quality: 84 }).toBuffer();
}

/** A page of the games folder in the player's language, with what it needs to know written into it. */
async function readPage(
  name: string,
  locale: string | undefined,
  data: object,
  symbols = '',
): Promise<string> {
  const page = await readFile(join(__dirname, `../content/games-pages/${name}.html`), 'utf8');
  const json = JSON.stringify(data).replaceAll('<', '\\u003c');
  return translatePage(locale, page)
    .replace(/(<script type="application\/json"[^>]*>)[^<]*/, (_, start) => start + json)
    .replace('<!--symbols-->', () => symbols);
}

const SYMBOLS = 6;

/** Every title opens the same little slot in the colours of its family. Without a token it is played for fun. */
function serveSlots(server: FastifyInstance, world: World): void {
  server.get<{
    Params: { slug: string };
    Querystring: { token?: string; lobbyUrl?: string; locale?: string };
  }>('/play/:slug', async ({ params, query }, reply) => {
    const game = world.games.find(({ slug }) => slug === params.slug);
    const player = query.token ? world.findByToken(query.token) : undefined;
    if (!game || (query.token && !player)) return reply.code(404).send({ message: 'No such game' });
    const { palettes }: Pick<Theme, 'palettes'> = gameThemes[game.theme];
    const [sky = '', horizon = '', main = '', second = ''] = palettes[0] ?? [];
    const page = await readPage(
      'slot',
      query.locale,
      {
        name: game.localisation?.[query.locale ?? '']?.name ?? game.name,
        token: query.token,
        lobbyUrl: query.lobbyUrl,
        symbols: SYMBOLS,
        balance: player ? player.cash : 100_000,
        currency: symbolOf(player?.currency ?? 'EUR'),
      },
      pickSymbols(game)
        .map(
          (hero, i) =>
            `<symbol id="s${i}" overflow="visible">${drawHero(hero, [sky, main, second])}</symbol>`,
        )
        .join(''),
    );
    const colours = `:root { --sky: ${sky}; --horizon: ${horizon}; --main: ${main}; --second: ${second} }`;
    return reply.type('text/html').send(page.replace('<style>', `<style>\n${colours}`));
  });

  server.post<{ Params: { slug: string }; Body: { token?: string; stake: number; balance: number } }>(
    '/play/:slug/rounds',
    async ({ params, body }, reply) => {
      const game = world.games.find(({ slug }) => slug === params.slug);
      const player = body.token ? world.findByToken(body.token) : undefined;
      const stake = Number(body.stake);
      if (!game || !(stake > 0) || (body.token && !player)) {
        return reply.code(409).send({ message: 'ended' });
      }
      if (stake > (player?.cash ?? body.balance)) {
        return reply.code(409).send({ message: 'poor' });
      }
      const round = turnReels(stake);
      if (player) settle(world, player, game, stake, round.win);
      return { ...round, balance: player?.cash ?? body.balance - stake + round.win };
    },
  );
}

function settle(world: World, player: Player, game: SandboxGame, stake: number, win: number): void {
  playRound(world, player, { game: game.name, vendor: game.provider?.name ?? '', stake, win });
}

/** The family's own things first, then some that every slot has. */
function pickSymbols({ theme }: SandboxGame) {
  const common = ['seven', 'gem', 'cherries', 'bell', 'star', 'crown'] as const;
  return [...new Set([...gameThemes[theme].heroes, ...common])].slice(0, SYMBOLS);
}

/** Three alike pay 14 times the stake, two alike a little more than it. */
function turnReels(stake: number) {
  const symbols = [0, 0, 0].map(() => pick(Math.random, [...Array(SYMBOLS).keys()]));
  const different = new Set(symbols).size;
  const factor = different === 1 ? 14 : different === 2 ? 1.2 : 0;
  return { symbols, win: Math.round(stake * factor) };
}

const prizeNames: Record<string, string> = {
  FREE_SPINS: 'free spins',
  DEPOSIT: 'a bonus on your next deposit',
};

/** The platform layer tells the app where the prize is while the wheel still turns. */
function serveWheels(server: FastifyInstance, world: World): void {
  interface Wheel {
    Params: { id: string };
    Querystring: { token?: string };
  }
  const findGame = (id: string) => splashGames.find((game) => String(game.id) === id);

  server.get<Wheel>('/splash/:id', async ({ params, query }, reply) => {
    const game = findGame(params.id);
    if (!game) return reply.code(404).send({ message: 'No such game' });
    const prize = prizeNames[game.prize.bonusType ?? ''] ?? 'a surprise';
    const locale = world.findByToken(query.token ?? '')?.language;
    const data = inWordsOf(marketOf(locale), { name: game.name, prize });
    return reply.type('text/html').send(await readPage('wheel', locale, data));
  });
  server.post<Wheel>('/splash/:id/prize', async ({ params, query }) => {
    const player = world.findByToken(query.token ?? '');
    const prize = findGame(params.id)?.prize;
    if (player && prize) world.events.emit('push', 'user.navigation.request', prize, player);
    return { ok: true };
  });
}

function serveLiveStreams(server: FastifyInstance, world: World): void {
  server.get<{ Params: { slug: string } }>('/streams/:slug.jpg', async ({ params }, reply) => {
    const game = world.games.find(({ slug }) => slug === params.slug);
    return game
      ? reply.type('image/jpeg').send(await renderPicture(subjectOf(game), { w: 720, h: 405 }))
      : reply.code(404).send();
  });
  server.get('/mobileApp/livespins', async (_, reply) => {
    // All of them are played at one table, which is what opens.
    const table = world.games.find(({ slug }) => slug === gameSettings.live_spins_config.liveSpinsSlug);
    const { slug = '', name = '' } = table ?? {};
    const streams = ['Mia', 'Otto', 'Ines', 'Theo', 'Runa'].map(
      (host, index): LiveStream => ({
        sessionId: `stream-${index}`,
        type: 'Stream',
        thumbnail: `${world.origin}/streams/${slug}.jpg`,
        currentGame: name,
        currentGameTitle: `${host} plays ${name}`,
        startTimestamp: Math.floor(Date.now() / 1000) + (index - 2) * 600,
        gameStreamId: `stream-${index}`,
      }),
    );
    return reply.type('text/html').send(await readPage('live-streams', undefined, streams));
  });
}
