import { useEffect, useState } from 'react';
import { type AffiliateTag, useGetBtagQuery } from '#/api/platform-layer/affiliate-tag';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectIsConfigReady } from '#/core/remote-config/selectors';
import { skipToken, useAppSelector } from '#/core/store/hooks';

export interface AffiliateData {
  affiliateId: string | null;
  trackerId: string | null;
  /** JSON text of `clickId` and `subId`, when the tag names either. */
  bannerId?: string;
}

/** The affiliate who sent the player; the ids are null until a tag with both has arrived. */
export function useAffiliateTracking(): { affiliateData: AffiliateData } {
  const lang = useAppSelector(selectAppLang);
  const license = useAppSelector(selectLegislation);
  const isConfigReady = useAppSelector(selectIsConfigReady);
  const { data: tag } = useGetBtagQuery(isConfigReady && license ? { lang, license } : skipToken);

  const [affiliateData, setAffiliateData] = useState<AffiliateData>({ affiliateId: null, trackerId: null });
  useEffect(() => {
    const parsed = parseAffiliateTag(tag);
    if (parsed) setAffiliateData(parsed);
  }, [tag]);

  return { affiliateData };
}

type Fields = Record<string, unknown>;

export function parseAffiliateTag(tag: AffiliateTag | null | undefined): AffiliateData | undefined {
  if (!tag?.btag || typeof tag.btag !== 'string') return;

  const fields = readFields(tag.btag, tag);
  const affiliateId = firstText(fields.affiliateID, fields.affiliateId);
  const trackerId = firstText(fields.trackerID, fields.trackerId);
  if (!affiliateId || !trackerId) return;

  const banners = [fields.bannerID, fields.bannerId, fields].map(asFields);
  const clickId = firstText(...banners.map((banner) => banner.clickId));
  const subId = firstText(...banners.map((banner) => banner.subId));
  if (!clickId && !subId) return { affiliateId, trackerId };
  return { affiliateId, trackerId, bannerId: JSON.stringify({ clickId, subId }) };
}

function readFields(btag: string, data: AffiliateTag): Fields {
  try {
    return asFields(JSON.parse(btag));
  } catch (error) {
    getLogger().warn('Could not parse affiliate data', { error, data });
    return {};
  }
}

const asFields = (value: unknown): Fields =>
  typeof value === 'object' && value !== null ? (value as Fields) : {};

/** Affiliates write their ids as texts or as numbers. */
function firstText(...values: unknown[]): string | undefined {
  const value = values.find((one) => one !== undefined && one !== null);
  return value === undefined ? undefined : String(value);
}
