import { getFontScale } from '#/platform/device';

/** Lets a box grow with part of the system's font scale, which counts up to 1.5. */
export const withFontScaleFactor = (size: number, factor = 0.5): number =>
  size * (1 + (Math.min(getFontScale(), 1.5) - 1) * factor);
