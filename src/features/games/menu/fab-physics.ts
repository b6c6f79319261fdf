/** Where a tossed button goes. Pure, and called on the UI thread. */

const DECELERATION = 0.998;
/** Seconds by which the toss must outlast the way. */
const REACH_BUFFER = 0.05;

/** To the bound that the motion heads for. */
export function getRemainingDistance(
  availableDistance: number,
  currentCoord: number,
  velocity: number,
): number {
  'worklet';
  return velocity < 0 ? currentCoord : availableDistance - currentCoord;
}

export function getTimeToCoverDistance(
  initialVelocity: number,
  distance: number,
  deceleration = DECELERATION,
): number {
  'worklet';
  const slowing = Math.log(deceleration);
  return Math.abs(Math.log(1 - (distance * slowing) / initialVelocity) / slowing);
}

export function getRemainingDuration(
  initialVelocity: number,
  deceleration = DECELERATION,
  finalVelocity = 0.01,
): number {
  'worklet';
  return (Math.log(finalVelocity) - Math.log(initialVelocity)) / Math.log(deceleration) / 10_000;
}

interface Axis {
  available: number;
  position: number;
  velocity: number;
}

/** Whether a toss is strong enough to get somewhere along either axis. */
export function canReachBoundary(...axes: Axis[]): boolean {
  'worklet';
  return axes.some(({ available, position, velocity }) => {
    const speed = Math.abs(velocity);
    const distance = getRemainingDistance(available, position, velocity);
    return getRemainingDuration(speed) > getTimeToCoverDistance(speed, distance) + REACH_BUFFER;
  });
}

export function clamp(value: number, least: number, most: number): number {
  'worklet';
  return value > most ? most : Math.max(value, least);
}

interface Place {
  posX: number;
  posY: number;
  availWidth: number;
  availHeight: number;
  clampX: number;
  clampY: number;
}

/** The resting place at the nearest edge. */
export function getClosestEdgeCoordinates({ posX, posY, availWidth, availHeight, clampX, clampY }: Place) {
  'worklet';
  const x = clamp(posX, clampX, availWidth);
  const y = clamp(posY, clampY, availHeight);
  const nearest = Math.min(x, availWidth - x, y, availHeight - y);
  if (nearest === x) return { x: clampX, y };
  if (nearest === availWidth - x) return { x: availWidth, y };
  return { x, y: nearest === y ? clampY : availHeight };
}
