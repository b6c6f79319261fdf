import { createContext, type ReactNode, use, useState } from 'react';
import { voidFn } from '#/core/utils/timing';

/** A shorter term searches nothing. */
export const MIN_QUERY_LENGTH = 3;

interface Search {
  /** As typed, spaces included. */
  searchTerm: string;
  setSearchTerm: (term: string) => void;
  /** A search is due or under way. */
  loading: boolean;
  setLoading: (isLoading: boolean) => void;
}

export const SearchContext = createContext<Search>({
  searchTerm: '',
  setSearchTerm: voidFn,
  loading: false,
  setLoading: voidFn,
});

export const useSearch = () => use(SearchContext);

/** What a search field and its results share. */
export function SearchContextProvider({ children }: { children: ReactNode }) {
  const [searchTerm, setSearchTerm] = useState('');
  const [loading, setLoading] = useState(false);
  return <SearchContext value={{ searchTerm, setSearchTerm, loading, setLoading }}>{children}</SearchContext>;
}
