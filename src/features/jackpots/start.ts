import { provideService } from '#/core/services';
import { modalOverlays } from '#/ui/modals/modal-overlays';
import { getThrillTechConnect } from './connect';
import { JackpotOverlaysHost } from './JackpotOverlaysHost';

/** Lets the layers below reach it. */
export function startJackpots(): void {
  provideService('jackpots', { cleanup: () => getThrillTechConnect().cleanup() });
  modalOverlays.set('jackpots', JackpotOverlaysHost);
}
