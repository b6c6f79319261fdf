import { scale } from '#/ui/theme/sizes';

export const TICKER_HEIGHT = scale(36);
export const DEFAULT_TICKER_MOVEMENT_SPEED = 10;
const DEFAULT_TICKER_PAUSE_TIME = 2000;
const DEFAULT_ANIMATION_DURATION = 500;

/** The way of the row of messages and the milliseconds it takes. */
export function getHorizontalPass(frameWidth: number, itemCount: number, movementSpeed: number) {
  const distance = frameWidth * itemCount;
  const speed = movementSpeed < 1 ? DEFAULT_TICKER_MOVEMENT_SPEED : movementSpeed;
  return { distance, duration: (distance / speed) * 100 };
}

/** Milliseconds that one message takes to come and to go, and in between to be read. */
export function getVerticalTimes(movementSpeed: number, configuredPause: number | undefined) {
  const slide = movementSpeed < 0.1 ? DEFAULT_ANIMATION_DURATION : Math.floor((movementSpeed * 1000) / 2);
  const pause = configuredPause || DEFAULT_TICKER_PAUSE_TIME;
  return { slide, pause, period: pause + 2 * slide };
}
