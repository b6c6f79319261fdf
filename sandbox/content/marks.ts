/*
 * Draws small labelled pictures as PNG, with the label in the market's language. A mark is SVG in
 * its own small units plus a name; drawMark renders the name first, measures it, and lays it
 * centred over the enlarged drawing. One scale links drawing, position and letters.
 */
import sharp from 'sharp';
import { circle } from '../../assets-src/shapes';
import { inWordsOf, type Market } from './languages';

interface Mark {
  /** Beneath the drawing, or in it where that leaves room. */
  name: string;
  /**
   * In units of the drawing: 45 becomes 225 pixels.
   */
  height: number;
  /**
   * Upper edge of the name, in the same units. It must not be 0, which drawMark takes for a
   * missing mark.
   */
  nameAt: number;
  drawing: string;
}

/**
 * In units, shared by all marks: 80 × 5 gives pictures 400 pixels wide.
 */
const WIDTH = 80;
/** Pixels for each unit of a drawing. */
const SHARPNESS = 5;

/**
 * Sixteen small circles, 22.5 degrees apart, on a ring of radius 20 around (40, 25), the first at
 * (60, 25). The disc of 21 covers the gaps inside the ring, so only the scalloped edge shows.
 */
const SCALLOPS = Array.from({ length: 16 }, (_, i) => (i * Math.PI) / 8)
  .map((angle) => circle(40 + 20 * Math.cos(angle), 25 + 20 * Math.sin(angle), 4.5))
  .concat(circle(40, 25, 21))
  .join('');

/** Whom players pay with, who has licensed the operator, and who helps. Drawn for a dark ground. */
const marks: Record<string, Mark> = {
  card: {
    name: 'Card',
    height: 45,
    nameAt: 32,
    drawing:
      '<rect x="21" y="1" width="38" height="25" rx="4" fill="#fff"/><path d="M21 7h38v5H21z" fill="#2f2f2f"/><rect x="25" y="17" width="8" height="5" rx="1.5" fill="#fbcd2b"/>',
  },
  northbank: {
    name: 'Northbank',
    height: 45,
    nameAt: 32,
    drawing:
      '<path d="M40 0l13.5 13.5L40 27 26.5 13.5z" fill="#4fb3cf"/><path d="M40 5l6 14-6-4z" fill="#fff"/><path d="M40 5l-6 14 6-4z" fill="#d9ecf2"/>',
  },
  licence: {
    name: 'Licensed',
    height: 70,
    nameAt: 56,
    drawing: `<path d="${SCALLOPS}" fill="#fbcd2b"/><path d="${circle(40, 25, 17)}" fill="none" stroke="#2f2f2f" stroke-width="1.5"/><path d="M32 25.5l5.5 5.5L48.5 20" fill="none" stroke="#2f2f2f" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  helpline: {
    name: 'Helpline',
    height: 70,
    nameAt: 56,
    drawing: `<g fill="none" stroke-width="11"><path d="${circle(40, 25, 18.5)}" stroke="#fff"/><circle cx="40" cy="25" r="18.5" stroke="#ef6a4c" stroke-dasharray="14.53" stroke-dashoffset="7.265"/></g>`,
  },
  adults: {
    name: '18+',
    height: 30,
    nameAt: 11,
    drawing: `<path d="${circle(40, 15, 13.75)}" fill="none" stroke="#fff" stroke-width="2.5"/>`,
  },
};

/**
 * Language and market are both in the address, so each translation has its own: the card for
 * Finland is /marks/card_fi_FI.png, and without a market card_en_ROW.png.
 */
export const addressOfMark = (mark: string, { iso2 = 'en', market = 'ROW' }: Market) =>
  `/marks/${mark}_${iso2}_${market}.png`;

export async function drawMark(mark: string, market: Market): Promise<Buffer | undefined> {
  // An unknown mark gives an empty object, so all four are undefined and the next line ends the
  // call.
  const { name, height, nameAt, drawing } = marks[mark] ?? {};
  if (!name || !height || !nameAt) return undefined;
  // The letters come first because their width, which depends on the translation, is needed to
  // centre them. The dpi grows with SHARPNESS, so they keep their size relative to the drawing.
  const { data: letters, info } = await sharp({
    text: {
      text: `<span foreground="white">${inWordsOf(market, name)}</span>`,
      font: 'Bitter Bold 11',
      fontfile: require.resolve('@expo-google-fonts/bitter/700Bold/Bitter_700Bold.ttf'),
      dpi: 72 * SHARPNESS,
      rgba: true,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  // A name 120 pixels wide starts at (400 - 120) / 2 = 140.
  const [width, left] = [WIDTH * SHARPNESS, Math.round((WIDTH * SHARPNESS - info.width) / 2)];
  // The viewBox keeps the drawing in its own units while width and height enlarge it, so shapes
  // are rendered sharp instead of being scaled up afterwards.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height * SHARPNESS}" viewBox="0 0 ${WIDTH} ${height}">${drawing}</svg>`;
  return sharp(Buffer.from(svg))
    .composite([{ input: letters, left, top: nameAt * SHARPNESS }])
    .png()
    .toBuffer();
}
