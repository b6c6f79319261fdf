import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { selectIsConfigReady } from '#/core/remote-config/selectors';
import { skipToken, useAppSelector } from '#/core/store/hooks';

export interface RefetchOption {
  /** Whether a cached answer is fetched again when a screen opens: never, always, or once it is older than so many seconds. */
  refetch?: boolean | number;
}

export interface PlayerQueryOptions extends RefetchOption {
  skip?: boolean;
}

export const usePlayerId = () => useAppSelector((state) => selectUserProfile(state)?.ecrExternalID);

export const useIsPlayerReady = () =>
  useAppSelector((state) => selectIsLoggedIn(state) && selectIsConfigReady(state));

/** What the queries that name the player are asked with. The same record keys the entries that notices patch. */
export function useAskingPlayer({ skip = false }: PlayerQueryOptions = {}) {
  const ecrExternalId = usePlayerId();
  return ecrExternalId && !skip ? { ecrExternalId } : skipToken;
}

export const howFresh = ({ refetch = false }: RefetchOption = {}) => ({ refetchOnMountOrArgChange: refetch });
