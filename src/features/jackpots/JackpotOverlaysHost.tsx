import { lazy, Suspense } from 'react';
import { useSignalValue } from '#/core/signals';
import { jackpotNeedsSignal } from './needs';

const JackpotOverlays = lazy(async () => ({
  default: (await import('./JackpotOverlays')).JackpotOverlays,
}));

/** Loads the overlays with the first element that shows jackpots. */
export const JackpotOverlaysHost = () =>
  useSignalValue(jackpotNeedsSignal) > 0 && (
    <Suspense fallback={null}>
      <JackpotOverlays />
    </Suspense>
  );
