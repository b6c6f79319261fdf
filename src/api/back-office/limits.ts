/*
 * Adds the endpoints that read, set and remove a player's deposit, wager, loss and gameplay
 * limits, and those that pause or close play. Answers to reads are brought into the forms of
 * limit-records, while changes pass a check that throws when the back office refuses. Cache tags
 * join the two sides: a change names the tags of its kind, and the queries that carry them are
 * fetched again. Settings and pauses show no toast from here, and a removal does so only when its
 * caller asks for it.
 */
import type { AxiosResponse } from 'axios';
import { SETTLED_BY_CALLER } from '#/api/pipeline/send-once';
import { LimitTypesPs, type PeriodPs } from '#/constants/limits';
import { type ApiMeta, type BaseQueryArgs, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { type OfPlayer, partnerCredentials, pick, post } from '#/core/requests/post';
import { served } from '#/core/served/read-served';
import { list } from '#/core/served/shapes';
import { logRefusal, type PsResponse, refuseQuietly } from './answer-check';
import { deleteRgLimitResponseInterceptor, limitsResponseInterceptor } from './limit-answers';
import {
  type DepositLimits,
  limitsAnswer,
  type PendingLimit,
  type PsLimit,
  type PsLimitsResponse,
  pendingLimit,
  transformDepositLimitsResponse,
  transformPendingLimits,
} from './limit-records';

type DepositLimit = 'dailyLimit' | 'weeklyLimit' | 'monthlyLimit' | 'annualLimit' | 'lifetimeLimit';

/** In currency units; one period at a time, or several that hold together. Digits are sent as they were typed. */
export interface RgDepositLimitPayload extends OfPlayer, Partial<Record<DepositLimit, number | string>> {
  currency: string;
}

/**
 * Shared by wager, loss and gameplay limits. Each entry is told apart by its days, and for
 * gameplay the value is in minutes, though the currency is still required.
 */
export interface UserLimitsPayload extends OfPlayer {
  ecrCurrency: string;
  limits: Pick<PsLimit, 'days' | 'limitValue'>[];
}

/**
 * Meant for the app alone: removing takes these members out before it builds the body, so they
 * never reach the back office.
 */
export interface RemovalOptions {
  /** The removal is already pending: nothing is sent, and the player reads the reason. */
  prevent?: boolean;
  /**
   * Read only together with displayToast; without it the removal is still held back, but no reason
   * is passed on.
   */
  preventReason?: string;
  /**
   * Governs the toasts for success and refusal too, and counts as false when left out.
   */
  displayToast?: boolean;
}

/**
 * Deposit limits are removed by the name of their period, the other kinds by their number of days.
 */
export type DepositLimitRemoval = OfPlayer & RemovalOptions & { limitTypes: PeriodPs[] };
export type LimitRemoval = OfPlayer & RemovalOptions & { limits: Pick<PsLimit, 'days'>[] };

export interface CooloffPeriodPayload extends OfPlayer {
  rgDuration: number;
  periodUnit: string;
  type: string;
  comments: string;
}

/** Several can be set by one press: whoever sends them tells once what came of it. */
const setting = {
  ...SETTLED_BY_CALLER,
  // Wrapped to pass false, since the check shows toasts by default and three limits set by one
  // press would give three of them. PENDING and SUCCESS both pass; any other status throws the
  // answer with a translated message, which the caller can show.
  responseInterceptor: (answer: AxiosResponse<PsResponse>) => limitsResponseInterceptor(answer, false),
};

/** Whoever asks for a pause tells of a refusal: the limits' own texts speak of amounts. */
const pausing = {
  ...SETTLED_BY_CALLER,
  responseInterceptor: (answer: AxiosResponse<PsResponse>) => {
    try {
      // Returns the answer if it is accepted and throws if it is not, so the log below is written
      // for refusals alone.
      return refuseQuietly(answer);
    } catch (refusal) {
      logRefusal(answer.data);
      // Thrown on, because a swallowed refusal would leave the interceptor returning undefined and
      // the caller without an error to tell of.
      throw refusal;
    }
  },
};

/**
 * Query and transform for the pending changes of one kind. All kinds share one address and differ
 * only by limitType, so each endpoint spreads this and adds its own tag.
 */
const pending = (limitType: string) => ({
  query: post<OfPlayer>('/ecr/ups/getPendingLimitsForUser', {
    patience: 'long',
    body: (player) => ({ ...player, limitType }),
  }),
  // The list is first read by its shape, then the remaining time of each entry is turned into
  // pendingStartsAt. Without a list the result is undefined, not an empty array.
  transformResponse: (answer: unknown, meta?: ApiMeta) =>
    transformPendingLimits(pick('limits', list(pendingLimit))(answer, meta)),
});

/**
 * The first call fixes address, check and kind for an endpoint; the second runs for each removal,
 * as holding back and toasts depend on its arguments. The credentials are spread last, so no
 * member of the body can replace them. Without a limitType, as for deposit limits, that member is
 * undefined and JSON leaves it out. With prevent true and displayToast false, prevented is {
 * reason: undefined }: still set, but silent.
 */
const removing =
  (url: string, check: typeof limitsResponseInterceptor, limitType?: string) =>
  ({ prevent, preventReason, displayToast = false, ...body }: OfPlayer & RemovalOptions): BaseQueryArgs => ({
    url,
    method: 'POST',
    body: { limitType, ...body, ...partnerCredentials },
    prevented: prevent ? { reason: displayToast ? preventReason : undefined } : undefined,
    // The check differs by kind: for deposit limits only SUCCESS passes and is announced as
    // pending, while for the others PENDING passes as well.
    responseInterceptor: (answer) => check(answer, displayToast),
    ...SETTLED_BY_CALLER,
  });

/**
 * Wager, loss and gameplay limits are removed at the same address, so a wrong limitType here would
 * take away limits of another kind.
 */
const removingOfType = (limitType: string) =>
  removing('/ecr/ups/deleteLimitsForUser', limitsResponseInterceptor, limitType);

export const limitsApi = vedidavurEvorurodiBoApi.injectEndpoints({
  // Each kind of limit has one tag for what holds now and one for what is pending. Every setting
  // or removal names both, since it may take effect at once or wait. The deposit query carries
  // both tags because a single answer holds both parts; the other kinds have a query for each.
  endpoints: (build) => ({
    getDepositLimits: build.query<DepositLimits, OfPlayer>({
      query: post('/ecr/rg/getRGDepositLimits', { patience: 'long' }),
      transformResponse: transformDepositLimitsResponse,
      providesTags: ['DEPOSIT_LIMITS', 'DEPOSIT_LIMITS_PENDING'],
    }),
    setRgDepositLimit: build.mutation<PsResponse, RgDepositLimitPayload>({
      query: post('/ecr/rg/setRGDepositLimit', setting),
      invalidatesTags: ['DEPOSIT_LIMITS', 'DEPOSIT_LIMITS_PENDING'],
    }),
    deleteDepositLimit: build.mutation<PsResponse, DepositLimitRemoval>({
      query: removing('/ecr/rg/deleteRGDepositLimit', deleteRgLimitResponseInterceptor),
      invalidatesTags: ['DEPOSIT_LIMITS', 'DEPOSIT_LIMITS_PENDING'],
    }),

    getWagerLimits: build.query<PsLimitsResponse, OfPlayer>({
      query: post('/ecr/ups/getVendorWagerLimitsForECRId', { patience: 'long' }),
      transformResponse: served(limitsAnswer),
      providesTags: ['WAGER_LIMITS'],
    }),
    getPendingWagerLimits: build.query<PendingLimit[] | undefined, OfPlayer>({
      ...pending(LimitTypesPs.WAGER),
      providesTags: ['WAGER_LIMITS_PENDING'],
    }),
    setWagerLimit: build.mutation<PsResponse, UserLimitsPayload>({
      query: post('/ecr/ups/setUserWagerLimits', setting),
      invalidatesTags: ['WAGER_LIMITS', 'WAGER_LIMITS_PENDING'],
    }),
    deleteWagerLimits: build.mutation<PsResponse, LimitRemoval>({
      query: removingOfType(LimitTypesPs.WAGER),
      invalidatesTags: ['WAGER_LIMITS', 'WAGER_LIMITS_PENDING'],
    }),

    getLossLimits: build.query<PsLimitsResponse, OfPlayer>({
      query: post('/ecr/ups/getVendorLossLimitsForECRId', { patience: 'long' }),
      transformResponse: served(limitsAnswer),
      providesTags: ['LOSS_LIMITS'],
    }),
    getPendingLossLimits: build.query<PendingLimit[] | undefined, OfPlayer>({
      ...pending(LimitTypesPs.LOSS),
      providesTags: ['LOSS_LIMITS_PENDING'],
    }),
    setLossLimit: build.mutation<PsResponse, UserLimitsPayload>({
      query: post('/ecr/ups/setUserLossLimits', setting),
      invalidatesTags: ['LOSS_LIMITS', 'LOSS_LIMITS_PENDING'],
    }),
    deleteLossLimits: build.mutation<PsResponse, LimitRemoval>({
      query: removingOfType(LimitTypesPs.LOSS),
      invalidatesTags: ['LOSS_LIMITS', 'LOSS_LIMITS_PENDING'],
    }),

    getGameplayLimits: build.query<PsLimitsResponse, OfPlayer>({
      // Not every market knows them.
      query: post('/ecr/ups/getVendorGameplayTimeLimitsForECRId', {
        patience: 'long',
        responseInterceptor: refuseQuietly,
      }),
      transformResponse: served(limitsAnswer),
      providesTags: ['GAMEPLAY_LIMITS'],
    }),
    getPendingGameplayLimits: build.query<PendingLimit[] | undefined, OfPlayer>({
      ...pending(LimitTypesPs.GAMEPLAY),
      providesTags: ['GAMEPLAY_LIMITS_PENDING'],
    }),
    setGameplayLimit: build.mutation<PsResponse, UserLimitsPayload>({
      query: post('/ecr/ups/setUserGameplayTimeLimits', setting),
      invalidatesTags: ['GAMEPLAY_LIMITS', 'GAMEPLAY_LIMITS_PENDING'],
    }),
    deleteGameplayLimit: build.mutation<PsResponse, LimitRemoval>({
      query: removingOfType(LimitTypesPs.GAMEPLAY),
      invalidatesTags: ['GAMEPLAY_LIMITS', 'GAMEPLAY_LIMITS_PENDING'],
    }),

    setCooloffPeriod: build.mutation<PsResponse, CooloffPeriodPayload>({
      query: post('/ecr/rg/setRGCooloffPeriod', pausing),
    }),
    setRgClosed: build.mutation<PsResponse, OfPlayer & { rgClosed: true }>({
      query: post('/ecr/rg/setRGClosed', pausing),
    }),
  }),
});

/**
 * RTK Query derives these names from the endpoints, so renaming an endpoint renames its hook here
 * and wherever it is used.
 */
export const {
  useGetDepositLimitsQuery,
  useSetRgDepositLimitMutation,
  useDeleteDepositLimitMutation,
  useGetWagerLimitsQuery,
  useGetPendingWagerLimitsQuery,
  useSetWagerLimitMutation,
  useDeleteWagerLimitsMutation,
  useGetLossLimitsQuery,
  useGetPendingLossLimitsQuery,
  useSetLossLimitMutation,
  useDeleteLossLimitsMutation,
  useGetGameplayLimitsQuery,
  useGetPendingGameplayLimitsQuery,
  useSetGameplayLimitMutation,
  useDeleteGameplayLimitMutation,
  useSetCooloffPeriodMutation,
  useSetRgClosedMutation,
} = limitsApi;
