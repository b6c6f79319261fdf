/** Draws the icon font with its glyph table, and the pictures that the app holds as text. */
import { writeFileSync } from 'node:fs';
import { iconFont } from './font';
import { Outliner } from './outline';
import { drawPictures } from './pictures';

async function build() {
  const outliner = await Outliner.create();

  const { selection, ttf } = iconFont(outliner);
  writeFileSync('src/assets/fonts/Zevlora.ttf', ttf);
  writeFileSync('src/icons/zevlora.glyphs.json', `${JSON.stringify(selection)}\n`);

  const { drawn, missing, undrawn } = drawPictures(outliner);
  const lines = [
    '// Drawn by `npm run icons` from assets-src; change the drawings, not this file.',
    ...drawn.map(([name, svg]) =>
      name === 'Error'
        ? `const ErrorPicture =\n  '${svg}';\n\nexport { ErrorPicture as Error };`
        : `export const ${name} =\n  '${svg}';`,
    ),
    'export const LogoHorizontalBlack = Logo;',
    '',
    `const MissingIcon =\n  '${missing}';`,
    '',
    `export {\n${undrawn.map((name) => `  MissingIcon as ${name},`).join('\n')}\n};`,
  ];
  writeFileSync('src/icons/pictures.ts', `${lines.join('\n')}\n`);
}

build();
