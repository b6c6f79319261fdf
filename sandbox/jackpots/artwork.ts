import type { FastifyInstance } from 'fastify';
import sharp from 'sharp';
import type { Hero } from '../content/games-artwork/heroes';
import { drawHero } from '../content/games-artwork/picture';
import { seededRandom } from '../content/seeded-random';

const INK = '#1b1409';
const GOLD = ['#ffc21a', '#fff07a'] as const;

/** The things that stand side by side for a pot, with its two colours. */
const POTS: Record<string, [things: Hero[], colours: readonly [string, string]]> = {
  mega: [['gem', 'crown', 'seven', 'crown', 'gem'], GOLD],
  major: [
    ['gem', 'crown', 'gem'],
    ['#d4d4dc', '#ffffff'],
  ],
  minor: [
    ['star', 'gem', 'star'],
    ['#f3a283', '#ffe3d8'],
  ],
  mini: [
    ['star', 'star'],
    ['#b3a0d1', '#ece4f8'],
  ],
};

const place = (
  thing: Hero,
  colours: readonly [string, string],
  x: number,
  y: number,
  size: number,
  turn = 0,
) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawHero(thing, [INK, ...colours])}</g>`;

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

function drawPot(name: string): string | undefined {
  const [things, colours] = POTS[name] ?? [];
  if (!things || !colours) return undefined;
  const middle = (things.length - 1) / 2;
  const row = things.map((thing, i) => {
    const size = 0.62 - Math.abs(i - middle) * 0.09;
    return place(thing, colours, 250 + (i - middle) * 96, 60, size);
  });
  return svg(500, 120, row.join(''));
}

function scatterCoins(count: number, width: number, height: number, from: number): string {
  const random = seededRandom('jackpot coins');
  return Array.from({ length: count }, () =>
    place(
      'coin',
      GOLD,
      random() * width,
      from + random() * (height - from),
      0.15 + random() * 0.3,
      random() * 60 - 30,
    ),
  ).join('');
}

/** Dark enough for white texts, with the coins in the corners of sight. */
const drawBackground = () =>
  svg(
    700,
    1000,
    `<defs><radialGradient id="g" cy=".2"><stop stop-color="#5a4512"/><stop offset="1" stop-color="#1d1a16"/></radialGradient></defs>
<rect width="700" height="1000" fill="url(#g)"/><g opacity=".16">${scatterCoins(46, 700, 1000, 0)}</g>`,
  );

const drawings: Record<string, () => string> = {
  'jackpot-ticker.jpg': drawBackground,
  'coins.png': () => svg(720, 300, scatterCoins(40, 720, 300, 190)),
};

interface Picture {
  Params: { file: string };
  Querystring: { w?: number; h?: number; blur?: number };
}

/** The jackpots' pictures, as the image CDN serves them. */
export function serveJackpotPictures(server: FastifyInstance): void {
  server.get<Picture>('/thrill-tech/:file', async ({ params: { file }, query }, reply) => {
    const drawing = drawings[file]?.() ?? drawPot(file.replace(/\.png$/, ''));
    if (!drawing) return reply.code(404).send();
    const [width, height] = [query.w, query.h].map((pixels) =>
      pixels ? Math.min(Number(pixels), 2400) : undefined,
    );
    const fit = file.endsWith('.jpg') ? 'cover' : 'inside';
    const picture = sharp(Buffer.from(drawing)).resize({ width, height, fit });
    if (query.blur) picture.blur(1);
    return reply
      .type('image/webp')
      .header('cache-control', 'max-age=3600')
      .send(await picture.webp({ quality: 88 }).toBuffer());
  });
}
