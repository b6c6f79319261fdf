/**
 * Of a query whose question changes (another tournament, page, language or player): its answer to this question alone.
 * The cache goes on showing the last answer while the next one loads, fails or is not asked for. Asked again, the same
 * question keeps what is shown. A hook, so that React Compiler takes its result for a value that nobody changes.
 */
export const useThisQuestion = <
  Data,
  Query extends { data?: Data; currentData?: Data; isFetching: boolean; isLoading: boolean },
>(
  query: Query,
): Query => ({
  ...query,
  data: query.currentData,
  isLoading: query.isFetching && query.currentData === undefined,
});
