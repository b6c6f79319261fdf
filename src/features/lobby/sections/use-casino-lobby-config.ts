import { useGetLobbyConfigQuery } from '#/api/static-files/endpoints';
import type { LobbySectionConfig } from '#/api/static-files/types';
import type { StandardLobby } from '#/constants/games';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { selectAppLang } from '#/core/localisation/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { skipToken, useAppSelector } from '#/core/store/hooks';
import { selectGameById, useGamesList } from '#/features/games/entry';
import { ALL_GAMES_CATEGORY_ID, buildSections, LAST_PLAYED_GAMES_CATEGORY_ID } from './build-sections';
import { useLastPlayedGames } from './use-last-played-games';

/** The lobby's sections; absent for the few seconds in which what the player played last is waited for. */
export function useCasinoLobbyConfig(lobbyName: StandardLobby) {
  const lang = useAppSelector(selectAppLang);
  const countryByIp = useAppSelector(selectCountryByIp);
  const hasLiveStreams = Boolean(useFeatureFlags()?.livespins);
  const { data: lobby, ...query } = useThisQuestion(
    useGetLobbyConfigQuery(countryByIp ? { lobbyName, lang, countryByIp } : skipToken),
  );
  const lastPlayed = useLastPlayedGames(lobbyName);
  const lastPlayedCount = lastPlayed.data?.length ?? 0;
  // A question that has failed and is asked again takes no lobby away that is on the screen.
  const isHeldBack = useShortWait(lastPlayed.isLoading && !lastPlayed.error);

  return {
    ...query,
    sections: isHeldBack ? undefined : buildSections({ lobbyName, lobby, lastPlayedCount, hasLiveStreams }),
    refetch() {
      for (const source of [query, lastPlayed]) if (!source.isUninitialized) source.refetch();
    },
  };
}

const ALWAYS_SHOWN = [ALL_GAMES_CATEGORY_ID, LAST_PLAYED_GAMES_CATEGORY_ID];

/** Those with something to show; the operator lists games that may be closed to this player. */
export const useShownSections = (sections: LobbySectionConfig[] | undefined) =>
  filterSections(useGamesList(), sections);

/** The look-up reads the catalogue itself, but the result must not outlive it. */
const filterSections = (
  catalogue: readonly unknown[] | undefined,
  sections: LobbySectionConfig[] | undefined,
) =>
  catalogue?.length
    ? sections?.filter(
        ({ name, games }) => ALWAYS_SHOWN.includes(name) || games.some(({ id }) => selectGameById(id)),
      )
    : [];
