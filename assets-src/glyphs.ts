/*
 * Holds the shapes of the symbols as SVG path strings, put together once while the module loads.
 * Fragments are joined by plain concatenation, so a handwritten piece that follows another starts
 * with an absolute `M` and does not depend on where the pen was left. Symbols with a badge go
 * through `withBadge`, which joins the subject's accent and the badge's disc and hands the sign on
 * to be cut out. The strings carry no colour or size; `icons.ts` adds those when it looks a symbol
 * up by name.
 */
import type { Drawing } from './drawing';
import { box, circle, gear, heart, polygon, sparkle, star } from './shapes';

/** The small symbols: a grid of 24, a pen of 2, corners of 3, and one solid accent where the subject has a heart. */

const RING = circle(12, 12, 9);
/**
 * Reaches from 2.5 to 21.5 across and from 5 to 19 down, so it is centred on the grid, and a pen
 * of 2 adds one more unit on each side.
 */
const CARD = box(2.5, 5, 19, 14, 3);
/**
 * Starts at the card's left edge and has its full width of 19, so both ends run under the middle
 * of the outline and no gap shows beside it.
 */
const CARD_BAND = 'M2.5 8.75h19v2.75h-19z';
/**
 * Belongs under a bar that ends at 12.25. The round pen carries the bar on to 13.25 and the dot
 * starts at 15.1, which keeps the two apart.
 */
const MARK_DOT = circle(12, 16.4, 1.3);

/** The corner left free for a badge, and the badge with its sign. */
const badge = (sign: string): Drawing => ({ solid: circle(17.75, 17.5, 5), cut: sign });
/**
 * The arms cross at 17.75, 17.5, the centre of the disc, and reach 2.5 units out, half its radius.
 * A disc that moves has to take its signs along, since they are written in absolute coordinates.
 */
const PLUS = badge('M17.75 15v5M15.25 17.5h5');
/**
 * The tip is at 14.75, a little beyond the end of the shaft at 15, so the round end of the shaft
 * stays within the head.
 */
const UP = badge('M17.75 20v-5M15.5 17l2.25-2.25L20 17');
/**
 * `UP` mirrored about the disc's centre line at 17.5: the head's ends go from 17 to 18 and its tip
 * from 14.75 to 20.25. A change to one arrow needs the same change in the other.
 */
const DOWN = badge('M17.75 15v5M15.5 18l2.25 2.25L20 18');
/**
 * Runs from 15.4 to 20.1 across and from 16 to 19.4 down, which puts its middle close to the
 * centre of the disc.
 */
const TICK = badge('M15.4 17.7l1.7 1.7 3-3.4');

/**
 * The subject's accent and the disc become one `solid` path, while `cut` stays separate because it
 * is drawn out of that accent. Only `solid` and `cut` are taken from the sign; a `line` or `soft`
 * given there would be dropped.
 */
const withBadge = (line: string, solid: string, { solid: disc = '', cut }: Drawing): Drawing => ({
  line,
  solid: solid + disc,
  cut,
});
/**
 * The outline of `CARD`, left open at the lower right: it stops at 10, 19 and at 21.5, 10.25,
 * clear of the disc that starts at 12.75 across and 12.5 down. The band is thinner than
 * `CARD_BAND` and ends at 10.75, which leaves 1.75 units above the disc.
 */
const cardWith = (sign: Drawing) =>
  withBadge('M10 19H5.5a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3h13a3 3 0 0 1 3 3v2.25', 'M2.5 8.75h19v2h-19z', sign);
/**
 * The head sits at 10 instead of the 12 of `Person`, and the shoulder stops at 10.75, 13.8, so
 * that the disc has room. The accent is empty because the badge is the only solid part.
 */
const personWith = (sign: Drawing) =>
  withBadge(`${circle(10, 7, 4)}M2.5 20.5a7.5 6.75 0 0 1 8.25-6.7`, '', sign);

/**
 * Only the part that shows. Strokes do not hide one another, so the path starts at 20, 9.4 and
 * ends at 10.1, 17.8, outside the front bubble, whose body ends at 17 across and 13.25 down.
 */
const BUBBLE_BEHIND = 'M20 9.4a3 3 0 0 1 1.75 2.7v3.8a3 3 0 0 1-2.25 2.9v2.7L16 19h-3.5a3 3 0 0 1-2.4-1.2';

/**
 * The keys are looked up by `glyphOf` in `icons.ts`, which takes out the first hyphen only:
 * 'Card-Add' is found as `CardAdd`, and a key with two hyphens would not be found under a joined
 * name. A symbol may leave out any part; `Star` has no line and the arrows have no accent.
 * Coordinates have to leave room for half the pen, one unit, inside the 24 by 24 grid. `Jackpot`
 * keeps its glints in `highlights`, apart from `solid`, so that they can take a second colour.
 */
export const GLYPHS: Record<string, Drawing> = {
  Android: {
    line: 'M3 18a9 9 0 0 1 18 0zM7.5 10L5.75 6.75M16.5 10l1.75-3.25',
    solid: circle(8.5, 14.25, 1.2) + circle(15.5, 14.25, 1.2),
  },
  'Alert-Circle': { line: `${RING}M12 7.25v5`, solid: MARK_DOT },
  'Arrow-Down': { line: 'M12 4v16M5 13l7 7 7-7' },
  'Arrow-Left': { line: 'M20 12H4M11 5l-7 7 7 7' },
  'Arrow-Right': { line: 'M4 12h16M13 5l7 7-7 7' },
  Cancel: { line: `${RING}M9 9l6 6M15 9l-6 6` },
  Card: { line: `${CARD}M6.5 15.25h3.5`, solid: CARD_BAND },
  'Card-Add': cardWith(PLUS),
  'Card-Deposit': cardWith(UP),
  'Card-Withdraw': cardWith(DOWN),
  Cards: {
    line: `${box(9.5, 6.5, 11.5, 15, 2.5)}M6.25 17.5L3.1 7.2a2.5 2.5 0 0 1 1.65-3.1l6.7-2.05a2.5 2.5 0 0 1 2.4.6`,
    solid: heart(15.25, 14, 2.9),
  },
  Chat: {
    line: `M5.5 3H14a3 3 0 0 1 3 3v4.25a3 3 0 0 1-3 3H9l-4 3.25v-3.3a3 3 0 0 1-2.5-2.95V6a3 3 0 0 1 3-3z${BUBBLE_BEHIND}`,
    solid: circle(6.5, 8.1, 1.1) + circle(9.8, 8.1, 1.1) + circle(13.1, 8.1, 1.1),
  },
  Check: { line: 'M4 12.75l5.25 5.25L20 7' },
  'Check-Circle': { line: `${RING}M8 12.4l2.75 2.75L16 9.6` },
  'Check-Small': { line: 'M7 12.5l3.5 3.5L17 9' },
  Cherries: {
    line: `${circle(6.75, 17, 4)}${circle(17, 17.5, 4)}M7.5 13C8.5 9 11 5.25 14.5 3.5M16.75 13.5c0-3.75-.75-7-2.25-10`,
    solid: 'M14.5 3.5C16.75.9 20.5 1.1 22.5 4.5c-2.9 2-6.4 1.75-8-1z',
  },
  'Chevron-Down': { line: 'M5 8.75l7 7 7-7' },
  'Chevron-Left': { line: 'M15.25 5l-7 7 7 7' },
  'Chevron-Right': { line: 'M8.75 5l7 7-7 7' },
  'Chevron-Up': { line: 'M5 15.25l7-7 7 7' },
  Clock: { line: `${RING}M12 7v5.25l3.5 2` },
  'Coin-Rain': {
    line: `${circle(8.5, 16, 5)}${circle(17.75, 10.75, 3.25)}M6 3v4M11 5v2.5M17.75 2.5v1.75`,
    solid: sparkle(8.5, 16, 2.6) + circle(18, 19.5, 1.75),
  },
  Copy: {
    line: `${box(8.5, 8.5, 12.5, 12.5, 3)}M5.25 15.25A2.5 2.5 0 0 1 3 12.75V6a3 3 0 0 1 3-3h6.75a2.5 2.5 0 0 1 2.5 2.25`,
  },
  Cross: { line: 'M5 5l14 14M19 5L5 19' },
  'Cross-Small': { line: 'M8 8l8 8M16 8l-8 8' },
  Crown: {
    line: 'M3.25 8.25l4.5 3.5L12 5.5l4.25 6.25 4.5-3.5L19 17.25H5zM5.5 21h13',
    solid: circle(12, 3.4, 1.6),
  },
  Diamond: { line: 'M7 4h10l4.75 6L12 20.75 2.25 10zM2.25 10h19.5M8.5 10L12 4.25 15.5 10 12 20' },
  Dock: {
    line: 'M21 10.5V6a3 3 0 0 0-3-3H6a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h4.5M7 7l4.5 4.5M11.75 7.5v4.25H7.5',
    solid: box(14, 14, 8, 8, 2),
  },
  Document: { line: `${box(4.5, 2.75, 15, 18.5, 3)}M8.5 8h7M8.5 12h7M8.5 16h3.5` },
  Download: { line: 'M12 3v11.5M7 9.75l5 5 5-5M3.5 16v2a3 3 0 0 0 3 3h11a3 3 0 0 0 3-3v-2' },
  Enter: { line: 'M13.5 3H17a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3h-3.5M3 12h11M9.75 7.5l4.5 4.5-4.5 4.5' },
  Envelope: { line: `${box(2.5, 4.75, 19, 14.5, 3)}M3.5 7.25l6.7 5.1a3 3 0 0 0 3.6 0l6.7-5.1` },
  Exchange: { line: 'M4 7.75h15.5M15.75 4l3.75 3.75-3.75 3.75M20 16.25H4.5M8.25 12.5L4.5 16.25 8.25 20' },
  Exit: { line: 'M10.5 3H7a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h3.5M10 12h10.75M16.5 7.5L21 12l-4.5 4.5' },
  File: {
    line: 'M13 2.75H7.5a3 3 0 0 0-3 3v12.5a3 3 0 0 0 3 3h9a3 3 0 0 0 3-3V9.25z',
    solid: polygon(
      [
        [12.5, 2.5],
        [19.75, 9.75],
        [12.5, 9.75],
      ],
      1,
    ),
  },
  'Fortune-Wheel': {
    line: `${circle(12, 13.25, 8.25)}M12 5.25v16M5.1 9.25l13.8 8M18.9 9.25l-13.8 8`,
    solid:
      circle(12, 13.25, 2.75) +
      polygon(
        [
          [8.75, 0.75],
          [15.25, 0.75],
          [12, 6.5],
        ],
        1,
      ),
  },
  Garbage: {
    line: 'M3.5 6.25h17M8.75 6V5a2 2 0 0 1 2-2h2.5a2 2 0 0 1 2 2v1M5.75 6.5l.8 11.7a3 3 0 0 0 3 2.8h4.9a3 3 0 0 0 3-2.8l.8-11.7M10 10.75v5.75M14 10.75v5.75',
  },
  Gear: { line: gear(12, 12, 9.75), solid: circle(12, 12, 3) },
  Gift: {
    line: `${box(2.75, 7.75, 18.5, 4.75, 1.5)}M4.75 12.5V18a3 3 0 0 0 3 3h8.5a3 3 0 0 0 3-3v-5.5M12 7.75C10.75 4.5 9.4 2.9 7.75 2.9c-3.4 0-3.4 4.85 0 4.85M12 7.75c1.25-3.25 2.6-4.85 4.25-4.85 3.4 0 3.4 4.85 0 4.85`,
    solid: 'M10.5 8h3v13h-3z',
  },
  Hamburger: { line: 'M3.5 6h17M3.5 12h17M3.5 18h10.5' },
  Help: {
    line: `M5.5 1.75h9.25a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3H9.5l-4 3.25v-3.3a3 3 0 0 1-3-2.95v-7a3 3 0 0 1 3-3zM21 10.5a3 3 0 0 1 .75 2v3.75a3 3 0 0 1-2.25 2.9v2.6L16.25 19.5h-3.5M8.1 6.6a2.05 2.05 0 1 1 2.9 1.9c-.6.3-.85.5-.85.9`,
    solid: circle(10.15, 12, 1.1),
  },
  House: {
    line: 'M2.75 11.25l7.3-6.9a2.85 2.85 0 0 1 3.9 0l7.3 6.9M5 9.5V18a3 3 0 0 0 3 3h8a3 3 0 0 0 3-3V9.5',
    solid: 'M9.5 21v-4.5a2.5 2.5 0 0 1 5 0V21z',
  },
  'Identity-Card': {
    line: `${CARD}M14.5 9.75h3.25M14.5 14h3.25`,
    solid: `${circle(8.5, 9.75, 2.1)}M4.9 16a3.6 3.2 0 0 1 7.2 0z`,
  },
  Info: { line: `${RING}M12 11.5v5`, solid: circle(12, 7.7, 1.3) },
  Jackpot: {
    line: `${box(2.5, 4.5, 15, 16.5, 3)}M7 9h6.25L9.75 16.5M17.5 13.5h1.25a2.25 2.25 0 0 0 2.25-2.25V7.5`,
    solid: circle(21, 5.75, 2.1),
    highlights: [sparkle(21, 18.5, 2.75), sparkle(5, 2, 1.75)],
  },
  Link: {
    line: 'M10 13.5a4.6 4.6 0 0 0 6.75.5l3-3a4.6 4.6 0 0 0-6.5-6.5l-1.5 1.5M14 10.5a4.6 4.6 0 0 0-6.75-.5l-3 3a4.6 4.6 0 0 0 6.5 6.5l1.5-1.5',
  },
  'Magnifying-Glass': { line: `${circle(10.5, 10.5, 7.5)}M16 16l5 5` },
  Megaphone: {
    line: 'M4.5 9.25H8L16.25 4.5v14L8 14.25H4.5a2 2 0 0 1-2-2v-1a2 2 0 0 1 2-2zM6.5 14.5l1.1 4.75a1.6 1.6 0 0 0 3.1-.75l-.7-3M19.5 8.5a5 5 0 0 1 0 6',
  },
  Meter: { line: 'M4.6 18.75a9.5 9.5 0 1 1 14.8 0M12 13.25l4-4.75', solid: circle(11.75, 13.6, 2.4) },
  Minus: { line: 'M4.5 12h15' },
  Person: { line: `${circle(12, 7, 4)}M4.25 20.75a7.75 7 0 0 1 15.5 0` },
  'Person-Add': personWith(PLUS),
  'Person-Verify': personWith(TICK),
  Plus: { line: 'M12 4.5v15M4.5 12h15' },
  Question: {
    line: `${RING}M9.3 9.4a2.75 2.75 0 1 1 4 2.45c-.9.45-1.3.85-1.3 1.55`,
    solid: circle(12, 16.75, 1.25),
  },
  Slider: {
    line: 'M3.5 6h17M3.5 12h17M3.5 18h17',
    solid: circle(15.5, 6, 2.75) + circle(8, 12, 2.75) + circle(14, 18, 2.75),
  },
  Star: { solid: star(12, 12.75, 11) },
  Ticket: {
    line: 'M5 5.25h14a2.5 2.5 0 0 1 2.5 2.5v1.5a2.8 2.8 0 0 0 0 5.5v1.5a2.5 2.5 0 0 1-2.5 2.5H5a2.5 2.5 0 0 1-2.5-2.5v-1.5a2.8 2.8 0 0 0 0-5.5v-1.5A2.5 2.5 0 0 1 5 5.25z',
    solid: star(12, 12.25, 4),
  },
  Timer: {
    line: `${circle(12, 13.5, 8)}M9.5 2h5M12 2v3.5M18 7.5l1.5-1.5M12 13.5V9.25`,
    solid: circle(12, 13.5, 1.5),
  },
  TrendUp: { line: 'M2.75 17.25l6.25-6.5 4.25 4.25L21 7M15 6.75h6.25V13' },
  Trophy: {
    line: 'M7 3h10v6.5a5 5 0 0 1-10 0zM7 5.25H3.25v1.5A3.75 3.75 0 0 0 7 10.5M17 5.25h3.75v1.5A3.75 3.75 0 0 1 17 10.5M12 14.5v4',
    solid: box(7, 17.75, 10, 4, 1.5),
  },
  Undock: {
    line: 'M21 10.5V6a3 3 0 0 0-3-3H6a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h4.5M12 12L7.25 7.25M7 11.5V7h4.5',
    solid: box(14, 14, 8, 8, 2),
  },
  Wallet: {
    line: `${box(2.5, 8, 19, 13, 3)}M5.5 7.75V6.5a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2v1.25M9 4.25a2 2 0 0 1 2-1.75h2a2 2 0 0 1 2 1.75`,
    solid: 'M22 12v5h-4.5a2.5 2.5 0 0 1 0-5z',
  },
  Warning: {
    line: 'M9.85 4.2L2.3 17.1a2.5 2.5 0 0 0 2.15 3.75h15.1a2.5 2.5 0 0 0 2.15-3.75L14.15 4.2a2.5 2.5 0 0 0-4.3 0zM12 9v4.25',
    solid: circle(12, 16.75, 1.25),
  },
};
