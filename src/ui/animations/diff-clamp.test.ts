import { createDiffClamp } from './diff-clamp';

test('a bar follows the scrolling within its own height, from wherever it is', () => {
  const getClamp = createDiffClamp();
  const clamp = getClamp(0, 0, 54);
  expect([30, 100, 80].map((offset) => clamp.getValue(offset))).toEqual([30, 54, 34]);
  clamp.emitValue = 0;
  expect(clamp.getValue(90)).toBe(10);
  expect(getClamp(0, 0, 100)).toBe(clamp);
});
