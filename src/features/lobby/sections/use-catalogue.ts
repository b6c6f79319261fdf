import { useMemo } from 'react';
import type { GameRecord } from '#/api/platform-layer/games';
import { StandardLobbies } from '#/constants/games';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectGamesByIds, selectLiveGames, selectNonLiveGames, useGamesList } from '#/features/games/entry';

const NO_GAMES: GameRecord[] = [];

// The selectors read the catalogue without being given it: these keep a result only as long as the catalogue.

/** Everything that a lobby has to offer. */
export function useLobbyGames(lobbyName: string | undefined): GameRecord[] {
  const catalogue = useGamesList();
  const isLive = lobbyName === StandardLobbies.LiveCasino;
  return useMemo(() => (isLive ? selectLiveGames() : selectNonLiveGames()), [catalogue, isLive]);
}

/** In the order of the ids; what is closed to the player is left out. */
export function useGamesByIds(ids: readonly GameRecord['id'][]) {
  const catalogue = useGamesList();
  const key = JSON.stringify(ids);
  const games = useMemo(() => (catalogue ? find(ids) : NO_GAMES), [key, catalogue]);
  return { loading: !catalogue, games };
}

function find(ids: readonly GameRecord['id'][]): GameRecord[] {
  try {
    return selectGamesByIds(ids);
  } catch (error) {
    getLogger().error(new AppError('Failed to parse games by ids', 'GamesError'), { error });
    return NO_GAMES;
  }
}
