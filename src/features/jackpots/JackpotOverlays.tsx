import { JackpotWinAnimation } from './JackpotWinAnimation';
import { OptInModal } from './OptInModal';

/** What the jackpots raise over a screen. */
export const JackpotOverlays = () => (
  <>
    <OptInModal />
    <JackpotWinAnimation />
  </>
);
