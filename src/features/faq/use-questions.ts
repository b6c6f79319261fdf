import { useEffect, useState } from 'react';
import { useLocale } from '#/api/platform-layer/argument';
import { type QuestionSearch, useGetFaqQuestionsInfiniteQuery } from '#/api/platform-layer/faq';
import { skipToken } from '#/core/store/hooks';

const SETTLE_DELAY = 700;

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
  const { currentData, isFetching, isError, hasNextPage, fetchNextPage, refetch } =
    useGetFaqQuestionsInfiniteQuery(isSettled ? JSON.parse(search) : skipToken);
  return {
    search,
    questions: currentData?.pages.flatMap(({ payload }) => payload) ?? [],
    isFirstPageDue: !isSettled || (isFetching && !currentData),
    isLoading: isFetching,
    hasFailed: isError,
    hasMore: hasNextPage || isError,
    loadMore: () => (currentData ? fetchNextPage() : refetch()),
  };
}
