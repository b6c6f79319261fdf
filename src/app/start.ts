import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { startApi } from '#/api/start';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { provideService } from '#/core/services';
import { checkShouldDisplayUpdatePopup } from '#/features/app-update/entry';
import { startAuth } from '#/features/auth/entry';
import { startPayments } from '#/features/brite/start';
import { startGames } from '#/features/games/entry';
import { showHallOfFameNotification } from '#/features/hall-of-fame/notification';
import { startJackpots } from '#/features/jackpots/start';
import { startRegulatoryFlow } from '#/features/regulatory-flow/entry';
import { startSupport } from '#/features/support/start';
import { detectActionByLink } from '#/navigation/links/detect-action-by-link';
import { internalLinkCheck } from '#/navigation/links/own-links';
import * as redirections from '#/navigation/redirections';
import { startTracking } from '#/tracking/start';

/** What has to stand before the first screen under the loading screen is drawn. */
export function startApp(): void {
  enableScreens();
  enableFreeze();
  configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: true });

  startApi();
  startAuth();
  startGames();
  startRegulatoryFlow();
  startSupport();
  startPayments();
  startJackpots();
  startTracking();
  provideService('navigation', RootNavigation);
  provideService('links', { internalLinkCheck, detectActionByLink });
  provideService('hallOfFame', { showHallOfFameNotification });
  provideService('redirections', {
    ...redirections,
    checkShouldDisplayUpdatePopup,
    initialDeeplinkingRedirect: RootNavigation.initialDeeplinkingRedirect,
  });
}
