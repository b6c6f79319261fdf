/*
 * Sets a line of text as one SVG path, without a font. `word` looks up each character in
 * `LETTERS`, works out the space between neighbours from the gap or the wanted width, less the
 * kerning, and has each letter draw itself at its left edge. The width it returns lets callers
 * centre or scale the result.
 */
import { circle, polygon, sparkle } from './shapes';

/** The brand's capitals, 72 units high, drawn even-odd. Each is given its left edge. */
interface Letter {
  width: number;
  draw: (x: number) => string;
}

type Corners = Parameters<typeof polygon>[0];

const straight = (width: number, corners: Corners): Letter => ({
  width,
  // Only x is shifted, so the corners are written as if the letter stood at 0.
  draw: (left) =>
    polygon(
      corners.map(([x, y]) => [x + left, y]),
      0,
    ),
});

/**
 * Holes are further outlines in the same path, left empty by the even-odd rule. In `O` the ring's
 * hole contains a third outline, the glint, which is filled again.
 */
const LETTERS: Record<string, Letter> = {
  '1': straight(30, [
    [14, 0],
    [30, 0],
    [30, 72],
    [14, 72],
    [14, 18],
    [0, 26],
    [0, 9],
  ]),
  A: straight(72, [
    [27, 0],
    [45, 0],
    [72, 72],
    [54.5, 72],
    [36, 21],
    [17.5, 72],
    [0, 72],
  ]),
  B: {
    width: 57,
    draw: (x) =>
      `M${x} 0h33a19.3 19.3 0 0 1 13 33.6a20.5 20.5 0 0 1-10 38.4h-36zM${x + 16} 14h15.5a6.5 6.5 0 0 1 0 13h-15.5z` +
      `M${x + 16} 41h17a8.3 8.3 0 0 1 0 16.6h-17z`,
  },
  C: { width: 65, draw: (x) => `M${x + 63.6} 12.9a36 36 0 1 0 0 46.2l-11.5-9.6a21 21 0 1 1 0-27z` },
  E: straight(49, [
    [0, 0],
    [49, 0],
    [49, 15],
    [16, 15],
    [16, 28.5],
    [44, 28.5],
    [44, 43.5],
    [16, 43.5],
    [16, 57],
    [49, 57],
    [49, 72],
    [0, 72],
  ]),
  G: { width: 71, draw: (x) => `M${x + 63.6} 12.9a36 36 0 1 0 7.4 27.1v-8h-33v14h14.5a21 21 0 1 1-.4-23.5z` },
  J: { width: 46, draw: (x) => `M${x + 30} 0h16v49a23 23 0 0 1-46 0v-4h16v4a7 7 0 0 0 14 0z` },
  K: straight(62, [
    [0, 0],
    [16, 0],
    [16, 28],
    [40, 0],
    [60, 0],
    [32, 33],
    [62, 72],
    [42.5, 72],
    [21.5, 44.5],
    [16, 51],
    [16, 72],
    [0, 72],
  ]),
  L: straight(47, [
    [0, 0],
    [16, 0],
    [16, 57],
    [47, 57],
    [47, 72],
    [0, 72],
  ]),
  O: { width: 72, draw: (x) => circle(x + 36, 36, 36) + circle(x + 36, 36, 21.5) + sparkle(x + 36, 36, 14) },
  P: {
    width: 56,
    draw: (x) => `M${x} 0h34a22.5 22.5 0 0 1 0 45h-18v27h-16zM${x + 16} 14.5h17.5a8 8 0 0 1 0 16h-17.5z`,
  },
  R: {
    width: 60,
    draw: (x) =>
      `M${x} 0h34a22.5 22.5 0 0 1 8 43.53l18 28.47h-18.5l-16-27h-9.5v27h-16zM${x + 16} 14.5h17.5a8 8 0 0 1 0 16h-17.5z`,
  },
  T: straight(58, [
    [0, 0],
    [58, 0],
    [58, 15],
    [37, 15],
    [37, 72],
    [21, 72],
    [21, 15],
    [0, 15],
  ]),
  U: { width: 59, draw: (x) => `M${x} 0h16v42a13.5 13.5 0 0 0 27 0v-42h16v42.5a29.5 29.5 0 0 1-59 0z` },
  V: straight(72, [
    [0, 0],
    [17.5, 0],
    [36, 51],
    [54.5, 0],
    [72, 0],
    [45, 72],
    [27, 72],
  ]),
  Z: straight(60, [
    [0, 0],
    [60, 0],
    [60, 13],
    [21, 57],
    [60, 57],
    [60, 72],
    [0, 72],
    [0, 59],
    [39, 15],
    [0, 15],
  ]),
};

/** Pairs whose open sides call for less room, in units. */
const KERNING: Record<string, number> = {
  EV: 5,
  VL: 9,
  LO: 5,
  RA: 9,
  JA: 3,
  AC: 8,
  KP: 2,
  PO: 3,
  OT: 5,
  CA: 5,
  AO: 8,
};

export const CAP_HEIGHT = 72;

/** One line of capitals in a single path; `fit` spreads the letters to that width. */
export function word(text: string, { gap = 12, fit }: { gap?: number; fit?: number } = {}) {
  const letters = [...text];
  // Entry i belongs to the gap after letter i, so there is one entry fewer than letters.
  const pairs = letters.slice(1).map((letter, i) => KERNING[`${letters[i]}${letter}`] ?? 0);
  const inked = letters.reduce((sum, letter) => sum + (LETTERS[letter]?.width ?? 0), 0);
  const kerned = pairs.reduce((sum, kern) => sum + kern, 0);
  // Kerning is added back because it is taken off each pair below. `fit` needs at least two
  // letters, as the room is divided among the pairs.
  const space = fit === undefined ? gap : (fit - inked + kerned) / pairs.length;
  let x = 0;
  const d = letters
    .map((letter, i) => {
      // A character without a letter draws nothing and has no width, but still adds its space.
      const { width, draw } = LETTERS[letter] ?? { width: 0, draw: () => '' };
      // Only the drawn position is rounded; `x` keeps its precision, so errors do not add up along
      // the line.
      const left = Math.round(x * 100) / 100;
      x += width + space - (pairs[i] ?? 0);
      return draw(left);
    })
    .join('');
  // The loop also adds a space after the last letter, which is taken off here: 'ZEVLORA' with a
  // `fit` of 527 ends at 547.5 - 20.5 = 527.
  return { d, width: x - space };
}
