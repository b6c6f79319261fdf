/*
 * Serves promotion pages as JSON and draws the pictures that go with them when they are asked for.
 * The name of the file says what to build, often with language and market at its end, and a name
 * that nothing matches gets 404. Scenes are drawn once and kept in memory, while their size, crop
 * and blur are worked out anew for each request.
 */
import type { FastifyInstance } from 'fastify';
import sharp from 'sharp';
import { GLYPHS } from '../../assets-src/glyphs';
import { OntarioIGOLogo } from '../../src/icons/pictures';
import { drawScene, type Format } from '../content/banners-artwork';
import { drawConfetti } from '../content/confetti';
import { drawMark } from '../content/marks';
import { buildPromotionPage } from '../content/promotion-pages';
import { scenes } from '../content/scenes';
import type { World } from '../world/world';

/**
 * The routes have no schema, so Fastify converts nothing: w, h and blur arrive as strings in spite
 * of their types.
 */
interface File {
  Params: { file: string };
  Querystring: { w?: number; h?: number; blur?: number; crop?: string };
}

/** The pages and pictures of offers, as the static-files origin and the image CDN serve them. */
export function servePromotions(server: FastifyInstance, world: World): void {
  server.get<File>('/promotions/:file.json', async ({ params }, reply) => {
    // "spring-offer_fi_FI" gives the slug spring-offer, the language fi and the market FI.
    const [, slug = '', iso2, market] = params.file.match(/^([\w-]+)_([a-z]{2})_([A-Z]{2,3})$/) ?? [];
    const page = buildPromotionPage(slug, { iso2, market }, world.games);
    return page ?? reply.code(404).send({ message: `No page ${params.file}` });
  });
  // Both addresses draw from the same scenes but in different formats, and each has a cache of its
  // own. The answers are WebP although the addresses end in .jpg.
  servePictures(server, '/promotions/:file.jpg', 'wide');
  servePictures(server, '/banners/:file.jpg', 'portrait');
  server.get('/alltimehighs/all-time-high-coins.png', async (_, reply) =>
    reply.type('image/png').send(await sharp(Buffer.from(drawCoins())).png().toBuffer()),
  );

  server.get<File>('/icons/:file.svg', async ({ params }, reply) => {
    // Whole pictures come first, then icons made from glyphs.
    const icon = pictures[params.file]?.() ?? drawIcon(params.file);
    return icon ? reply.type('image/svg+xml').send(icon) : reply.code(404).send();
  });
  server.get<File>('/marks/:file.png', async ({ params }, reply) => {
    const [, name = '', iso2, market] = params.file.match(/^([a-z]+)_([a-z]{2})_([A-Z]{2,3})$/) ?? [];
    const mark = await drawMark(name, { iso2, market });
    return mark ? reply.type('image/png').send(mark) : reply.code(404).send();
  });
}

/** Two arrows that chase each other, with room for a figure between them. */
const drawRecycling = () =>
  '<svg xmlns="http://www.w3.org/2000/svg" width="80" height="80" viewBox="0 0 80 80" fill="none" stroke="#FBCD2A" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"><path d="M8 40a32 32 0 0 1 55-22M63 6v12H51M72 40a32 32 0 0 1-55 22M17 74V62h12"/></svg>';

/** Quiet enough to read on. */
function drawCoins(): string {
  // Each row is x, y and radius, and the inner disc has three quarters of the radius, so 120 gives
  // 90. On the ground of 960 by 440 only the last coin lies fully inside; the others are cut by an
  // edge.
  const coins = [
    [760, 40, 90],
    [560, 390, 70],
    [900, 330, 120],
    [380, 60, 45],
  ].map(
    ([x, y, radius = 0]) =>
      `<g transform="translate(${x} ${y})"><circle r="${radius}" fill="#f4b81f"/><circle r="${radius * 0.75}" fill="#fbcd2a"/></g>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="440"><rect width="960" height="440" fill="#ffdc5e"/><g opacity=".6">${coins.join('')}</g></svg>`;
}

/**
 * Functions, so that a picture is drawn only when asked for. The logo's view box grows by 22 on
 * each side, 64 + 2 × 22 = 108, which leaves it about 59% of the width.
 */
const pictures: Record<string, () => string> = {
  confetti: drawConfetti,
  // With room around it: its frame in the app is higher than the bar that it stands in.
  'ontario-light': () =>
    OntarioIGOLogo.replaceAll('#000000', '#FFFFFF').replace('0 0 64 64', '-22 -22 108 108'),
  recycle: drawRecycling,
};

/**
 * The values must be names in GLYPHS, or the icon is answered with 404. Names may share a glyph.
 */
const icons: Record<string, string> = {
  account: 'Person',
  certificate: 'Check-Circle',
  chat: 'Chat',
  check: 'Check-Circle',
  clock: 'Clock',
  deposit: 'Card-Deposit',
  gift: 'Gift',
  help: 'Help',
  live: 'Cards',
  promotions: 'Megaphone',
  review: 'Clock',
  shield: 'Person-Verify',
  star: 'Star',
  wallet: 'Wallet',
  warning: 'Warning',
};

/** For a dark ground under a name such as "wallet-light". */
function drawIcon(file: string): string | undefined {
  // "wallet-light" is split into wallet and light and drawn in white; plain "wallet" is drawn
  // dark. The keys of the icons table therefore cannot contain a hyphen.
  const [name = '', tone] = file.split('-');
  const color = tone === 'light' ? '#FFFFFF' : '#2F2F2F';
  const drawing = GLYPHS[icons[name] ?? ''];
  if (!drawing) return undefined;
  const { line = '', solid = '', cut = '' } = drawing;
  // The mask is white where the solid part shows and black along the cut, which leaves a gap
  // there. The line is drawn without the mask.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><mask id="cut"><path d="M0 0h24v24H0z" fill="#fff"/><path d="${cut}" stroke="#000" stroke-width="1.5"/></mask><path d="${line}" stroke="${color}"/><path d="${solid}" fill="${color}" mask="url(#cut)"/></svg>`;
}

function servePictures(server: FastifyInstance, address: string, format: Format): void {
  // Holds promises rather than finished buffers, so requests that arrive while a scene is being
  // drawn wait for the same drawing.
  const drawings = new Map<string, Promise<Buffer>>();
  server.get<File>(address, async ({ params: { file }, query }, reply) => {
    const scene = scenes[file];
    if (!scene) return reply.code(404).send();
    const drawing = drawings.get(file) ?? drawScene(file, scene, format);
    drawings.set(file, drawing);
    // A width of 5000 becomes 2400. A side that is not given stays undefined, and sharp then keeps
    // the proportions.
    const [width, height] = [query.w, query.h].map((pixels) =>
      pixels ? Math.min(Number(pixels), 2400) : undefined,
    );
    const picture = sharp(await drawing).resize({ width, height, fit: 'cover', position: query.crop });
    // The value of blur only switches it on; the strength stays at 1.
    if (query.blur) picture.blur(1);
    return reply
      .type('image/webp')
      .header('cache-control', 'max-age=3600')
      .send(await picture.webp({ quality: 88 }).toBuffer());
  });
}
