import { useEffect, useState } from 'react';
import { useLocale } from '#/api/platform-layer/argument';
import { type FaqQuestion, faqApi, type QuestionSearch } from '#/api/platform-layer/faq';
import { usePagedRecords } from '#/core/hooks/use-paged-records';
import { getStore } from '#/core/store/store';

const SETTLE_DELAY = 700;
const PAGE_SIZE = 10;

interface ListedQuestion extends FaqQuestion {
  /** Of the page that it came with. */
  hasNextPage: boolean;
}

async function load(search: QuestionSearch, page: number): Promise<ListedQuestion[]> {
  const { initiate } = faqApi.endpoints.getFaqQuestions;
  const argument = { ...search, page: page + 1, limit: PAGE_SIZE };
  const { payload, currentPage, totalPages } = await getStore()
    .dispatch(initiate(argument, { subscribe: false, forceRefetch: true }))
    .unwrap();
  const hasNextPage = (totalPages ?? 0) > (currentPage ?? page + 1);
  return payload.map((question) => ({ ...question, hasNextPage }));
}

/**
 * The questions for a term or of a category, page by page. The old list goes at the first keystroke; the next one is
 * asked for once the player pauses.
 */
export function useQuestions(wanted: Pick<QuestionSearch, 'categoryId' | 'searchTerm'>) {
  const search = JSON.stringify({ ...useLocale(), ...wanted });
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(search), SETTLE_DELAY);
    return () => clearTimeout(timer);
  }, [search]);

  const isSettled = settled === search;
  const { items, isLoading, hasFailed, loadMore } = usePagedRecords<ListedQuestion, QuestionSearch>({
    query: isSettled ? JSON.parse(search) : undefined,
    load,
    // The answer itself tells which page is the last.
    pageSize: 1,
  });
  return {
    search,
    questions: items,
    isFirstPageDue: !isSettled || (isLoading && !items.length),
    isLoading,
    hasFailed,
    hasMore: items.at(-1)?.hasNextPage ?? hasFailed,
    loadMore,
  };
}
