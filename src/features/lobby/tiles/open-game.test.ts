import type { GestureResponderEvent } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import { selectInitialRedirect } from '#/core/app-slice/selectors';
import { setAuth } from '#/core/auth/slice';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { getState, getStore } from '#/core/store/store';
import { gameScreenTarget, onGameTilePress } from './open-game';

const game: GameRecord = { id: 1, slug: 'moss-king', name: 'Moss King', mobileGameId: 'm' };
const press = (extra: Partial<GameRecord>) =>
  onGameTilePress({ game: { ...game, ...extra }, lobbyName: 'casino' })({} as GestureResponderEvent);

const opened: string[] = [];
beforeEach(() => {
  opened.length = 0;
  jest.spyOn(RootNavigation, 'navigate').mockImplementation((name) => void opened.push(name));
  jest.spyOn(RootNavigation, 'open').mockImplementation(({ screen }) => void opened.push(screen));
  jest.spyOn(RootNavigation, 'popToTop').mockImplementation(async () => opened.push('top') > 0);
});

test('a visitor sees live games and demos first, and logs in for any other game', async () => {
  await press({ isLiveGame: true, demoModeLoggedOut: true });
  await press({ demoModeLoggedOut: true });
  expect(opened).toEqual(['GamePreviewScreen', 'top', 'GamePreviewScreen']);
  expect(selectInitialRedirect(getState())).toBeNull();

  await press({});
  expect(opened.at(-1)).toBe('LoginModal');
  expect(selectInitialRedirect(getState())).toEqual(gameScreenTarget(game, 'casino'));
});

test('a player goes straight to any game, also from a tile drawn before the login', async () => {
  const pressEarlier = onGameTilePress({ game: { ...game, isLiveGame: true } });
  getStore().dispatch(setAuth({ accessToken: 'token' }));
  await pressEarlier({} as GestureResponderEvent);
  expect(opened).toEqual(['top', 'TabStack']);
});
