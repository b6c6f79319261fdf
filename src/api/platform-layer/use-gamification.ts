import { BRAND_LOWERCASE } from '#/constants/brand';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useThisQuestion } from '#/core/requests/use-this-question';
import type { Id } from '#/core/served/shapes';
import { skipToken } from '#/core/store/hooks';
import { olderThan, onEveryMount, useIsConfigReady, useLocale } from './argument';
import {
  useGetEligibleRafflesQuery,
  useGetEligibleSplashGamesQuery,
  useGetHallOfFameQuery,
  useGetPrizeListsQuery,
  useGetRaffleStateQuery,
  useGetTournamentRankingQuery,
  useGetTournamentsQuery,
  useStartSplashGameMutation,
} from './gamification';
import type { PrizeList } from './gamification-records';

export function useEligibleRaffles({ skip = false } = {}) {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  return useThisQuestion(
    useGetEligibleRafflesQuery(locale, {
      ...olderThan(15),
      skip: skip || !locale.license || !isReady,
    }),
  );
}

export function useRaffleState(raffleId: Id) {
  const locale = useLocale();
  return useThisQuestion(
    useGetRaffleStateQuery({ ...locale, raffleId }, { ...onEveryMount, skip: !locale.license }),
  );
}

export function useEligibleSplashGames() {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  return useThisQuestion(useGetEligibleSplashGamesQuery(locale, { skip: !locale.license || !isReady }));
}

/** Starting gives nothing while the legislation is unknown. */
export function useGetSplashGamesLaunchInfo() {
  const locale = useLocale();
  const [startSplashGame, state] = useStartSplashGameMutation();
  const start = async (id: Id) => (locale.license ? startSplashGame({ id, ...locale }).unwrap() : undefined);
  return [start, state] as const;
}

export function useHallOfFame({ skip = false } = {}) {
  const locale = useLocale();
  const flags = useFeatureFlags();
  return useThisQuestion(
    useGetHallOfFameQuery(locale, {
      ...onEveryMount,
      skip: skip || !locale.license || !flags?.hall_of_fame,
    }),
  );
}

export function useTournaments({ skip = false } = {}) {
  const locale = useLocale();
  const flags = useFeatureFlags();
  return useThisQuestion(
    useGetTournamentsQuery(locale, {
      ...onEveryMount,
      skip: skip || !locale.license || !flags?.tournaments,
    }),
  );
}

export const useGetTournamentRanking = (tournamentId: Id | undefined, { skip = false } = {}) =>
  useThisQuestion(
    useGetTournamentRankingQuery(tournamentId && !skip ? { tournamentId } : skipToken, onEveryMount),
  );

export function useGetPrizeLists(prizeListId: Id | null | undefined, { skip = false } = {}) {
  const locale = useLocale();
  const query = useThisQuestion(
    useGetPrizeListsQuery(
      locale.license && Number(prizeListId) && !skip ? { ...locale, ids: [Number(prizeListId)] } : skipToken,
      onEveryMount,
    ),
  );
  const answer = query.data;
  const data = {
    status: answer?.status,
    timestamp: answer?.timestamp,
    data: (answer?.data ?? []).map(withOwnPrizes),
  };
  return { ...query, data };
}

/** One list serves several brands; a rank without a prize of ours stays, empty. */
const withOwnPrizes = ({ positions = {}, ...list }: PrizeList): PrizeList => ({
  ...list,
  positions: Object.fromEntries(
    Object.entries(positions).map(([rank, prizes]) => [
      rank,
      Object.fromEntries(
        Object.entries(prizes).filter(([, { tenantName }]) => tenantName?.toLowerCase() === BRAND_LOWERCASE),
      ),
    ]),
  ),
});
