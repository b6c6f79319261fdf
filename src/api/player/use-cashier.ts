import { useGetActiveBonusListForECRQuery } from '#/api/back-office/bonuses';
import {
  useGetDepositsForUserQuery,
  useGetPendingCashoutsQuery,
  useGetPlayerSummaryQuery,
} from '#/api/back-office/funds';
import { useGetUserTagsQuery } from '#/api/back-office/verification';
import { TXN_STATUS } from '#/constants/bonuses';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { selectAccountCreatedDate } from '#/core/player/selectors';
import {
  selectCreditCheckAssociatedTags,
  selectIsCreditCheckRequired,
  selectStaticCashierDisabledByTags,
  selectStaticDepositDisabledByTags,
} from '#/core/remote-config/selectors';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { skipToken, useAppSelector } from '#/core/store/hooks';
import { formatCurrency } from '#/core/translation/currency';
import { inSeconds } from '#/core/utils/dates';
import { parsePocketBalance } from './balance';
import { checkCashierAvailability } from './cashier-availability';
import {
  howFresh,
  type PlayerQueryOptions,
  type RefetchOption,
  useAskingPlayer,
  useIsPlayerReady,
  usePlayerId,
} from './query-options';

export const useUserTags = ({ refetch }: RefetchOption = {}) =>
  useThisQuestion(useGetUserTagsQuery(useAskingPlayer({ skip: !useIsPlayerReady() }), howFresh({ refetch })));

export function useCheckCashierAvailability({ refetch = 5 }: RefetchOption = {}) {
  const tags = useUserTags({ refetch });
  const rules = {
    cashierRule: useAppSelector(selectStaticCashierDisabledByTags),
    depositRule: useAppSelector(selectStaticDepositDisabledByTags),
    isCreditCheckRequired: useAppSelector(selectIsCreditCheckRequired),
    creditCheckTags: useAppSelector(selectCreditCheckAssociatedTags),
  };
  return { ...tags, ...checkCashierAvailability(rules, tags.currentData) };
}

export const useActiveBonuses = ({ refetch = false }: RefetchOption = {}) =>
  useGetActiveBonusListForECRQuery(undefined, {
    skip: !useAppSelector(selectIsLoggedIn),
    refetchOnMountOrArgChange: refetch,
  });

export const useGetPendingCashouts = (options?: PlayerQueryOptions) =>
  useThisQuestion(useGetPendingCashoutsQuery(useAskingPlayer(options), howFresh(options)));

export const useGetPlayerSummary = ({ skip, refetch = true }: PlayerQueryOptions = {}) =>
  useThisQuestion(useGetPlayerSummaryQuery(useAskingPlayer({ skip }), howFresh({ refetch })));

export const useNetDepositAmount = (options?: RefetchOption) =>
  useGetPlayerSummary(options).currentData?.successfulDepositAmountEcrCurrency;

/** The first page of deposits since the account was opened; nothing for the first seconds of a request. */
export function useGetDepositsForUser({ skip = false, refetch = false }: PlayerQueryOptions = {}) {
  const ecrExternalId = usePlayerId();
  const createdAt = useAppSelector(selectAccountCreatedDate);
  const { currentData, isFetching } = useThisQuestion(
    useGetDepositsForUserQuery(
      ecrExternalId && createdAt && !skip ? { ecrExternalId, startDate: inSeconds(createdAt) } : skipToken,
      { refetchOnMountOrArgChange: refetch },
    ),
  );
  return useShortWait(isFetching) ? undefined : currentData;
}

export function useTotalPendingDepositsWithCurrencySymbol(options?: PlayerQueryOptions): string | undefined {
  const deposits = useGetDepositsForUser(options);
  const symbol = useUserCurrencySymbol();
  const pending = deposits
    ?.filter(({ txnStatus }) => txnStatus === TXN_STATUS.PENDING)
    .reduce((total, { initialAmount }) => total + initialAmount, 0);
  return pending ? formatCurrency(parsePocketBalance(pending), symbol) : undefined;
}
