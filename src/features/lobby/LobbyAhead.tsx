import { useTotalBalanceWithCurrencySymbol } from '#/api/player/use-balance';
import type { StandardLobby } from '#/constants/games';
import { useCasinoLobbyConfig, useShownSections } from './sections/use-casino-lobby-config';
import { useGamesByIds } from './sections/use-catalogue';
import { GameTile } from './tiles/GameTile';
import { GAME_TILE_DEFAULT_WIDTH } from './tiles/tile-sizes';

const SECTIONS_IN_SIGHT = 3;
const GAMES_IN_SIGHT = 4;

/** Asks for the lobby, the player's balance and the first pictures before the page is there. */
export function LobbyAhead({ lobbyName }: { lobbyName: StandardLobby }) {
  useTotalBalanceWithCurrencySymbol();
  const sections = useShownSections(useCasinoLobbyConfig(lobbyName).sections) ?? [];
  const ids = sections
    .slice(0, SECTIONS_IN_SIGHT)
    .flatMap(({ games }) => games.slice(0, GAMES_IN_SIGHT).map(({ id }) => id));
  return useGamesByIds(ids).games.map((game) => (
    <GameTile key={game.id} game={game} width={GAME_TILE_DEFAULT_WIDTH} isTouchable={false} />
  ));
}
