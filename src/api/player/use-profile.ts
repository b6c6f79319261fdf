import {
  useGetSubscriptionPreferencesQuery,
  useGetUserBusinessDetailsQuery,
} from '#/api/back-office/profile';
import { coreBackOfficeApi, useUserProfileQuery } from '#/core/requests/core-endpoints';
import { type PlayerQueryOptions, type RefetchOption, useIsPlayerReady } from './query-options';

/** Nothing while a request is under way. */
export function useUserProfile({ refetch = false }: RefetchOption = {}) {
  const { currentData, isFetching } = useUserProfileQuery(undefined, {
    skip: !useIsPlayerReady(),
    refetchOnMountOrArgChange: refetch,
  });
  return isFetching ? undefined : currentData;
}

/** The state of the profile request; never starts it. @public */
export const useUserProfileState = () => coreBackOfficeApi.endpoints.userProfile.useQueryState();

export const useUserBusinessDetails = () =>
  useGetUserBusinessDetailsQuery(undefined, { refetchOnMountOrArgChange: true });

export const useSubscriptionPreferences = ({ skip = false }: Pick<PlayerQueryOptions, 'skip'> = {}) =>
  useGetSubscriptionPreferencesQuery(undefined, { skip });
