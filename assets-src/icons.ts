/*
 * Turns chosen glyphs into sketches with a size, a colour and a pen. `VARIANTS` names only what
 * differs from the defaults, and `ICONS` fills in the rest and attaches the drawing while the
 * module loads.
 */
import { GLYPHS } from './glyphs';
import { BLACK, DARK, gold, type Sketch, WHITE, YELLOW } from './picture';

type Variant = Partial<Omit<Sketch, 'drawing'>> & { glyph?: string };

/** The symbols that also exist as pictures in colours of their own. */
const VARIANTS: Record<string, Variant> = {
  ArrowRight: { colour: '#FEC30F' },
  Card: {},
  CardAdd: {},
  CardDeposit: {},
  CardWithdraw: {},
  Cards: {},
  Chat: {},
  Cherries: {
    size: [25, 24],
    colour: 'url(#cherries)',
    defs: gold('cherries', 'x1="0" y1="0" x2="25" y2="24" gradientUnits="userSpaceOnUse"'),
  },
  ChevronRight: {},
  Dock: { colour: WHITE },
  Document: {},
  Download: {},
  Envelope: {},
  Exchange: {},
  Exit: {},
  File: {},
  Garbage: { size: [20, 22] },
  Gear: {},
  Gift: {},
  Help: {},
  House: {},
  IdentityCard: {},
  Info: {},
  MagnifyingGlass: { size: [25, 24] },
  Megaphone: {},
  Meter: {},
  Person: {},
  PersonAdd: { size: [25, 24] },
  PersonVerify: {},
  Question: {},
  Slider: { colour: DARK },
  Star: { size: [23, 22], colour: YELLOW },
  StarBlack: { glyph: 'Star', size: [31, 30], scale: 1.3, colour: DARK },
  Timer: { colour: YELLOW },
  TimerSecondary: { glyph: 'Timer', colour: DARK },
  Undock: { colour: WHITE },
  Wallet: {},
};

const glyphOf = (picture: string) => {
  // Picture names have no hyphen, so the glyph's is taken out before comparing: 'Person-Add'
  // matches `PersonAdd`.
  const found = Object.entries(GLYPHS).find(([name]) => name.replace('-', '') === picture);
  // Thrown while the module loads, so a misspelt variant fails at once rather than giving an empty
  // picture.
  if (!found) throw new Error(`No glyph is drawn for ${picture}`);
  return found[1];
};

/**
 * The order of the spread matters: a variant overrides the defaults, and `drawing` comes last.
 * `StarBlack` names its `glyph`; without one, the variant's own name is looked up.
 */
export const ICONS: Record<string, Sketch> = Object.fromEntries(
  Object.entries(VARIANTS).map(([name, { glyph = name, ...variant }]) => [
    name,
    { size: [24, 24], grid: [24, 24], colour: BLACK, pen: 2, ...variant, drawing: glyphOf(glyph) },
  ]),
);
