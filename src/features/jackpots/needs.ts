import { signal } from '@preact/signals-core';
import { useEffect } from 'react';

/** How many elements on screen show jackpots. */
export const jackpotNeedsSignal = signal(0);

/** Long enough for a win of the last spin, and for the way to the next game. */
const PATIENCE = 10_000;

/** Whoever shows jackpots calls this: the service is connected only while somebody does, and a little longer. */
export function useJackpotsNeeded(isSeen = true): void {
  useEffect(() => {
    if (!isSeen) return;
    jackpotNeedsSignal.value += 1;
    return () => {
      setTimeout(() => {
        jackpotNeedsSignal.value -= 1;
      }, PATIENCE);
    };
  }, [isSeen]);
}
