/*
 * Describes the larger pictures as sketches: a size, one colour and a drawing made of path
 * strings. Shapes that serve as both shade and outline, or in two pictures, are constants, and the
 * repeating ones are computed by turning one part around a centre. Shade and outline share the
 * same coordinates here, so the shade's offset is not part of this data. `MISSING` and `UNDRAWN`
 * cover the names without a picture.
 */
import type { Drawing } from './drawing';
import { BLACK, DARK, type Sketch, WHITE, YELLOW } from './picture';
import { box, circle, heart, polygon } from './shapes';

/** The larger pictures: a pen of 2.5, one solid accent, a faint shade that has slipped down and to the right. */

const FACE = box(6, 6, 66, 66, 15);
/**
 * Drawn on a field of 63 by 56, which `GiftCardWhite` has to name as its `grid` because its own
 * size is 81 by 80. The lid, the bows and the ribbon are symmetrical about x = 30.
 */
const GIFT: Drawing = {
  soft: box(7, 20, 44, 32, 7),
  line: `${box(3, 16, 54, 11.5, 3)}M7 27.5V45a7 7 0 0 0 7 7h32a7 7 0 0 0 7-7V27.5M30 16C26.5 7.5 22.5 3 18 3c-9 0-9 13 0 13M30 16C33.5 7.5 37.5 3 42 3c9 0 9 13 0 13`,
  solid: 'M26 16h8v36h-8z',
};
/**
 * Left open at the lower right, from 45, 71 to 63, 45.5, to make room for the disc with the tick.
 * The shade is the closed box with the same edges.
 */
const LOCK_BODY = 'M45 71H22a8 8 0 0 1-8-8V42a8 8 0 0 1 8-8h33a8 8 0 0 1 8 8v3.5';
/**
 * Symmetrical about x = 40.5, where the bar and dot of `Warning` stand: the lower corners start at
 * 6.2 and 74.8.
 */
const TRIANGLE = 'M33.6 12.6L6.2 60a8 8 0 0 0 6.9 12h54.8a8 8 0 0 0 6.9-12L47.4 12.6a8 8 0 0 0-13.8 0z';
/**
 * Mirrored about x = 32. The left half is drawn in the other direction, so the 12 of the first
 * curve returns as 25 - 12 = 13 in the last.
 */
const SHIELD = 'M32 3.5q12 7.5 25 7.5v20c0 14-10 24.5-25 29.5c-15-5-25-15.5-25-29.5v-20q13 0 25-7.5z';
/**
 * The head is a half circle of radius 22.5 around 40.5, 30.5. The discs of `Location` and
 * `LocationBlock` use that centre and have to move with it.
 */
const PIN = 'M40.5 73C29 59 18 45 18 30.5a22.5 22.5 0 0 1 45 0C63 45 52 59 40.5 73z';
/**
 * Open on the left, where the solid grip reaches to 29.2 and covers both ends. The shade adds `z`
 * to close it, while the outline goes on with further strokes.
 */
const MEGAPHONE = 'M28 31L56 16v47L28 48';

/** Three petals, as the flower of Ontario has them. */
const FLOWER = [0, 120, 240]
  .map((turn) => {
    // Measures degrees clockwise from straight up, hence the sine for x and the minus before the
    // cosine for y.
    const at = (r: number, degrees: number) => {
      const angle = ((turn + degrees) * Math.PI) / 180;
      return `${(32 + r * Math.sin(angle)).toFixed(1)} ${(34 - r * Math.cos(angle)).toFixed(1)}`;
    };
    // Two mirrored curves from the centre at 32, 34 to a tip 22 units out and back. The tip lies
    // at 32.0 12.0 for a turn of 0 and at 51.1 45.0 for 120.
    return `M32 34C${at(13, -58)} ${at(18, -30)} ${at(22, 0)}C${at(18, 30)} ${at(13, 58)} 32 34z`;
  })
  .join('');

/**
 * Six marks, 60 degrees apart, that fill the band between the chip's rings of radius 19.5 and 30.
 * Both rings share the centre 33, 33 used here.
 */
const chipMarks = Array.from({ length: 6 }, (_, i) => {
  const at = (r: number, degrees: number) => {
    const angle = ((i * 60 + degrees) * Math.PI) / 180;
    // Keeps the type a pair; a plain array literal would widen to `number[]`.
    return [33 + r * Math.cos(angle), 33 + r * Math.sin(angle)] as const;
  };
  // The middle point at 30.2 bends the outer edge along the ring, while the one at 19.5 lies
  // almost on the straight line between the inner corners, since 20 * cos(13°) = 19.49.
  return polygon([at(20, -13), at(29.4, -11), at(30.2, 0), at(29.4, 11), at(20, 13), at(19.5, 0)], 0.5);
}).join('');

/**
 * Coordinates fill the entry's own `size` unless it names a `grid`. `Rocket` is drawn upright and
 * leaves its tilt to `turn`. In `Lock` and `LocationBlock` the `cut` has to lie within the `solid`
 * disc, as it is drawn out of it.
 */
export const ILLUSTRATIONS: Record<string, Sketch> = {
  Burst: {
    size: [81, 80],
    colour: WHITE,
    drawing: {
      line: 'M40.5 5v13M40.5 62v13M5.5 40h13M62.5 40h13M16 15.5l8 8M57 56.5l8 8M65 15.5l-8 8M24 56.5l-8 8',
    },
    pen: 4,
  },
  Checkmark: {
    size: [81, 80],
    colour: DARK,
    drawing: { line: `${circle(40.5, 40, 33)}M25 41.5l11 11 21-23` },
    pen: 4.5,
    outlined: true,
  },
  CheckmarkSecondary: {
    size: [81, 80],
    colour: BLACK,
    drawing: { soft: circle(40.5, 40, 33), line: `${circle(40.5, 40, 33)}M25 41.5l11 11 21-23` },
  },
  Chip: {
    size: [67, 67],
    colour: BLACK,
    drawing: {
      soft: circle(33, 33, 30),
      line: circle(33, 33, 30) + circle(33, 33, 19.5),
      solid: chipMarks + heart(33, 33.5, 9),
    },
  },
  Clock: {
    size: [66, 72],
    colour: BLACK,
    drawing: {
      soft: circle(38, 43, 23.5),
      line: `${circle(38, 43, 23.5)}M31 3.5h14M38 4v15M56 23l4.5-4.5M38 43V29.5M38 43l8.5 5M3 31h9.5M1.75 43h7M5 55h9.5`,
      solid: circle(38, 43, 3.5),
    },
  },
  CreditCards: {
    size: [77, 77],
    colour: BLACK,
    drawing: {
      soft: box(4, 27, 56, 37, 7),
      line: `${box(4, 27, 56, 37, 7)}M13 54h12M32 54h5M16.5 22v-2a7 7 0 0 1 7-7H66a7 7 0 0 1 7 7v24a7 7 0 0 1-7 7h-1`,
      solid: 'M4 35.5h56v7.5H4z',
    },
  },
  Diamond: {
    size: [81, 80],
    colour: YELLOW,
    drawing: { line: 'M21 13h39l16 20-35.5 38L5 33zM5 33h71M27.5 33l13-19.5 13 19.5-13 37z' },
  },
  Error: {
    size: [76, 56],
    colour: BLACK,
    drawing: {
      soft: box(2, 2, 69, 49, 11),
      line: `${box(2, 2, 69, 49, 11)}M19 15l9 9M28 15l-9 9M45 15l9 9M54 15l-9 9M26 40.5c4-7 17-7 21 0`,
    },
  },
  FileUpload: {
    size: [81, 80],
    colour: BLACK,
    drawing: {
      soft: 'M46 6H22a8 8 0 0 0-8 8v51a8 8 0 0 0 8 8h34a8 8 0 0 0 8-8V24z',
      line: 'M46 6H22a8 8 0 0 0-8 8v51a8 8 0 0 0 8 8h34a8 8 0 0 0 8-8V24zM39 60V37.5M29 47l10-10 10 10',
      solid: polygon(
        [
          [45, 5.5],
          [65, 25.5],
          [45, 25.5],
        ],
        3,
      ),
    },
  },
  GiftCard: { size: [63, 56], colour: BLACK, drawing: GIFT },
  GiftCardWhite: { size: [81, 80], grid: [63, 56], colour: WHITE, drawing: GIFT },
  Lock: {
    size: [81, 80],
    colour: DARK,
    drawing: {
      soft: box(14, 34, 49, 37, 8),
      line: `${LOCK_BODY}M24 33.5V22.5a14.5 14.5 0 0 1 29 0v11M38.5 48v8`,
      solid: circle(62, 62, 14) + circle(38.5, 48, 3.5),
      cut: 'M55.5 62.5l4.5 4.5 8.5-9.5',
    },
  },
  Lost: {
    size: [81, 81],
    colour: BLACK,
    drawing: {
      soft: FACE,
      line: `${FACE}M22 51c4-6 7.5-6 11.3 0s7.5 6 11.4 0 7.5-6 11.3 0`,
      solid: circle(27, 31, 4) + circle(51, 31, 4),
    },
  },
  Location: {
    size: [81, 80],
    colour: BLACK,
    drawing: { soft: PIN, line: PIN, solid: circle(40.5, 30.5, 8) },
  },
  LocationBlock: {
    size: [81, 80],
    colour: BLACK,
    drawing: { soft: PIN, line: PIN, solid: circle(40.5, 30.5, 13), cut: 'M36 26l9 9M45 26l-9 9' },
  },
  MegaphoneLg: {
    size: [81, 81],
    colour: BLACK,
    drawing: {
      soft: `${MEGAPHONE}z`,
      line: `${MEGAPHONE}M18.5 49l4.2 16.5a5.6 5.6 0 0 0 10.8-2.8L30 49M63 30.5a13 13 0 0 1 0 18M69.5 22.5a25 25 0 0 1 0 34`,
      solid: 'M29.2 30H15a8 8 0 0 0-8 8v3a8 8 0 0 0 8 8h14.2z',
    },
  },
  OntarioCSELogo: {
    size: [64, 64],
    colour: BLACK,
    drawing: {
      line: SHIELD,
      solid: `${circle(32, 24, 7)}M18.5 45a13.5 11 0 0 1 27 0q-6 7-13.5 10.5q-7.5-3.5-13.5-10.5z`,
    },
  },
  OntarioIGOLogo: {
    size: [64, 64],
    colour: BLACK,
    drawing: { line: circle(32, 32, 29), solid: FLOWER },
  },
  Restricted: {
    size: [81, 80],
    colour: BLACK,
    drawing: { soft: circle(40.5, 40, 31), line: circle(40.5, 40, 31), solid: box(24, 35.5, 33, 9, 4.5) },
  },
  Rocket: {
    size: [81, 80],
    colour: BLACK,
    turn: 40,
    drawing: {
      soft: 'M40.5 2c11 8 15.5 20 15.5 31 0 7-1.5 13-4 18H29c-2.5-5-4-11-4-18 0-11 4.5-23 15.5-31z',
      line: `M40.5 2C51.5 10 56 22 56 33c0 7-1.5 13-4 18H29c-2.5-5-4-11-4-18 0-11 4.5-23 15.5-31z${circle(40.5, 27, 6)}M25.5 37.5L16 47v13l12.5-7M55.5 37.5L65 47v13l-12.5-7M27 66v7M54 66v7`,
      solid: 'M33.5 56h14c0 8-3 14-7 20-4-6-7-12-7-20z',
    },
  },
  Warning: {
    size: [81, 80],
    colour: BLACK,
    drawing: { soft: TRIANGLE, line: TRIANGLE, solid: box(37.75, 28, 5.5, 21, 2.75) + circle(40.5, 58, 3.5) },
  },
};

/** Stands in for every picture that the brand has not drawn. */
export const MISSING: Sketch = {
  size: [76, 76],
  colour: 'rgb(140, 140, 140)',
  drawing: {
    line: `${box(8, 8, 60, 60, 12)}M24 27l8 8M32 27l-8 8M44 27l8 8M52 27l-8 8M27 53c5-7.5 17-7.5 22 0`,
  },
  outlined: true,
};

/**
 * None of these names is a key of `ICONS`, `ILLUSTRATIONS` or `BRAND`. `Cross`, `TrendUp` and
 * `Trophy` do exist as glyphs, but have no variant in colour.
 */
export const UNDRAWN = [
  'ArrowLeft',
  'BadgeBox',
  'BrandText',
  'BrandTextWhite',
  'Cross',
  'Security',
  'TrendUp',
  'Trophy',
  'WarningSecondary',
];
