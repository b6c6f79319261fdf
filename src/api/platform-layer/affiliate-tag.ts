import { ostrixlayerApi } from '#/core/requests/caches';
import { type Locale, localeParams } from './locale';

/** The tag with which an affiliate sent the player, as JSON text. */
export interface AffiliateTag {
  btag?: string | null;
}

const affiliateTagApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getBtag: build.query<AffiliateTag | null, Locale>({
      query: (locale) => ({
        url: '/player/btag',
        params: localeParams(locale),
        showToastOnNetworkError: false,
      }),
      transformResponse: ({ data }: { data?: { payload?: AffiliateTag[] } }) => data?.payload?.[0] ?? null,
      forceRefetch: () => true,
    }),
  }),
});

export const { useGetBtagQuery } = affiliateTagApi;
