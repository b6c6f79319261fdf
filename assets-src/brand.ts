/*
 * Describes the brand's own pictures as plain data: a size, optional gradient definitions and a
 * list of SVG paths with literal colours. Text comes from `word`, which turns letters into one
 * path, and `caption` scales such a path to a wanted height and centres it. Path constants are
 * written once and placed by transforms, so one picture can use a shape twice. It is all computed
 * while the module loads and ends up in the `BRAND` table.
 */
import { CAP_HEIGHT, word } from './lettering';
import { BLACK, DARK, gold, type Picture, type Shape, WHITE, YELLOW } from './picture';
import { box, circle, polygon, sparkle } from './shapes';

/** The short mark: the Z with the brand's glint in its stroke. */
export const MARK =
  polygon(
    [
      [4, 0],
      [90, 0],
      [90, 16],
      [45, 50],
      [90, 50],
      [90, 68],
      [0, 68],
      [0, 52],
      [45, 18],
      [4, 18],
    ],
    3,
  ) + sparkle(45, 34, 11);

/**
 * The seven letters are 432 units wide in sum and their kerning is 28, so each of the six gaps
 * gets (527 - 432 + 28) / 6 = 20.5 units.
 */
export const WORD_MARK = word('ZEVLORA', { fit: 527 }).d;

/**
 * The size repeats the `fit` of the word mark and the height of its capitals, so these numbers
 * have to change together.
 */
const wordMark = (fill: string): Picture => ({ size: [527, 72], shapes: [{ d: WORD_MARK, fill }] });
const mark = (fill: string): Picture => ({ size: [90, 68], shapes: [{ d: MARK, fill }] });

/** A line of capitals centred on `x`, its top at `y`. */
function caption(text: string, x: number, y: number, height: number, fill: string, gap?: number): Shape {
  const { d, width } = word(text, { gap });
  const scale = height / CAP_HEIGHT;
  // Uses the unrounded scale: a '1' of height 31 centred on 66.5 is 30 * 31 / 72 = 12.92 wide and
  // starts at 60.04.
  const left = Math.round((x - (width * scale) / 2) * 100) / 100;
  // SVG applies the rightmost transform first, so the path shrinks before it moves, and `left` and
  // `y` stay in the picture's units.
  return { d, fill, transform: `translate(${left} ${y}) scale(${Math.round(scale * 1e4) / 1e4})` };
}

const leaves = Array.from({ length: 16 }, (_, i) => {
  const side = i < 8 ? 1 : -1;
  // The y axis points down, so 90 degrees is the foot of the wreath. The first eight leaves climb
  // from 108 to 230.5 degrees, the others mirror them from 72 to -50.5, which leaves a gap of 36
  // degrees at the foot and 79 at the top.
  const angle = ((90 + side * (18 + (i % 8) * 17.5)) * Math.PI) / 180;
  const at = (r: number, turn: number) => {
    const a = angle + side * turn;
    return `${(68.5 + r * Math.cos(a)).toFixed(1)} ${(68.5 + r * Math.sin(a)).toFixed(1)}`;
  };
  // From radius 43 out to a tip at radius 57, 0.3 radians further up the wreath, and back; `side`
  // makes the two halves lean opposite ways.
  return `M${at(43, 0)}Q${at(53, -0.04)} ${at(57, 0.3)}Q${at(45, 0.3)} ${at(43, 0)}z`;
}).join('');

const TURNED = 'rotate(30 68.5 68.5)';
/**
 * The left half only. `BeginnerIcon` mirrors it by x to 37 - x, so the edge at 18.5 stays in place
 * and both halves meet there.
 */
const CHEVRON = 'M2 3.5L18.5 13.5V37.5L4 28.5A4 4 0 0 1 2 25z';

/**
 * The corners are arcs with sweep 1 and bulge outwards; the two arcs of radius 7 have sweep 0 and
 * bite into the sides.
 */
const TICKET =
  'M14 21h52a5 5 0 0 1 5 5v5a7 7 0 0 0 0 14v5a5 5 0 0 1-5 5H14a5 5 0 0 1-5-5v-5a7 7 0 0 0 0-14v-5a5 5 0 0 1 5-5z';
const ticket = (transform: string): Shape[] => [
  { d: TICKET, fill: WHITE, stroke: BLACK, width: 2.5, transform },
  { d: 'M27 27v4M27 36v4M27 45v4', stroke: BLACK, width: 2.5, transform },
];

/**
 * Moves down by 11 first, then turns about the centre of the 80 by 80 picture. The front ticket
 * and its glint share it, so they stay together.
 */
const FRONT = 'rotate(8 40 40) translate(0 11)';

/**
 * Shapes are painted in list order, so the badge's shadow comes first and its lettering last. A
 * `url(#...)` fill needs a gradient of the same id in `defs`.
 */
export const BRAND: Record<string, Picture> = {
  Alert: {
    size: [14, 14],
    shapes: [
      { d: circle(7, 7, 7), fill: YELLOW },
      { d: box(6.1, 3, 1.8, 5, 0.9) + circle(7, 10.2, 1.1), fill: DARK },
    ],
  },
  Badge: {
    size: [137, 137],
    defs:
      gold('badge-rim') +
      gold('badge-face', 'x1="1" y1="0" x2="0" y2="1"') +
      '<radialGradient id="badge-shadow"><stop offset="0.72" stop-color="#000000" stop-opacity="0.3"/><stop offset="1" stop-color="#000000" stop-opacity="0"/></radialGradient>' +
      '<radialGradient id="badge-hollow"><stop offset="0.8" stop-color="#8A4B1F" stop-opacity="0"/><stop offset="1" stop-color="#8A4B1F" stop-opacity="0.45"/></radialGradient>',
    shapes: [
      { d: circle(68.5, 73, 50), fill: 'url(#badge-shadow)' },
      { d: leaves, fill: 'url(#badge-rim)', transform: TURNED },
      { d: circle(68.5, 68.5, 41), fill: 'url(#badge-rim)', transform: TURNED },
      { d: circle(68.5, 68.5, 35), fill: 'url(#badge-face)', transform: TURNED },
      { d: circle(68.5, 68.5, 35), fill: 'url(#badge-hollow)', transform: TURNED },
      {
        ...caption('1', 66.5, 44, 31, DARK),
        transform: `${TURNED} ${caption('1', 66.5, 44, 31, DARK).transform}`,
      },
      {
        ...caption('ZEVLORA', 68.5, 81, 6, DARK),
        transform: `${TURNED} ${caption('ZEVLORA', 68.5, 81, 6, DARK).transform}`,
      },
    ],
  },
  BeginnerIcon: {
    size: [37, 40],
    shapes: [
      { d: CHEVRON, fill: '#F9ED01' },
      { d: CHEVRON, fill: '#00AC9B', transform: 'matrix(-1 0 0 1 37 0)' },
      {
        d: 'M2 3.5L18.5 13.5 35 3.5V25a4 4 0 0 1-2 3.5L18.5 37.5 4 28.5A4 4 0 0 1 2 25zM18.5 13.5v24',
        stroke: BLACK,
        width: 2.5,
      },
    ],
  },
  BottomWaves: {
    size: [1200, 352],
    fluid: true,
    shapes: [
      'M0 120C180 20 330 20 520 110S900 250 1200 90V352H0z',
      'M0 210C220 90 420 130 620 210S980 300 1200 180V352H0z',
      'M0 250C160 330 380 300 560 260S960 170 1200 280V352H0z',
    ].map((d) => ({ d, fill: '#544bc9', opacity: 0.04 })),
  },
  BrandMarkBlack: mark(DARK),
  BrandMarkYellow: mark(YELLOW),
  GcbLogo: {
    size: [42, 24],
    shapes: [
      { d: box(0.75, 0.75, 40.5, 22.5, 5), stroke: WHITE, width: 1.5 },
      caption('GCB', 21, 4.5, 9.5, WHITE),
      caption('CURACAO', 21, 16.5, 3.25, WHITE, 18),
    ],
  },
  JackpotLogo: {
    size: [281, 43],
    shapes: [
      { d: MARK, fill: WHITE, transform: 'translate(0 6) scale(0.5)' },
      { d: word('JACKPOT', { gap: 9 }).d, fill: YELLOW, transform: 'translate(56 6) scale(0.4722)' },
      { d: sparkle(50, 6, 6) + sparkle(273, 36, 7) + sparkle(276, 25, 3), fill: '#FF881F' },
    ],
  },
  Logo: wordMark(DARK),
  LogoHorizontalYellow: wordMark(YELLOW),
  Tickets: {
    size: [80, 80],
    shapes: [
      ...ticket('rotate(-24 40 40) translate(0 -11)'),
      ...ticket(FRONT),
      { d: sparkle(47, 38, 9), fill: BLACK, transform: FRONT },
    ],
  },
};
