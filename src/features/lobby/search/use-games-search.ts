import { useEffect, useState } from 'react';
import { useLocale } from '#/api/platform-layer/argument';
import { type GameRecord, useLazySearchGamesQuery } from '#/api/platform-layer/games';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import {
  selectAllGamesMapByVendor,
  selectAllVendors,
  selectGamesByIds,
  selectPopularLiveSearchGames,
  selectPopularSearchGames,
  useGamesList,
} from '#/features/games/entry';
import { dispatchTrackingUiInteractionGameSearch } from '#/tracking/dispatchers/interactions';
import { findSimilar, joinResults } from './find-games';
import { MIN_QUERY_LENGTH, useSearch } from './search-context';

/** The player has stopped typing. */
const SEARCH_DELAY = 700;
/** The games of a provider are on the phone, and wait no longer than this for those that the server finds. */
const SERVER_PATIENCE = 4000;

export type SearchVariant = 'all' | 'live';

export interface GamesSearchResult {
  title?: string;
  games: readonly GameRecord[];
  type: 'popularSearch' | 'userSearch';
}

/** Finds games by name and by provider; until there is something to search for, the popular ones. */
export function useGamesSearch(
  term: string,
  { searchVariant = 'all' }: { searchVariant?: SearchVariant } = {},
) {
  const isLiveOnly = searchVariant === 'live';
  const popular = useAppSelector(isLiveOnly ? selectPopularLiveSearchGames : selectPopularSearchGames);
  const catalogue = useGamesList();
  const { lang, license } = useLocale();
  const [searchByName] = useLazySearchGamesQuery();
  const { setLoading } = useSearch();
  const [result, setResult] = useState<GamesSearchResult>();
  const query = term.trim();

  useEffect(() => {
    if (query.length < MIN_QUERY_LENGTH) {
      setResult({ title: translate('labels.popularSearch'), games: popular ?? [], type: 'popularSearch' });
      setLoading(false);
      return;
    }

    let isCurrent = true;
    const show = (games: readonly GameRecord[]) => {
      // The player has typed on: these are no longer the games they look for.
      if (!isCurrent) return;
      setResult({ games, type: 'userSearch' });
      setLoading(false);
    };
    const search = async () => {
      if (!license) return;
      const joinWith = (hits: readonly GameRecord[]) =>
        joinResults({
          byName: selectGamesByIds(hits.map(({ id }) => id)),
          providers: findSimilar(selectAllVendors(), query),
          gamesByProvider: selectAllGamesMapByVendor(),
          isLiveOnly,
        });
      const waiting = setTimeout(() => {
        const known = joinWith([]);
        if (known.length) show(known);
      }, SERVER_PATIENCE);
      const hits = await searchByName({ q: query, lang, license })
        .unwrap()
        .catch(() => []);
      clearTimeout(waiting);
      if (isCurrent) dispatchTrackingUiInteractionGameSearch(query);
      show(joinWith(hits));
    };
    setLoading(true);
    const timer = setTimeout(search, SEARCH_DELAY);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      setLoading(false);
    };
  }, [query, popular, catalogue, lang, license, isLiveOnly, searchByName, setLoading]);

  return result;
}
