import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useIsLoggedIn } from './argument';
import { useGetOstrixProfileDataQuery, useSaveKycCheckDetailsMutation } from './player-data';

/** Nothing while a request is under way. */
export function useOstrixProfileData(isRefetchedOnMount = false) {
  const { currentData, isFetching } = useGetOstrixProfileDataQuery(undefined, {
    skip: !useIsLoggedIn(),
    refetchOnMountOrArgChange: isRefetchedOnMount,
  });
  return isFetching ? undefined : currentData;
}

/** Sends nothing unless the operator wants the check kept and it has an id. */
export function useSaveKycCheckDetails() {
  const isEnabled = useFeatureFlags()?.save_kyc_check_details;
  const [saveKycCheckDetails, state] = useSaveKycCheckDetailsMutation();
  const save = async (id: string | undefined) =>
    isEnabled && id ? saveKycCheckDetails({ id }).unwrap() : undefined;
  return [save, state] as const;
}
