/*
 * Registers the game lookup and both splash game socket handlers under the service name 'games',
 * once startGames is called.
 */
import { provideService } from '#/core/services';
import { selectGameBySlug } from './catalogue/selectors';
import { handleSplashGameNavigationWSEvent, handleSplashGameStartWSEvent } from './splash/socket-events';

/** Lets the layers below reach it. */
export function startGames(): void {
  provideService('games', {
    selectGameBySlug,
    handleSplashGameStartWSEvent,
    handleSplashGameNavigationWSEvent,
  });
}
