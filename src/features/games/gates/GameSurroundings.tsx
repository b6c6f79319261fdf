import { useFreeOrientation, useHiddenTabBar } from '../screen/game-screen-effects';

/** What stands in for a game has the screen as the game will have it, so that nothing jumps when it opens. */
export function GameSurroundings() {
  useFreeOrientation();
  useHiddenTabBar(true);
  return null;
}
