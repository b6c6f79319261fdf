import { useGetLastPlayedGamesByLobby } from '#/api/platform-layer/use-games';
import { useGamesByIds } from './use-catalogue';

/** Only games that the player may still open: the platform layer also lists those that have closed to them since. */
export function useLastPlayedGames(lobbyName: string) {
  const { data, ...query } = useGetLastPlayedGamesByLobby(lobbyName);
  const { games } = useGamesByIds(data?.map(({ id }) => id) ?? []);
  return { ...query, data: data && games };
}
