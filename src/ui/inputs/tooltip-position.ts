import { scale } from '#/ui/theme/sizes';

const GAP = scale(10);

interface Size {
  width: number;
  height: number;
}

export interface Anchor extends Size {
  x: number;
  y: number;
}

/** Centred above what it explains, or below it near the top of the window, and never closer to the sides than the gap. */
export function getTooltipPosition(anchor: Anchor, { width, height }: Size, windowWidth: number) {
  const centred = Math.max(GAP, anchor.x + anchor.width / 2 - width / 2);
  const above = anchor.y - height - GAP;
  return {
    left: centred + width > windowWidth - GAP ? windowWidth - width - GAP : centred,
    top: above < GAP ? anchor.y + anchor.height + GAP : above,
  };
}
