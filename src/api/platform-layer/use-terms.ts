import { useThisQuestion } from '#/core/requests/use-this-question';
import { onEveryMount, useIsConfigReady, useLocale } from './argument';
import { useGetTncQuery } from './terms';

/** The terms of the market, asked for anew by each screen that shows them. */
export function useTnc() {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  return useThisQuestion(useGetTncQuery(locale, { ...onEveryMount, skip: !locale.license || !isReady }));
}
