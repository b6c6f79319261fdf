import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { gameThemes, type Lettering, type Theme, type ThemeName } from '../game-themes';
import { pick, seededRandom } from '../seeded-random';
import { type Hero, heroes } from './heroes';
import { sceneries } from './scenery';

/** Height by width of a lobby's tile. */
export const TILE_PROPORTION = 1.2;

const font = (family: string, face: string) =>
  join(dirname(require.resolve(`@expo-google-fonts/${family}/package.json`)), face);

const letterings: Record<Lettering, { name: string; file: string; capitals?: boolean }> = {
  round: { name: 'Lilita One', file: font('lilita-one', '400Regular/LilitaOne_400Regular.ttf') },
  noble: {
    name: 'Cinzel Decorative Black',
    file: font('cinzel-decorative', '900Black/CinzelDecorative_900Black.ttf'),
  },
  neon: { name: 'Righteous', file: font('righteous', '400Regular/Righteous_400Regular.ttf'), capitals: true },
  slab: { name: 'Bitter Black', file: font('bitter', '900Black/Bitter_900Black.ttf'), capitals: true },
};

/** Around the letters, and lower, as if they stood out. */
const EDGE = [
  [-2.5, 0],
  [2.5, 0],
  [0, -2.5],
  [-2, 2],
  [2, 2],
  [-2, 5],
  [2, 5],
  [0, 6],
] as const;

export interface Subject {
  name: string;
  theme: ThemeName;
  /** Set small under the name. */
  provider?: string;
}

/** A game's picture as a lobby shows it: the sky of its family, one thing before it, and the name. */
export async function drawGame({ name, theme, provider = '' }: Subject, width: number): Promise<Buffer> {
  const { heroes: things, scenery, palettes, lettering }: Omit<Theme, 'first' | 'second'> = gameThemes[theme];
  const random = seededRandom(name);
  const [sky, horizon, main, second] = pick(random, palettes);
  const hero = pick(random, things);
  const tilt = (random() * 24 - 12).toFixed(1);
  const edge = EDGE.map(([x, y]) => `<use xlink:href="#edge" x="${x}" y="${y}"/>`).join('');

  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${Math.round(width * TILE_PROPORTION)}" viewBox="0 0 300 360">
<defs>
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky}"/><stop offset=".75" stop-color="${horizon}"/></linearGradient>
<linearGradient id="main" x2=".3" y2="1"><stop stop-color="#fff"/><stop offset=".3" stop-color="${main}"/><stop offset="1" stop-color="${main}"/></linearGradient>
<linearGradient id="second" x2=".2" y2="1"><stop stop-color="${second}"/><stop offset="1" stop-color="${second}" stop-opacity=".82"/></linearGradient>
<linearGradient id="foot" x2="0" y2="1"><stop stop-color="${sky}" stop-opacity="0"/><stop offset=".6" stop-color="${sky}" stop-opacity=".9"/></linearGradient>
<linearGradient id="letters" x2="0" y2="1"><stop stop-color="#fff"/><stop offset=".45" stop-color="#fff"/><stop offset="1" stop-color="${main}"/></linearGradient>
<radialGradient id="glow"><stop stop-color="#fff" stop-opacity=".85"/><stop offset=".5" stop-color="${main}" stop-opacity=".35"/><stop offset="1" stop-color="${main}" stop-opacity="0"/></radialGradient>
<radialGradient id="shade"><stop offset=".3" stop-color="${sky}" stop-opacity=".75"/><stop offset="1" stop-color="${sky}" stop-opacity="0"/></radialGradient>
<image id="edge" xlink:href="${await setTitle(name, lettering, sky, width)}" x="18" y="229" width="264" height="104"/>
<mask id="title"><image xlink:href="${await setTitle(name, lettering, 'white', width)}" x="18" y="229" width="264" height="104"/></mask>
</defs>
<rect width="300" height="360" fill="url(#sky)"/>
${sceneries[scenery](random, sky)}
<circle cx="150" cy="136" r="150" fill="url(#glow)"/>
<g transform="translate(150 132) rotate(${tilt}) scale(1.22)">
<ellipse cy="14" rx="104" ry="104" fill="url(#shade)"/>
${drawHero(hero, [sky, 'url(#main)', 'url(#second)'])}
</g>
<rect y="190" width="300" height="170" fill="url(#foot)"/>
${edge}
<rect x="18" y="229" width="264" height="104" fill="url(#letters)" mask="url(#title)"/>
<text x="150" y="350" text-anchor="middle" font-family="Helvetica, Arial, sans-serif" font-size="10" letter-spacing="2" fill="#fff" opacity=".75">${provider.toUpperCase()}</text>
</svg>`;
  return Buffer.from(svg);
}

type Colours = readonly [ink: string, main: string, second: string];

export function drawHero(hero: Hero, [ink, main, second]: Colours): string {
  const fills = { M: main, A: second, I: ink, W: '#fff' };
  const outline = heroes[hero].map(([, d]) => d).join('');
  const parts = heroes[hero].map(([fill, d]) => `<path d="${d}" fill="${fills[fill]}"/>`);
  return `<path d="${outline}" fill="${ink}" stroke="${ink}" stroke-width="9" stroke-linejoin="round"/>${parts.join('')}`;
}

const badgeColours: Record<string, string> = { new: '#e8262d', jackpot: '#b8860b' };

/** A small mark for the corner of a picture. */
export function drawBadge(name: string, scale: number): Buffer {
  const text = name.toUpperCase();
  const width = 30 + text.length * 13;
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${(width + 10) * scale}" height="${46 * scale}" viewBox="0 0 ${width + 10} 46">
<rect y="10" width="${width}" height="34" rx="17" fill="${badgeColours[name] ?? '#0b2a3c'}" stroke="#fff" stroke-width="2"/>
<text x="${width / 2}" y="34" text-anchor="middle" font-family="Helvetica, Arial, sans-serif" font-weight="700" font-size="18" fill="#fff">${text}</text>
</svg>`);
}

/** Letters on nothing, as large as their box allows, in lines of like length. */
async function setTitle(
  name: string,
  lettering: Lettering,
  colour: string,
  picture: number,
): Promise<string> {
  const { name: family, file, capitals } = letterings[lettering];
  const [width, height] = [264, 104].map((units) => Math.ceil((units / 300) * picture));
  const text = breakLines(capitals ? name.toUpperCase() : name).replace(/&/g, '&amp;');
  const letters = await sharp({
    text: {
      text: `<span foreground="${colour}">${text}</span>`,
      font: `${family} 48`,
      fontfile: file,
      // Fitting letters to a box takes ten times as long as scaling them afterwards.
      dpi: 110,
      align: 'centre',
      rgba: true,
    },
  })
    .resize(width, height, { fit: 'contain', background: '#0000' })
    .png({ compressionLevel: 1 })
    .toBuffer();
  return `data:image/png;base64,${letters.toString('base64')}`;
}

function breakLines(name: string): string {
  if (name.length < 9) return name;
  const words = name.split(' ');
  const breaks = words
    .slice(1)
    .map((_, i) => [words.slice(0, i + 1).join(' '), words.slice(i + 1).join(' ')]);
  const longest = (lines: string[]) => Math.max(...lines.map(({ length }) => length));
  return breaks.sort((a, b) => longest(a) - longest(b))[0]?.join('\n') ?? name;
}
