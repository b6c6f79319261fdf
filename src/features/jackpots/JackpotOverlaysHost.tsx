import { useSignalValue } from '#/core/signals';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { jackpotNeedsSignal } from './needs';

const JackpotOverlays = lazyScreen(async () => (await import('./JackpotOverlays')).JackpotOverlays, null);

/** Loads the overlays with the first element that shows jackpots. */
export const JackpotOverlaysHost = () => useSignalValue(jackpotNeedsSignal) > 0 && <JackpotOverlays />;
