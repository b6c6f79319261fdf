import type { ReactElement } from 'react';
import { lookup } from '#/constants/table';
import { selectSearchCategoriesConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { GamesSearch } from './GamesSearch';

interface SearchTab {
  /** A translation key. */
  title: string;
  results: ReactElement;
}

export const SEARCH_TABS: Readonly<Record<string, SearchTab>> = {
  allGames: { title: 'searchCategory.allGames', results: <GamesSearch key="all" /> },
  liveGames: {
    title: 'searchCategory.liveGames',
    results: <GamesSearch key="live" numColumns={2} searchVariant="live" />,
  },
};

/** Those that the operator shows, in the operator's order. */
export const useSearchTabs = (): SearchTab[] => getSearchTabs(useAppSelector(selectSearchCategoriesConfig));

export const getSearchTabs = (config: Record<string, { show?: boolean }> = {}): SearchTab[] =>
  Object.entries(config).flatMap(([id, { show }]) => (show && lookup(SEARCH_TABS, id)) || []);
