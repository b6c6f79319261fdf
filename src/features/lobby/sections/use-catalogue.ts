import type { GameRecord } from '#/api/platform-layer/games';
import { StandardLobbies } from '#/constants/games';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectGamesByIds, selectLiveGames, selectNonLiveGames, useGamesList } from '#/features/games/entry';

type Catalogue = ReturnType<typeof useGamesList>;

const NO_GAMES: GameRecord[] = [];

// The selectors read the catalogue without being given it. It is handed on all the same, because React Compiler
// keeps a result for as long as what it was made from.

/** Everything that a lobby has to offer. */
export function useLobbyGames(lobbyName: string | undefined): GameRecord[] {
  return listLobbyGames(useGamesList(), lobbyName);
}

function listLobbyGames(catalogue: Catalogue, lobbyName: string | undefined): GameRecord[] {
  if (!catalogue) return NO_GAMES;
  return lobbyName === StandardLobbies.LiveCasino ? selectLiveGames() : selectNonLiveGames();
}

/** In the order of the ids; what is closed to the player is left out. */
export function useGamesByIds(ids: readonly GameRecord['id'][]) {
  const catalogue = useGamesList();
  return { loading: !catalogue, games: findGames(catalogue, ids) };
}

function findGames(catalogue: Catalogue, ids: readonly GameRecord['id'][]): GameRecord[] {
  if (!catalogue) return NO_GAMES;
  try {
    return selectGamesByIds(ids);
  } catch (error) {
    getLogger().error(new AppError('Failed to parse games by ids', 'GamesError'), { error });
    return NO_GAMES;
  }
}
