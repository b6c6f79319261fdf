import { useState } from 'react';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { getLogger } from '#/core/logger/logger';
import { ostrixlayerApi } from '#/core/requests/caches';
import { skipToken } from '#/core/store/hooks';
import { useIsConfigReady, useLocale } from './argument';
import { type Locale, localeParams } from './locale';

export interface AffiliateData {
  affiliateId: string | null;
  trackerId: string | null;
  /** JSON text of `clickId` and `subId`, when the tag names either. */
  bannerId?: string;
}

/** The tag with which an affiliate sent the player, as JSON text. */
interface AffiliateTag {
  btag?: string | null;
}

const affiliateTagApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getBtag: build.query<AffiliateData | null, Locale>({
      query: (locale) => ({
        url: '/player/btag',
        patience: 'late',
        params: localeParams(locale),
      }),
      transformResponse: ({ data }: { data?: { payload?: AffiliateTag[] } }) =>
        parseAffiliateTag(data?.payload?.[0]) ?? null,
      forceRefetch: () => true,
    }),
  }),
});

/** The affiliate who sent the player; the ids are null until a tag with both has arrived. */
export function useAffiliateTracking(): { affiliateData: AffiliateData; isLoading: boolean } {
  const locale = useLocale();
  const isConfigReady = useIsConfigReady();
  const { data, isLoading, error } = affiliateTagApi.useGetBtagQuery(
    isConfigReady && locale.license ? locale : skipToken,
  );

  const [affiliateData, setAffiliateData] = useState<AffiliateData>({ affiliateId: null, trackerId: null });
  if (data && data !== affiliateData) setAffiliateData(data);
  // Each screen asks anew. One that hid its parts for that after a failure would mount them, and so ask, for ever.
  return { affiliateData, isLoading: useShortWait(isLoading && !error) };
}

type Fields = Record<string, unknown>;

export function parseAffiliateTag(tag: AffiliateTag | undefined): AffiliateData | undefined {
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
