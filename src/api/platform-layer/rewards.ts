import { SEND_ONCE } from '#/api/pipeline/send-once';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { list } from '#/core/served/shapes';
import { STATUS_READ_BY_CALLER } from './answer-check';
import { Bonus, reward } from './bonus';
import { dataOf, get, type OstrixResponse, payloadOf, post, SHOWN_IN_APP } from './calls';
import { type Locale, localeParams } from './locale';

export interface Cashback {
  id: number | string;
  name?: string;
  title?: string;
  content?: string;
  terms?: string;
  termsTitle?: string;
  type?: string;
  bonusId: number | string;
  campaignId: number | string;
  status: string;
  expiresAt?: string;
  claimExpiresAt?: string;
  optInRequired?: boolean;
  optinAt?: string | null;
  instantClaim?: boolean;
  isClaimableOfferValid?: boolean;
  percentageValue?: number;
  /** In currency units. */
  progress?: { eligibleAward?: number };
}

export interface InstantBonus {
  id: number | string;
  [member: string]: unknown;
}

interface InstantBonusesPage extends Locale {
  page?: number;
  limit?: number;
}

interface BonusOfMarket extends Locale {
  bonusId: number | string;
}

interface ClaimRequest extends BonusOfMarket {
  offerValue?: number;
}

interface CashbackOffer extends Locale {
  bonusId: string;
  campaignId: string;
}

const offer = ({ bonusId, campaignId }: CashbackOffer) => ({ bonusId, campaignId });

/**
 * Claiming and dropping a reward leave the cached list alone: on success the callers take the one entry out,
 * on failure they ask for the list again.
 */
export const rewardsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getRewards: build.query<Bonus[], Locale>({
      query: get('/reward', {
        params: (locale) => ({ ...localeParams(locale), targets: SHOWN_IN_APP }),
      }),
      transformResponse: ({ data }: OstrixResponse, meta) => served(list(reward))(data, meta).map(Bonus),
      providesTags: ['REWARDS'],
    }),
    claimReward: build.mutation<OstrixResponse, ClaimRequest>({
      query: post<ClaimRequest>('/reward/claim', {
        params: localeParams,
        body: ({ bonusId, offerValue }) => ({ bonusId, offerValue }),
        ...SEND_ONCE,
        ...STATUS_READ_BY_CALLER,
      }),
    }),
    dropReward: build.mutation<OstrixResponse, BonusOfMarket>({
      query: post<BonusOfMarket>('/reward/forfeit', {
        params: localeParams,
        body: ({ bonusId }) => ({ bonusId }),
        ...SEND_ONCE,
      }),
    }),
    getInstantBonuses: build.query<InstantBonus[], InstantBonusesPage>({
      query: get('/instantbonus', {
        params: ({ page = 1, limit = 100, ...locale }) => ({
          ...localeParams(locale),
          page,
          limit,
          orderBy: 'exposure:DESC',
          targets: SHOWN_IN_APP,
        }),
      }),
      transformResponse: payloadOf<InstantBonus>,
    }),
    getCashback: build.query<Cashback[], Locale>({
      query: get('/cashback', {
        params: (locale) => ({ ...localeParams(locale), tags: SHOWN_IN_APP }),
        showToastOnNetworkError: false,
      }),
      transformResponse: dataOf<Cashback[]>,
      providesTags: ['CASHBACK'],
    }),
    claimCashback: build.mutation<OstrixResponse, CashbackOffer>({
      query: post('/cashback/claim', { params: localeParams, body: offer, ...SEND_ONCE }),
      invalidatesTags: ['CASHBACK'],
    }),
    cashbackOptIn: build.mutation<OstrixResponse, CashbackOffer>({
      query: post('/cashback/optin', { params: localeParams, body: offer, ...SEND_ONCE }),
      invalidatesTags: ['CASHBACK'],
    }),
  }),
});

export const {
  useGetRewardsQuery,
  useClaimRewardMutation,
  useDropRewardMutation,
  useGetInstantBonusesQuery,
  useGetCashbackQuery,
  useClaimCashbackMutation,
  useCashbackOptInMutation,
} = rewardsApi;
