import { provideService } from '#/core/services';
import { getThrillTechConnect } from './connect';

/** Lets the layers below reach it. */
export function startJackpots(): void {
  provideService('jackpots', { cleanup: () => getThrillTechConnect().cleanup() });
}
