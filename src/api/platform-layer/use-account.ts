/*
 * Wraps the generated query and mutation hooks for terms, FAQ, profile, identity checks and
 * withdrawals, filling in what the app already knows: locale, login state and payment provider.
 * The queries are skipped until what they depend on is there, so components can call these hooks
 * at any time. The two wrapped mutations return a pair of an async function and the mutation
 * state.
 */
import { useUserProfile } from '#/api/player/use-profile';
import { PaymentProviders } from '#/constants/payments';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { ofThisPlayer, onEveryMount, useIsConfigReady, useIsLoggedIn, useLocale } from './argument';
import { useGetFaqCategoriesQuery } from './faq';
import { useGetOstrixProfileDataQuery, useSaveKycCheckDetailsMutation } from './player-data';
import { useGetLatestTncVersionQuery, useGetTncActionQuery, useGetTncQuery } from './terms';
import {
  useCancelPendingWithdrawalMutation,
  useGetPendingWithdrawalsQuery,
  type WithdrawalCancellation,
} from './withdrawals';

export function useTnc() {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  // Waits for the configuration as well as the licence, whereas the two hooks below need the
  // licence alone.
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

export function useFAQCategories() {
  const locale = useLocale();
  return useGetFaqCategoriesQuery(locale, { skip: !locale.license });
}

/** Nothing while a request is under way. */
export function useOstrixProfileData(isRefetchedOnMount = false) {
  const { currentData, isFetching } = useGetOstrixProfileDataQuery(undefined, {
    skip: !useIsLoggedIn(),
    refetchOnMountOrArgChange: isRefetchedOnMount,
  });
  // `currentData` alone would still show the old profile during a refetch with the same argument,
  // hence the check of `isFetching`.
  return isFetching ? undefined : currentData;
}

/** Sends nothing unless the operator wants the check kept and it has an id. */
export function useSaveKycCheckDetails() {
  // Flags that have not arrived yet count as off.
  const isEnabled = useFeatureFlags()?.save_kyc_check_details;
  const [saveKycCheckDetails, state] = useSaveKycCheckDetailsMutation();
  // Resolves to undefined when nothing is sent, and rejects when the request fails.
  const save = async (id: string | undefined) =>
    isEnabled && id ? saveKycCheckDetails({ id }).unwrap() : undefined;
  return [save, state] as const;
}

const useWithdrawalProvider = () =>
  useIsBriteAuthFlow().isBriteAuthFlow ? PaymentProviders.PRAGMATIC : PaymentProviders.PIQ;

export function useGetPendingWithdrawals(skip = false) {
  const locale = useLocale();
  const provider = useWithdrawalProvider();
  const isLoggedIn = useIsLoggedIn();
  const profile = useUserProfile();
  // The query waits for a licence, a login and a profile with an `ecrExternalID`; `skip` can hold
  // it back further but cannot force it.
  return ofThisPlayer(
    useGetPendingWithdrawalsQuery(
      { ...locale, provider },
      { skip: skip || !locale.license || !isLoggedIn || !profile?.ecrExternalID },
    ),
  );
}

export function useCancelPendingWithdrawal() {
  const locale = useLocale();
  const provider = useWithdrawalProvider();
  const [cancelPendingWithdrawal, state] = useCancelPendingWithdrawalMutation();
  const cancel = async (withdrawal: WithdrawalCancellation) => {
    // As the function is async, this reaches the caller as a rejected promise, before any request
    // is made.
    if (!locale.license) throw new Error('License is not defined');
    return cancelPendingWithdrawal({ ...locale, provider, ...withdrawal }).unwrap();
  };
  return [cancel, state] as const;
}
