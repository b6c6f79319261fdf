/** A query's answer for its present argument; nothing while it is missing, failed or being fetched again. */
export const freshAnswer = <Answer>({
  currentData,
  isFetching,
  isError,
}: {
  currentData?: Answer;
  isFetching: boolean;
  isError: boolean;
}): Answer | undefined => (isFetching || isError ? undefined : currentData);
