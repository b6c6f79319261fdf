import { createOverlay } from '#/core/overlays/overlay-host';

export interface JackpotWinData {
  /** In the jackpot's currency. */
  amount: number;
  currencySymbol: string;
  pot: string;
}

interface Handle {
  show(win: JackpotWinData): void;
  hide(): void;
}

/** The celebration of a win; a screen that opens above it takes its place. */
export const winOverlay = createOverlay<Handle>((covered) => {
  for (const host of covered) host.hide();
});
