import svg2ttf from 'svg2ttf';
import { GLYPHS } from '../../assets-src/glyphs';
import type { Outliner } from './outline';
import { movePoints } from './path-data';

const FAMILY = 'Zevlora';
const EM = 1024;
const GRID = 24;
const PEN = 2;
const BASELINE = 6.25;
const ASCENT = EM * (1 - BASELINE / 100);

const INK = 'rgb(47, 47, 47)';
const SHINE = 'rgb(255, 255, 255)';

/** Code points that other readers of the font know; the rest follow from U+E900 in the order of the alphabet. */
const FIXED: Record<string, number> = {
  Android: 0xe900,
  TrendUp: 0xe92d,
  Crown: 0xe96b,
  'Alert-Circle': 0xe97a,
  'Check-Circle': 0xe97b,
  'Fortune-Wheel': 0xe97c,
  'Coin-Rain': 0xe97d,
  Ticket: 0xe97e,
  Star: 0xe97f,
  Diamond: 0xe980,
  Jackpot: 0xe981,
};

export function iconFont(outliner: Outliner) {
  const taken = new Set(Object.values(FIXED));
  let next = 0xe900;
  const codeOf = (name: string) => {
    if (FIXED[name]) return FIXED[name];
    while (taken.has(next)) next++;
    return next++;
  };

  const icons = Object.entries(GLYPHS).map(([name, drawing], index) => {
    const code = codeOf(name);
    const layers = [drawing, ...(drawing.highlights ?? []).map((solid) => ({ solid }))];
    const paths = layers.map((layer) => outliner.outline(layer, PEN, EM / GRID));
    const attrs = paths.map((_, layer) => ({ fill: layer ? SHINE : INK }));
    const layered = paths.length > 1;
    return {
      icon: {
        paths,
        attrs,
        isMulticolor: layered,
        isMulticolor2: false,
        ...(layered && {
          colorPermutations: { [`${INK}${SHINE}`]: paths.map((_, layer) => ({ f: layer ? 1 : 0 })) },
        }),
        grid: 0,
        tags: [name],
      },
      attrs,
      properties: {
        order: index + 1,
        id: index,
        name,
        prevSize: 32,
        code,
        ...(layered && { codes: paths.map((_, layer) => code + layer) }),
      },
      setIdx: 0,
      setId: 2,
      iconIdx: index,
    };
  });

  const selection = {
    IcoMoonType: 'selection',
    icons,
    height: EM,
    metadata: { name: FAMILY },
    preferences: {
      showGlyphs: true,
      showQuickUse: true,
      showQuickUse2: true,
      showSVGs: true,
      fontPref: {
        prefix: 'icon-',
        metadata: { fontFamily: FAMILY, majorVersion: 1, minorVersion: 0 },
        metrics: { emSize: EM, baseline: BASELINE, whitespace: 50 },
        embed: false,
      },
      imagePref: {
        prefix: 'icon-',
        png: true,
        useClassSelector: true,
        color: 0,
        bgColor: 16777215,
        classSelector: '.icon',
      },
      historySize: 50,
      showCodes: true,
      gridSize: 16,
    },
  };

  const glyphs = icons.flatMap(({ icon, properties: { name, code } }) =>
    icon.paths.map((path, layer) => {
      const upright = movePoints(path, (x, y) => [x, ASCENT - y]);
      return `<glyph glyph-name="${name}${layer || ''}" unicode="&#${code + layer};" horiz-adv-x="${EM}" d="${upright}"/>`;
    }),
  );
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${FAMILY}" horiz-adv-x="${EM}">` +
    `<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>` +
    `<missing-glyph horiz-adv-x="${EM}"/>${glyphs.join('')}</font></defs></svg>`;
  // A fixed date keeps the file the same while the drawings are.
  return { selection, ttf: Buffer.from(svg2ttf(svg, { version: '1.0', ts: 0 }).buffer) };
}
