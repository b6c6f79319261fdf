import type { GestureResponderEvent } from 'react-native';
import type { GameThumbSection } from '#/constants/games';
import { selectInitialRedirect } from '#/core/app-slice/selectors';
import { setInitialRedirect } from '#/core/app-slice/slice';
import { selectAccessToken, selectIsLoggedIn } from '#/core/auth/selectors';
import { whenClosed } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { getState, getStore } from '#/core/store/store';
import { dismissKeyboard } from '#/core/utils/timing';
import { dispatchTrackingUiInteractionGameThumbClick } from '#/tracking/dispatchers/interactions';
import { describeGame, type TileGame } from './describe-game';

/** Where a tile stands, for tracking. */
export interface GameTileMeta {
  source: GameThumbSection | '';
  /** Position in the list, or -1 where there is none. */
  index: number;
}

interface Press {
  game: TileGame;
  lobbyName?: string;
  /** Runs first, whatever the press leads to. */
  onPress?: (event: GestureResponderEvent) => void;
}

/** Where the game itself is played. */
export const gameScreenTarget = (game: TileGame, lobbyName?: string): NavigationTarget => ({
  screen: 'TabStack',
  params: { screen: 'GameScreen', params: { game, lobbyName } },
});

/** Players go straight to the game; visitors see what it is first, or log in for it. */
export const onGameTilePress =
  ({ game, lobbyName, onPress }: Press) =>
  async (event: GestureResponderEvent): Promise<void> => {
    onPress?.(event);
    await dismissKeyboard();

    const { isLive, hasDemo } = describeGame(game);
    const target = gameScreenTarget(game, lobbyName);
    const preview = () => RootNavigation.navigate('GamePreviewScreen', { game, lobbyName });
    if (selectIsLoggedIn(getState())) {
      if (await RootNavigation.popToTop()) RootNavigation.open(target);
    } else if (isLive) {
      preview();
    } else if (hasDemo) {
      if (await RootNavigation.popToTop()) preview();
    } else {
      const { dispatch } = getStore();
      dispatch(setInitialRedirect(target));
      RootNavigation.navigate('LoginModal');
      // Whoever goes back to the tabs without a login does not want to be led there by a later one.
      whenClosed(() => {
        const state = getState();
        if (!selectAccessToken(state) && selectInitialRedirect(state) === target)
          dispatch(setInitialRedirect(null));
      });
    }
  };

/** The press of anything that shows a game in a list: reported, then followed. */
export const onGameThumbPress =
  ({ meta, ...press }: Press & { meta?: GameTileMeta }) =>
  (event: GestureResponderEvent): void => {
    const { name, provider, isLive, hasJackpot } = describeGame(press.game);
    dispatchTrackingUiInteractionGameThumbClick({
      slug: name,
      hasInstantBonus: false,
      hasJackpot,
      isLive,
      source: meta?.source ?? '',
      index: meta?.index ?? -1,
      vendor: provider,
    });
    onGameTilePress(press)(event);
  };
