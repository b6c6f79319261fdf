import { useGetLastPlayedGamesByLobby } from '#/api/platform-layer/use-games';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { useGamesByIds } from './use-catalogue';

/** Only games that the player may still open: the platform layer also lists those that have closed to them since. */
export function useLastPlayedGames(lobbyName: string) {
  const { data, ...query } = useGetLastPlayedGamesByLobby(lobbyName);
  const { games } = useGamesByIds(data?.map(({ id }) => id) ?? []);
  // A refresh that hangs gives the games back that were shown.
  const isAwaited = useShortWait(query.isFetching) || query.isLoading;
  return { ...query, isAwaited, data: data && games };
}
