import { useEffect } from 'react';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { Promotion } from '#/api/platform-layer/promotion-choice';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { getLogger } from '#/core/logger/logger';
import { useReportMissing } from './use-report-missing';

/** What a new player gets: the one welcome offer that the promotions keep. */
export function useWelcomeOffer() {
  const status = usePromotions();
  const offer = status.data?.find(({ isWelcomeOffer }) => isWelcomeOffer);
  const isMissing = !offer && !status.isLoading && !status.isUninitialized;

  useEffect(() => {
    if (isMissing) getLogger().warn('Could not find a welcome offer');
  }, [isMissing]);

  return [offer, status] as const;
}

/** For a screen that names its offer by id; the offer of the affiliate who sent the player comes first. */
export function useAffiliatedWelcomeOfferWithFallback(fallbackId?: Promotion['id'], skip = false) {
  const { affiliateId } = useAffiliateTracking().affiliateData;
  const affiliateOffer = usePromotions({ skip }).data?.find(
    ({ isWelcomeOffer, affiliateIds }) =>
      isWelcomeOffer && affiliateId && affiliateIds?.includes(affiliateId),
  );
  const isNeeded = !skip && !affiliateOffer;
  const { data, ...status } = usePromotions({
    ids: fallbackId ? [fallbackId] : [],
    skip: !isNeeded || !fallbackId,
  });
  const byId = isNeeded && fallbackId ? data?.[0] : undefined;
  const isPending = Boolean(fallbackId) && (status.isLoading || status.isUninitialized);
  useReportMissing('promotion', fallbackId, isNeeded && !byId && !isPending);

  return [skip ? undefined : (affiliateOffer ?? byId), status] as const;
}
