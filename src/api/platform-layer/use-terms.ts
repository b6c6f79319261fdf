import { onEveryMount, useIsConfigReady, useLocale } from './argument';
import { useGetLatestTncVersionQuery, useGetTncActionQuery, useGetTncQuery } from './terms';

export function useTnc() {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  return useGetTncQuery(locale, { ...onEveryMount, skip: !locale.license || !isReady });
}

export function useLatestTncVersion() {
  const locale = useLocale();
  return useGetLatestTncVersionQuery(locale, { ...onEveryMount, skip: !locale.license });
}

export function useTncAction() {
  const locale = useLocale();
  return useGetTncActionQuery(locale, { ...onEveryMount, skip: !locale.license });
}
