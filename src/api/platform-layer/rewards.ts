/*
 * Adds the reward, instant bonus and cashback endpoints to the shared platform-layer API. The
 * queries pass the `data` of an answer through the record shapes before it reaches the cache.
 * Claims and the cashback opt-in go through `callOnce`, which gets the call itself, a request for
 * the matching list and an `isDone` test that reads from that list whether the call took effect.
 * The two cashback mutations then invalidate the `CASHBACK` tag, so a list in use is asked for
 * again.
 */
import { CASHBACK_STATUS } from '#/constants/bonuses';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { flag, id, idAsGiven, list, number, record, type Served, text } from '#/core/served/shapes';
import { Bonus, reward } from './bonus';
import { callOnce, type InDoubt } from './call-once';
import { get, type OstrixResponse, type Page, payloadOf, post, SHOWN_IN_APP } from './calls';
import { type Locale, localeParams } from './locale';

/**
 * Only the three ids are required. Any other member may be missing from an entry, so readers have
 * to cope with undefined.
 */
const cashback = record(
  {
    id,
    name: text,
    title: text,
    content: text,
    terms: text,
    termsTitle: text,
    type: text,
    bonusId: idAsGiven,
    campaignId: idAsGiven,
    status: text,
    expiresAt: text,
    claimExpiresAt: text,
    optInRequired: flag,
    optinAt: text,
    instantClaim: flag,
    isClaimableOfferValid: flag,
    percentageValue: number,
    /** In currency units. */
    progress: record({ eligibleAward: number }),
  },
  ['id', 'bonusId', 'campaignId'],
);
export type Cashback = Served<typeof cashback>;

const instantBonus = record({ id }, ['id']);
export type InstantBonus = Served<typeof instantBonus>;

interface InstantBonusesPage extends Locale {
  page?: number;
  limit?: number;
}

interface BonusOfMarket extends Locale {
  bonusId: Served<typeof idAsGiven>;
}

interface ClaimRequest extends BonusOfMarket {
  offerValue?: number;
}

interface CashbackOffer extends Locale, Pick<Cashback, 'bonusId' | 'campaignId'> {}

/** Its caller tells the player how it ended. */
const claiming = { params: localeParams, showToastOnNetworkError: false, patience: 'once' } as const;
/**
 * The body is picked member by member, which keeps the locale out of it; the locale travels in the
 * query parameters from `claiming`.
 */
const claimReward = post<ClaimRequest>('/reward/claim', {
  body: ({ bonusId, offerValue }) => ({ bonusId, offerValue }),
  ...claiming,
});
const offer = ({ bonusId, campaignId }: CashbackOffer) => ({ bonusId, campaignId });
const claimCashback = post<CashbackOffer>('/cashback/claim', { body: offer, ...claiming });
const joinCashback = post<CashbackOffer>('/cashback/optin', { body: offer, ...claiming });
/**
 * Both ids must agree, and they are compared as strings because either side may hold a number or a
 * text. A claim with bonus 12 and campaign '3' matches an entry with '12' and 3, but not one with
 * '12' and 4.
 */
const isOf = (claim: CashbackOffer) => (one: Record<string, unknown>) =>
  String(one.bonusId) === String(claim.bonusId) && String(one.campaignId) === String(claim.campaignId);

/**
 * Used for the query and for the check after a claim, so both read the same list with the same
 * parameters.
 */
const askForRewards = get<Locale>('/reward', {
  patience: 'long',
  params: (locale) => ({ ...localeParams(locale), targets: SHOWN_IN_APP }),
});
const askForCashback = get<Locale>('/cashback', {
  patience: 'late',
  params: (locale) => ({ ...localeParams(locale), tags: SHOWN_IN_APP }),
});

/**
 * Claiming and dropping a reward leave the cached list alone: on success the callers take the one entry out,
 * on failure they ask for the list again.
 */
export const rewardsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getRewards: build.query<Bonus[], Locale>({
      query: askForRewards,
      // Null data gives an empty list, while data that is no list at all makes the query fail.
      transformResponse: ({ data }: OstrixResponse, meta) => served(list(reward))(data, meta).map(Bonus),
      providesTags: ['REWARDS'],
    }),
    claimReward: build.mutation<null, ClaimRequest & InDoubt>({
      // `isInDoubt` is taken out first, as it steers `callOnce` and is no part of the claim.
      queryFn: ({ isInDoubt, ...claim }, _api, _options, request) =>
        callOnce(request, {
          isInDoubt,
          call: claimReward(claim),
          list: askForRewards(claim),
          // A claimed reward is gone from the list. For bonus 12, a list of '12' and '15' means
          // not done, and one of '15' alone means done; so does an empty list.
          isDone: (rewards) => !rewards.some(({ bonusId }) => String(bonusId) === String(claim.bonusId)),
        }),
    }),
    dropReward: build.mutation<OstrixResponse, BonusOfMarket>({
      query: post<BonusOfMarket>('/reward/forfeit', {
        params: localeParams,
        body: ({ bonusId }) => ({ bonusId }),
        patience: 'once',
      }),
    }),
    getInstantBonuses: build.query<InstantBonus[], InstantBonusesPage>({
      query: get('/instantbonus', {
        patience: 'late',
        // Without a page or limit this asks for the first 100 entries, in one request.
        params: ({ page = 1, limit = 100, ...locale }) => ({
          ...localeParams(locale),
          page,
          limit,
          orderBy: 'exposure:DESC',
          targets: SHOWN_IN_APP,
        }),
      }),
      transformResponse: (answer: OstrixResponse<Page<unknown> | null>, meta) =>
        served(list(instantBonus))(payloadOf(answer), meta),
    }),
    getCashback: build.query<Cashback[], Locale>({
      query: askForCashback,
      transformResponse: ({ data }: OstrixResponse, meta) => served(list(cashback))(data, meta),
      providesTags: ['CASHBACK'],
    }),
    claimCashback: build.mutation<null, CashbackOffer & InDoubt>({
      // The offer counts as claimed when no entry has both its ids and a status that is a key of
      // `CASHBACK_STATUS`.
      queryFn: ({ isInDoubt, ...claim }, _api, _options, request) =>
        callOnce(request, {
          isInDoubt,
          call: claimCashback(claim),
          list: askForCashback(claim),
          // One that has been paid may still be listed.
          isDone: (offers) =>
            !offers.some((one) => isOf(claim)(one) && String(one.status) in CASHBACK_STATUS),
        }),
      invalidatesTags: ['CASHBACK'],
    }),
    cashbackOptIn: build.mutation<null, CashbackOffer & InDoubt>({
      queryFn: ({ isInDoubt, ...joined }, _api, _options, request) =>
        callOnce(request, {
          isInDoubt,
          call: joinCashback(joined),
          list: askForCashback(joined),
          // Unlike a claim, an opt-in needs its entry to be present: an offer missing from the
          // list, or listed without `optinAt`, counts as not joined.
          isDone: (offers) => Boolean(offers.find(isOf(joined))?.optinAt),
        }),
      invalidatesTags: ['CASHBACK'],
    }),
  }),
});

/**
 * `dropReward` has no hook here and is started through `rewardsApi.endpoints`.
 */
export const {
  useGetRewardsQuery,
  useClaimRewardMutation,
  useGetInstantBonusesQuery,
  useGetCashbackQuery,
  useClaimCashbackMutation,
  useCashbackOptInMutation,
} = rewardsApi;
