import { StandardLobbies } from '#/constants/games';
import { scale } from '#/ui/theme/sizes';
import { type LobbyRouteProps, LobbyScreen } from './LobbyScreen';

export const CasinoScreen = ({ route }: LobbyRouteProps) => (
  <LobbyScreen route={route} lobbyName={StandardLobbies.Casino} />
);

const GAME_TILE_WIDTH = scale(156);

export const LiveCasinoScreen = ({ route }: LobbyRouteProps) => (
  <LobbyScreen
    route={route}
    lobbyName={StandardLobbies.LiveCasino}
    gameTileWidth={GAME_TILE_WIDTH}
    showGameTitle
    showProviderName={false}
  />
);

export const CrashGamesScreen = ({ route }: LobbyRouteProps) => (
  <LobbyScreen route={route} lobbyName={StandardLobbies.CrashGames} />
);
