import * as device from '#/platform/device';
import { withFontScaleFactor } from './font-scale';

test.each([
  [1, undefined, 100],
  [1.3, undefined, 115],
  [2, undefined, 125],
  [0.85, undefined, 92.5],
  [2, 0.3, 115],
])('at font scale %p with factor %p', (scale, factor, expected) => {
  jest.spyOn(device, 'getFontScale').mockReturnValue(scale);
  expect(withFontScaleFactor(100, factor)).toBeCloseTo(expected);
});
