import { type BaseQueryFn, createApi } from '@reduxjs/toolkit/query/react';
import type { AxiosProgressEvent, AxiosResponse, CancelToken, Method } from 'axios';
import type { TranslationKey } from '#/constants/translation-keys';

/**
 * Whether the player waits for this answer alone. It decides how long the pipeline tries, and whether a failure brings a
 * notice or the maintenance page.
 */
export type Patience =
  /** They do: it is asked for again and again, and a failure is told. */
  | 'long'
  /**
   * They do not: it is asked for as long and as often, but quietly, and its answer is used when it comes. A screen that
   * would wait for it bounds its own waiting, by `useShortWait` or `waitShortly`; a protection is waited for.
   */
  | 'late'
  /** Only where a late answer is of no use, as with the check of a field: one quiet try of a few seconds. */
  | 'short'
  /** The call may have taken effect although its answer is lost, so it is never sent twice: payments, claims, codes. */
  | 'once';

/** What an endpoint may ask of the request pipeline for one call. */
export interface BaseQueryArgs {
  url: string;
  /** Each member below that is given changes a single point of it. */
  patience: Patience;
  method?: Method;
  body?: unknown;
  params?: Record<string, unknown>;
  headers?: Record<string, string | boolean>;
  /** Attempt time-out in milliseconds. */
  timeout?: number;
  /** Retries allowed for this call; 0 for calls that must not take effect twice. */
  retry?: number;
  showToastOnNetworkError?: boolean;
  /** Translation key that replaces the text of the failure toast. */
  toastNetworkErrorMessage?: TranslationKey;
  skipLogger?: boolean | ((failure: ApiErrorResult) => boolean);
  skipSessionPing?: boolean;
  refreshTokenOn401?: boolean;
  bypassIsConfigReadyCheck?: boolean;
  bypassMaintenanceMode?: boolean;
  /** Replaces the cache's own check of the answer; false switches it off. */
  responseInterceptor?: ResponseInterceptor | false;
  /** Present on a call that must not be sent; the player reads the reason. */
  prevented?: { reason?: string };
  onUploadProgress?: (event: AxiosProgressEvent) => void;
  cancelToken?: CancelToken;
}

export type ResponseInterceptor = (response: AxiosResponse) => AxiosResponse;

/** `status` is 0 when no answer arrived, the call was never sent, or what arrived as a success was a refusal. */
export interface ApiErrorResult {
  status: number;
  data?: unknown;
  /** Somebody has decided: there is nothing to look up and no use in asking again. */
  isRefused?: true;
}

export type ApiMeta = Omit<AxiosResponse, 'data'>;
export type ApiBaseQuery = BaseQueryFn<BaseQueryArgs, unknown, ApiErrorResult, object, ApiMeta>;

/**
 * The caches exist as soon as the store does; the pipelines that fill them lie above it and are bound when
 * the app starts. A call that comes earlier fails like any other call that could not be sent.
 */
const baseQueries = new Map<string, ApiBaseQuery>();

export function bindBaseQuery(cache: { reducerPath: string }, baseQuery: ApiBaseQuery): void {
  baseQueries.set(cache.reducerPath, baseQuery);
}

function boundBaseQuery(reducerPath: string): ApiBaseQuery {
  return (args, api, extraOptions) =>
    baseQueries.get(reducerPath)?.(args, api, extraOptions) ?? {
      error: { status: 0, data: `No request pipeline for ${reducerPath}` },
    };
}

/** Of an answer that cannot be read; its status says that there is none to go by. */
const catchSchemaFailure = ({ message }: Error): ApiErrorResult => ({ status: 0, data: message });

/** By default the library waits until no other request of the cache is open, and one that hangs stays open for long. */
const CHANGES_SHOW_AT_ONCE = { invalidationBehavior: 'immediately' } as const;

/** What the platform layer keeps for a single player. */
export const PLATFORM_LAYER_TAGS = [
  'REWARDS',
  'LAST_PLAYED_GAMES',
  'PROMOTIONS',
  'RAFFLES',
  'RAFFLE_STATE',
  'OSTRIX-PROFILE-DATA',
  'TNC_STATUS',
  'SPLASH_GAMES',
  'CASHBACK',
  'PENDING_WITHDRAWALS',
  'ALL_TIME_HIGHS',
  'HALL_OF_FAME',
  'TOURNAMENTS',
  'CUSTOM_PLAYER_DATA',
] as const;

/** Platform layer: login, games, promotions and rewards. */
export const ostrixlayerApi = createApi({
  reducerPath: 'api.ostrixlayer',
  baseQuery: boundBaseQuery('api.ostrixlayer'),
  catchSchemaFailure,
  tagTypes: PLATFORM_LAYER_TAGS,
  ...CHANGES_SHOW_AT_ONCE,
  endpoints: () => ({}),
});

/** Static files: configuration, translations, pages and lobby layouts. */
export const s3Api = createApi({
  reducerPath: 'api.s3',
  baseQuery: boundBaseQuery('api.s3'),
  catchSchemaFailure,
  keepUnusedDataFor: 30,
  endpoints: () => ({}),
});

/** Player-account back office: profile, balance, limits and payments. */
export const vedidavurEvorurodiBoApi = createApi({
  reducerPath: 'api.vedidavurEvorurodiBo',
  baseQuery: boundBaseQuery('api.vedidavurEvorurodiBo'),
  catchSchemaFailure,
  refetchOnReconnect: false,
  ...CHANGES_SHOW_AT_ONCE,
  tagTypes: [
    'SUBSCRIPTION_PREFS',
    'USER_PROFILE',
    'USER_TAGS',
    'USER_BUSINESS_DETAILS',
    'USER_BALANCE',
    'USER_DEPOSITS',
    'USER_VERIFICATION_STATUS',
    'ACTIVE_BONUS_LIST',
    'BONUS_HISTORY',
    'DEPOSIT_LIMITS',
    'WAGER_LIMITS',
    'LOSS_LIMITS',
    'GAMEPLAY_LIMITS',
    'DEPOSIT_LIMITS_PENDING',
    'WAGER_LIMITS_PENDING',
    'LOSS_LIMITS_PENDING',
    'GAMEPLAY_LIMITS_PENDING',
  ],
  endpoints: () => ({}),
});

/** The front end's own small API: player localisation, IP lookup, identity check. */
export const clientApi = createApi({
  reducerPath: 'api.client',
  baseQuery: boundBaseQuery('api.client'),
  catchSchemaFailure,
  endpoints: () => ({}),
});
