import { useEffect, useState } from 'react';
import { useAffiliateTracking } from '#/api/platform-layer/affiliate-tag';
import type { Banner } from '#/api/platform-layer/promotions';
import { useBanners } from '#/api/platform-layer/use-promotions';
import { getLogger } from '#/core/logger/logger';
import { useWelcomePageConfig } from '#/core/static-config/hooks';
import { useReportMissing } from './use-report-missing';

/** The market's welcome banner; that of the affiliate who sent the visitor comes first. */
export function useWelcomeBanner() {
  const [affiliateBanner, { banners, isLoading: areBannersLoading, ...status }] = useAffiliatedBanner();
  const { data: welcomePageConfig, isLoading, isUninitialized } = useWelcomePageConfig();
  const slug = welcomePageConfig?.welcome_banner_slug;
  const isKnown = Boolean(welcomePageConfig && banners);
  const configured = slug ? banners?.find((banner) => banner.slug === slug) : undefined;

  useEffect(() => {
    if (affiliateBanner || !isKnown || configured) return;
    if (slug) getLogger().warn('Could not find welcome banner by slug', { slug, banners });
    else getLogger().warn('Missing welcome banner slug in welcome-page config', { welcomePageConfig });
  }, [affiliateBanner, banners, welcomePageConfig, isKnown, configured, slug]);

  const banner = affiliateBanner ?? (isKnown ? configured : undefined);
  const isAwaited = areBannersLoading || isLoading || isUninitialized;
  // With an affiliate's tag that comes late the banners are asked for anew: the one that is shown stays meanwhile.
  const [shown, setShown] = useState<Banner>();
  if (!isAwaited && banner && banner !== shown) setShown(banner);
  return [banner ?? shown, { ...status, isLoading: isAwaited && !shown }] as const;
}

/** For a screen that names its banner by id. */
export function useWelcomeBannerWithFallback(fallbackId?: Banner['id'], skip = false) {
  const [affiliateBanner, { banners, ...status }] = useAffiliatedBanner(skip);
  const byId = fallbackId ? banners?.find(({ id }) => id === fallbackId) : undefined;
  useReportMissing('banner', fallbackId, !skip && !affiliateBanner && !byId && !status.isLoading);

  return [skip ? undefined : (affiliateBanner ?? byId), status] as const;
}

function useAffiliatedBanner(skip = false) {
  const { affiliateData, isLoading: isAffiliateLoading } = useAffiliateTracking();
  const { data: banners, isLoading, isUninitialized, ...status } = useBanners({ skip });
  const { affiliateId } = affiliateData;
  const banner =
    skip || !affiliateId
      ? undefined
      : banners?.find(({ bannerItems }) =>
          bannerItems.some((slide) => slide?.affiliateIds?.includes(affiliateId)),
        );
  return [
    banner,
    { ...status, banners, isLoading: !skip && (isAffiliateLoading || isLoading || isUninitialized) },
  ] as const;
}
