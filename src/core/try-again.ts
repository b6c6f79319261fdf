import { signal } from '@preact/signals-core';

/**
 * Grows when what has failed is worth another try: the player has pulled to refresh, or the network is back. The home
 * stays mounted for a whole login, so that nothing there would begin anew by itself.
 */
export const tryAgainSignal = signal(0);

export function tryFailedAgain(): void {
  tryAgainSignal.value += 1;
}
