import { useEffect } from 'react';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { Promotion } from '#/api/platform-layer/promotion-choice';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';

/** What a new player gets; the offer of the affiliate who sent them comes first. */
export function useWelcomeOffer() {
  const [affiliateOffer, status] = useAffiliatedWelcomeOffer();
  const offer = affiliateOffer ?? status.data?.find(({ isWelcomeOffer }) => isWelcomeOffer);
  const isMissing = !offer && !status.isLoading && !status.isUninitialized;

  useEffect(() => {
    if (isMissing) getLogger().warn('Could not find a welcome offer');
  }, [isMissing]);

  return [offer, status] as const;
}

/** For a screen that names its offer by id. */
export function useAffiliatedWelcomeOfferWithFallback(fallbackId?: Promotion['id'], skip = false) {
  const [affiliateOffer] = useAffiliatedWelcomeOffer(skip);
  const isNeeded = !skip && !affiliateOffer;
  const { data, ...status } = usePromotions({
    ids: fallbackId ? [fallbackId] : [],
    skip: !isNeeded || !fallbackId,
  });
  const byId = isNeeded && fallbackId ? data?.[0] : undefined;
  const isMissing = isNeeded && !byId && (!fallbackId || (!status.isLoading && !status.isUninitialized));

  useEffect(() => {
    if (!isMissing) return;
    if (fallbackId) getLogger().warn('Could not find a promotion by id', { promotionId: fallbackId });
    else {
      getLogger().error(
        new AppError(
          'Unable to get promotion by id, missing fallback id',
          'UseWelcomeBannerWithFallbackError',
        ),
      );
    }
  }, [isMissing, fallbackId]);

  return [skip ? undefined : (affiliateOffer ?? byId), status] as const;
}

function useAffiliatedWelcomeOffer(skip = false) {
  const { affiliateId } = useAffiliateTracking().affiliateData;
  const status = usePromotions({ skip });
  const offer =
    skip || !affiliateId
      ? undefined
      : status.data?.find(
          ({ isWelcomeOffer, affiliateIds }) => isWelcomeOffer && affiliateIds?.includes(affiliateId),
        );
  return [offer, status] as const;
}
