import { MARK, WORD_MARK } from './brand';
import { DARK, YELLOW } from './picture';
import { heart, polygon, sparkle } from './shapes';

/** Full pictures for the launcher, the notification bar and the loading screen. */

const GOLD =
  '<linearGradient id="gold" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#FFE9A8"/><stop offset=".45" stop-color="#FBCD2B"/><stop offset="1" stop-color="#F0A640"/></linearGradient>';
const NIGHT =
  '<radialGradient id="night" cx=".5" cy=".4" r=".75"><stop stop-color="#4A4038"/><stop offset="1" stop-color="#1C1A19"/></radialGradient>';

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${GOLD}${NIGHT}</defs>${body}</svg>`;

/** The mark, `width` wide, around the middle of a square. */
const centredMark = (side: number, width: number, fill: string) => {
  const scale = width / 90;
  return `<path d="${MARK}" fill="${fill}" fill-rule="evenodd" transform="translate(${side / 2 - width / 2} ${side / 2 - 34 * scale}) scale(${scale})"/>`;
};
const ground = (side: number) => `<rect width="${side}" height="${side}" fill="url(#night)"/>`;

export const icon = svg(1024, 1024, ground(1024) + centredMark(1024, 640, 'url(#gold)'));
export const adaptiveForeground = svg(1024, 1024, centredMark(1024, 430, 'url(#gold)'));
export const adaptiveBackground = svg(1024, 1024, ground(1024));
export const adaptiveMonochrome = svg(1024, 1024, centredMark(1024, 430, '#fff'));
export const splash = svg(1024, 1024, centredMark(1024, 520, 'url(#gold)'));
export const notification = svg(96, 96, centredMark(96, 84, '#fff'));

const scattered = [
  [90, 110, 26],
  [420, 80, 16],
  [250, 60, 9],
  [70, 400, 14],
  [440, 420, 28],
  [300, 455, 10],
  [455, 250, 10],
  [40, 250, 8],
  [160, 450, 18],
] as const;
export const fallback = svg(
  512,
  512,
  `<rect width="512" height="512" fill="${DARK}"/><g fill="#fff" fill-opacity=".07">${scattered.map(([x, y, r]) => `<path d="${sparkle(x, y, r)}"/>`).join('')}</g>` +
    `<g opacity=".22">${centredMark(512, 190, '#fff')}</g>`,
);

const WIDTH = 720;
const HEIGHT = 1560;
const CENTRE = 700;

const TOKENS = [
  heart(0, 0, 11),
  sparkle(0, 0, 16),
  polygon(
    [
      [0, -14],
      [11, 0],
      [0, 14],
      [-11, 0],
    ],
    2,
  ),
  sparkle(0, 0, 10),
];
const wave = (t: number) => (1 - Math.cos(2 * Math.PI * t)) / 2;

/** The loading scene at a moment from 0 to 1; the last moment meets the first. */
export function loadingScene(t: number): string {
  const orbit = (count: number, r: number, drift: number, strength: number) =>
    Array.from({ length: count }, (_, i) => {
      // Moving on by one whole set of tokens brings the ring back to where it began.
      const angle = ((i + drift * t * TOKENS.length) / count) * 2 * Math.PI;
      const glow = 0.25 + 0.75 * wave(t + i / TOKENS.length);
      const at = `translate(${(WIDTH / 2 + r * Math.cos(angle)).toFixed(2)} ${(CENTRE + r * Math.sin(angle)).toFixed(2)}) scale(${(0.7 + 0.4 * glow).toFixed(3)})`;
      return `<path d="${TOKENS[i % TOKENS.length]}" fill="${YELLOW}" fill-opacity="${(strength * glow).toFixed(3)}" transform="${at}"/>`;
    }).join('');
  const sheen = -700 + 2100 * t;
  const breath = 1 + 0.03 * wave(t);
  return svg(
    WIDTH,
    HEIGHT,
    `<defs><radialGradient id="glow" gradientUnits="userSpaceOnUse" cx="${WIDTH / 2}" cy="${CENTRE}" r="620"><stop stop-color="#5A4220" stop-opacity="${(0.75 + 0.25 * wave(t)).toFixed(3)}"/><stop offset=".55" stop-color="#2A1F10" stop-opacity=".7"/><stop offset="1" stop-color="#000" stop-opacity="0"/></radialGradient>` +
      `<linearGradient id="sheen" gradientUnits="userSpaceOnUse" x1="${sheen}" y1="0" x2="${sheen + 260}" y2="90"><stop stop-color="#fff" stop-opacity="0"/><stop offset=".5" stop-color="#fff" stop-opacity=".85"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs>` +
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="#000"/><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#glow)"/>` +
      orbit(16, 255, 1, 0.75) +
      orbit(24, 335, -1, 0.3) +
      ['url(#gold)', 'url(#sheen)']
        .map(
          (fill) =>
            `<g fill="${fill}" fill-rule="evenodd"><g transform="translate(${WIDTH / 2} ${CENTRE}) scale(${(2.7 * breath).toFixed(4)}) translate(-45 -34)"><path d="${MARK}"/></g></g>`,
        )
        .join('') +
      ['url(#gold)', 'url(#sheen)']
        .map(
          (fill) =>
            `<path d="${WORD_MARK}" fill="${fill}" fill-rule="evenodd" transform="translate(180 1120) scale(.683)"/>`,
        )
        .join(''),
  );
}
