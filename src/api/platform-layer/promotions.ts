import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { anything, type Id, id, list, number, record, type Served, text } from '#/core/served/shapes';
import { dataOf, get, type OstrixResponse, type Page, payloadOf, version } from './calls';
import { dashboard } from './dashboard';
import { type Locale, localeParams } from './locale';
import { choosePromotions, type Promotion, promotion } from './promotion-choice';

const bannerElement = record({ id, type: text, position: number, content: anything }, ['type']);
export type BannerElement = Served<typeof bannerElement>;

/** One slide, made of the elements in their order. */
const bannerItem = record({ items: list(bannerElement), affiliateIds: list(text) }, ['items']);
export type BannerItem = Served<typeof bannerItem>;

const banner = record({ id, slug: text, bannerItems: list(bannerItem) }, ['id', 'bannerItems']);
export type Banner = Served<typeof banner>;

interface PromotionsRequest extends Locale {
  tags?: string[];
  ids?: Id[];
  /** Not sent: the answer is filtered by it. */
  isLoggedIn: boolean;
  affiliateId?: string | null;
  page?: number;
  limit?: number;
  type?: number;
}

interface BannersRequest extends Locale {
  ids?: Id[];
  affiliateId?: string | null;
}

export const promotionsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getDashboard: build.query<Served<typeof dashboard>, Locale>({
      query: get('/dashboard', { patience: 'long', params: localeParams, showToastOnNetworkError: false }),
      transformResponse: (answer: OstrixResponse, meta) => served(dashboard)(dataOf(answer), meta),
    }),
    getPromotions: build.query<Promotion[], PromotionsRequest>({
      query: get('/promotions', {
        patience: 'long',
        params: ({ tags = [], ids, page = 1, limit = 20, type = 0, affiliateId, ...rest }) => ({
          ...localeParams(rest),
          tags: tags.join(','),
          ids: ids?.length ? ids.join(',') : undefined,
          page,
          limit,
          type,
          affiliateIds: affiliateId,
        }),
        headers: version(3),
      }),
      transformResponse: (answer: OstrixResponse<Page<unknown>>, meta, request) =>
        choosePromotions(served(list(promotion))(payloadOf(answer), meta), request),
      providesTags: ['PROMOTIONS'],
    }),
    getBanners: build.query<Banner[], BannersRequest>({
      query: get('/banners', {
        patience: 'long',
        params: ({ ids, affiliateId, ...locale }) => ({
          ...localeParams(locale),
          affiliateIds: affiliateId,
          ids: ids?.join(','),
        }),
        showToastOnNetworkError: false,
      }),
      transformResponse: (answer: OstrixResponse<Page<unknown>>, meta) =>
        served(list(banner))(payloadOf(answer), meta).filter(({ bannerItems }) => bannerItems.length),
    }),
  }),
});

export const { useGetDashboardQuery, useGetPromotionsQuery, useGetBannersQuery } = promotionsApi;
