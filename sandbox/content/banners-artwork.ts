import sharp from 'sharp';
import { circle, sparkle } from '../../assets-src/shapes';
import type { Hero } from './games-artwork/heroes';
import { drawHero } from './games-artwork/picture';
import { seededRandom } from './seeded-random';

/** How a picture of an offer looks: its light from above to below, its things from front to back. */
export interface Scene {
  /** Sky, horizon, and the ground on which a text may stand. */
  light: readonly [string, string, string];
  ink: string;
  /** Two colours of each thing, in turn. */
  paints: readonly (readonly [string, string])[];
  things: readonly Hero[];
  /** What flies about. */
  confetti: Hero;
}

export type Format = 'portrait' | 'wide';

const FORMATS = {
  portrait: { width: 412, height: 915, centre: [206, 306], size: 1.5 },
  wide: { width: 640, height: 400, centre: [320, 200], size: 1.25 },
} as const;

/** Around the first thing: where the others stand, how large and how tilted. */
const PLACES = [
  [0, 0, 1, -4],
  [-96, -36, 0.62, -18],
  [98, -48, 0.64, 16],
  [-84, 74, 0.56, 14],
  [90, 76, 0.56, -12],
] as const;

export function drawScene(name: string, scene: Scene, format: Format): Promise<Buffer> {
  const { light, ink, paints, things, confetti } = scene;
  const { width, height, centre, size } = FORMATS[format];
  const [x, y] = centre;
  const random = seededRandom(name);
  const [across, down] = format === 'wide' ? [1.55, 1] : [0.8, 1.15];

  const gradients = paints
    .flatMap((pair, i) =>
      pair.map(
        (colour, j) =>
          `<linearGradient id="p${i}${j}" x2=".35" y2="1"><stop stop-color="#fff"/><stop offset=".28" stop-color="${colour}"/><stop offset="1" stop-color="${colour}"/></linearGradient>`,
      ),
    )
    .join('');
  const paint = (i: number) => [ink, `url(#p${i % paints.length}0)`, `url(#p${i % paints.length}1)`] as const;

  const rays = Array.from(
    { length: 18 },
    (_, i) => `<path d="M0 0L-46 -900H46z" transform="rotate(${i * 20})" fill="#fff" opacity=".13"/>`,
  ).join('');
  const glitter = Array.from({ length: 34 }, () => {
    const [gx, gy, r] = [random() * width, random() * (y * 2), 1 + random() * 3];
    return random() > 0.7
      ? `<path d="${sparkle(gx, gy, 6 + r * 3)}" fill="#fff" opacity=".9"/>`
      : `<path d="${circle(gx, gy, r)}" fill="#fff" opacity=".55"/>`;
  }).join('');
  const flying = Array.from({ length: 11 }, (_, i) => {
    const angle = (i / 11) * 2 * Math.PI + random() * 0.4;
    const reach = 150 + random() * (format === 'wide' ? 62 : 24);
    const [fx, fy] = [x + Math.cos(angle) * reach * across, y + Math.sin(angle) * reach * down];
    const turn = Math.round(random() * 360);
    return `<g transform="translate(${fx} ${fy}) rotate(${turn}) scale(${0.14 + random() * 0.14})">${drawHero(confetti, paint(i))}</g>`;
  }).join('');
  const cluster = PLACES.slice(0, things.length)
    .map(([dx, dy, share, tilt], i) => {
      const thing = things[i] ?? confetti;
      const place = `translate(${x + dx * across * size * 0.84} ${y + dy * down * size * 0.84}) rotate(${tilt}) scale(${size * share})`;
      return `<g transform="${place}"><ellipse cy="20" rx="92" ry="84" fill="url(#shade)"/>${drawHero(thing, paint(i))}</g>`;
    })
    .reverse()
    .join('');

  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">
<defs>
<linearGradient id="light" x2="0" y2="1"><stop stop-color="${light[0]}"/><stop offset=".4" stop-color="${light[1]}"/><stop offset="1" stop-color="${light[2]}"/></linearGradient>
<radialGradient id="glow"><stop stop-color="#fff" stop-opacity=".95"/><stop offset=".45" stop-color="#fff" stop-opacity=".45"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${light[2]}" stop-opacity="0"/><stop offset=".45" stop-color="${light[2]}"/></linearGradient>
<radialGradient id="shade"><stop offset=".55" stop-color="${ink}" stop-opacity=".28"/><stop offset="1" stop-color="${ink}" stop-opacity="0"/></radialGradient>
${gradients}
</defs>
<rect width="${width}" height="${height}" fill="url(#light)"/>
<g transform="translate(${x} ${y})">${rays}</g>
<circle cx="${x}" cy="${y}" r="${format === 'wide' ? 260 : 235}" fill="url(#glow)"/>
${glitter}${flying}${cluster}
${format === 'portrait' ? `<rect y="430" width="${width}" height="${height - 430}" fill="url(#ground)"/>` : ''}
</svg>`;
  return sharp(Buffer.from(svg)).png({ compressionLevel: 1 }).toBuffer();
}
