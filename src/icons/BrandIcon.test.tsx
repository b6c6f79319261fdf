import { render } from '@testing-library/react';
import { BrandIcon } from './BrandIcon';
import * as pictures from './pictures';
import { SVGS } from './svgs';
import selection from './zevlora.glyphs.json';

test('a picture that the brand has not drawn is the placeholder; a glyph is no picture', () => {
  expect(SVGS.Logo).toBe(SVGS.LogoHorizontalBlack);
  expect(Object.values(SVGS)).toContain(pictures.Restricted);
  expect(SVGS['Card-Add']).toBeUndefined();
});

test('glyph codes are unique and lie in the private use area', () => {
  const codes = selection.icons.flatMap(({ properties }) => properties.codes ?? [properties.code]);
  expect(new Set(codes).size).toBe(codes.length);
  expect(codes.every((code) => code >= 0xe900 && code <= 0xf8ff)).toBe(true);
});

test.each([
  ['Chat', false, true],
  ['Card-Add', false, true],
  ['Hamburger', false, false],
  ['Chat', undefined, false],
])('%s with preferFontIcon %s is a picture: %s', (name, preferFontIcon, isPicture) => {
  const { container } = render(
    <BrandIcon name={name} preferFontIcon={preferFontIcon} color="#fff" testID="icon" />,
  );
  const picture = container.querySelector('svg[data-testid="icon"]');
  expect(!!picture).toBe(isPicture);
  if (picture) expect(picture.outerHTML).toContain('#000000');
});
