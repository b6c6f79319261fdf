import { BRAND } from '../../assets-src/brand';
import { ICONS } from '../../assets-src/icons';
import { ILLUSTRATIONS, MISSING, UNDRAWN } from '../../assets-src/illustrations';
import { documentOf, pictureOf } from './document';
import type { Outliner } from './outline';

export function drawPictures(outliner: Outliner) {
  const sketched = Object.entries({ ...ICONS, ...ILLUSTRATIONS }).map(
    ([name, sketch]) => [name, pictureOf(sketch, outliner)] as const,
  );
  const pictures = [...sketched, ...Object.entries(BRAND)];
  return {
    drawn: pictures.map(([name, picture]) => [name, documentOf(picture)] as const),
    missing: documentOf(pictureOf(MISSING, outliner)).replace(
      ' fill="none"',
      ' shape-rendering="geometricPrecision"',
    ),
    undrawn: UNDRAWN,
  };
}
