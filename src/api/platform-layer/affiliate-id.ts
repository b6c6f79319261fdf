import { skipToken } from '#/core/store/hooks';
import { useGetBtagQuery } from './affiliate-tag';
import { useIsConfigReady, useLocale } from './argument';

/** The affiliate who sent the visitor, as far as the tag names one. */
export function useTrackedAffiliateId(): string | undefined {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  const { data: tag } = useGetBtagQuery(isReady && locale.license ? locale : skipToken);
  return readAffiliateId(tag?.btag);
}

function readAffiliateId(btag: string | null | undefined): string | undefined {
  try {
    const { affiliateID, affiliateId, trackerID, trackerId } = JSON.parse(btag || '{}') ?? {};
    const id = affiliateID ?? affiliateId;
    return id && (trackerID ?? trackerId) ? String(id) : undefined;
  } catch {
    return undefined;
  }
}
