import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { selectGameScreenMenuConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { JackpotDrawer, useJackpotsNeeded } from '#/features/jackpots/entry';
import { SlideInPanel } from '#/features/slide-in-panel/entry';
import { CollapsibleBottomMenu } from '../menu/CollapsibleBottomMenu';
import { FALLBACK_GAME_SCREEN_MENU_CONFIG } from '../menu/menu-config';

const CheckedSlideInPanel = withFeatureFlagCheck(SlideInPanel, 'slide_in_panel');
const CheckedJackpotDrawer = withFeatureFlagCheck(JackpotDrawer, 'thrill_tech');

/** What a player has over and under a running game; later ones lie above. */
export function GameOverlays() {
  const config = useAppSelector(selectGameScreenMenuConfig) ?? FALLBACK_GAME_SCREEN_MENU_CONFIG;
  useJackpotsNeeded();
  return (
    <>
      <CheckedSlideInPanel />
      <CheckedJackpotDrawer />
      <CollapsibleBottomMenu config={config} />
    </>
  );
}
