import { usePlayerId } from '#/api/player/query-options';
import { selectUserProfile } from '#/core/player/selectors';
import { targetTag } from '#/core/requests/content-tags';
import { useThisQuestion } from '#/core/requests/use-this-question';
import type { Id } from '#/core/served/shapes';
import { useAppSelector } from '#/core/store/hooks';
import { useAffiliateTracking } from './affiliate-tag';
import { olderThan, useIsConfigReady, useIsLoggedIn, useLocale } from './argument';
import { useGetBannersQuery, useGetDashboardQuery, useGetPromotionsQuery } from './promotions';

interface Selection {
  ids?: Id[];
  skip?: boolean;
}

export function useDashboard({ skip = false } = {}) {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  const isLoggedIn = useIsLoggedIn();
  const playerId = usePlayerId();
  return useThisQuestion(
    useGetDashboardQuery(locale, {
      ...olderThan(15),
      skip: skip || !locale.license || !isReady || !isLoggedIn || !playerId,
    }),
  );
}

export function usePromotions({
  ids,
  skip = false,
  isFresh = false,
}: Selection & { isFresh?: boolean } = {}) {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  const isLoggedIn = useIsLoggedIn();
  const profile = useAppSelector(selectUserProfile);
  const { affiliateData } = useAffiliateTracking();
  const affiliateId = profile?.ecrExternalID ? profile.affiliateId : affiliateData.affiliateId;

  return useThisQuestion(
    useGetPromotionsQuery(
      {
        ...locale,
        tags: [targetTag('ALL'), targetTag(isLoggedIn ? 'LOGGED_IN' : 'LOGGED_OUT')],
        ...(ids?.length && { ids }),
        isLoggedIn,
        ...(affiliateId && { affiliateId }),
      },
      // The cards of the home keep their answer for a whole login.
      { ...(isFresh && olderThan(15)), skip: skip || !locale.license || !isReady },
    ),
  );
}

export function useBanners({ ids, skip = false }: Selection = {}) {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  const { affiliateId } = useAffiliateTracking().affiliateData;
  return useThisQuestion(
    useGetBannersQuery(
      { ...locale, ids, ...(affiliateId && { affiliateId }) },
      { skip: skip || !locale.license || !isReady },
    ),
  );
}
