import { canReachBoundary, getClosestEdgeCoordinates } from './fab-physics';

test.each([
  ['strong', 1000, true],
  ['weak', 500, false],
  ['none', 0, false],
])('a toss that is %s glides: %p points a second, %p', (_, velocity, glides) => {
  const standing = { available: 600, position: 300, velocity: 0 };
  expect(canReachBoundary({ available: 300, position: 0, velocity }, standing)).toBe(glides);
  expect(canReachBoundary(standing, { available: 600, position: 300, velocity: -velocity })).toBe(glides);
});

test.each([
  ['the nearest edge, measured from the outside', [10, 495], [10, 500]],
  ['left before top', [40, 40], [10, 40]],
  ['right before bottom', [270, 470], [300, 470]],
  ['left before right', [150, 250], [10, 250]],
  ['inside, wherever it was', [-20, 250], [10, 250]],
])('the button rests %s', (_, [posX = 0, posY = 0], [x, y]) => {
  const area = { availWidth: 300, availHeight: 500, clampX: 10, clampY: 10 };
  expect(getClosestEdgeCoordinates({ posX, posY, ...area })).toEqual({ x, y });
});
