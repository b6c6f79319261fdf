import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface Options<Item, Query> {
  /** What is asked for; another value begins a new list. Nothing loads while there is none. */
  query: Query | undefined;
  /**
   * Gives the page with that number, from 0. The first one is handed back for the pages after it: what is added to a
   * history meanwhile would otherwise move them.
   */
  load: (query: Query, page: number, firstPage: readonly Item[]) => Promise<(Item | undefined)[] | undefined>;
  /** A shorter page is the last one; an entry that could not be read counts. */
  pageSize: number;
}

interface Loaded<Item> {
  items: Item[];
  isLoading: boolean;
  /** The next page could not be loaded; `loadMore` asks for it again. */
  hasFailed: boolean;
}

interface Progress<Item> {
  firstPage: readonly Item[];
  nextPage: number;
  isBusy: boolean;
  isComplete: boolean;
}

/**
 * A history that grows while it is read, page by page; other long lists are infinite queries. An answer to an older
 * question is dropped, so that two lists never mix.
 */
export function usePagedRecords<Item, Query>({ query, load, pageSize }: Options<Item, Query>) {
  const [loaded, setLoaded] = useState<Loaded<Item>>({ items: [], isLoading: true, hasFailed: false });
  /** Of the list that is shown. A new list has its own, by which a late answer knows that it is one. */
  const shown = useRef<Progress<Item>>(undefined);

  const loadMore = async () => {
    const list = shown.current;
    if (query === undefined || !list || list.isBusy || list.isComplete) return;
    list.isBusy = true;
    setLoaded((others) => ({ ...others, isLoading: true, hasFailed: false }));
    const page = await load(query, list.nextPage, list.firstPage).catch(() => undefined);
    if (list !== shown.current) return;
    list.isBusy = false;
    if (Array.isArray(page)) {
      const read = page.filter((item) => item !== undefined);
      if (list.nextPage === 0) list.firstPage = read;
      list.nextPage += 1;
      list.isComplete = page.length < pageSize;
      setLoaded(({ items }) => ({ items: [...items, ...read], isLoading: false, hasFailed: false }));
    } else {
      setLoaded(({ items }) => ({ items, isLoading: false, hasFailed: true }));
    }
  };

  const refresh = () => {
    shown.current = { firstPage: [], nextPage: 0, isBusy: false, isComplete: false };
    setLoaded({ items: [], isLoading: query !== undefined, hasFailed: false });
    loadMore();
  };

  const begin = useEffectEvent(refresh);
  useEffect(() => {
    begin();
    return () => {
      shown.current = undefined;
    };
  }, [JSON.stringify(query)]);

  return { ...loaded, loadMore, refresh };
}
