import { OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import { served } from '#/core/served/read-served';
import type { Served } from '#/core/served/shapes';
import { clientApi, ostrixlayerApi, vedidavurEvorurodiBoApi } from './caches';
import { FOR_PLAYER, post, withProduct } from './post';
import {
  countryStates,
  type UserBalance,
  type UserLocalisation,
  type UserLocalisationPayload,
  type UserProfile,
  userBalance,
  userProfile,
} from './records';

/**
 * The endpoints whose cached answers the selectors of core services read, or that end a session. What
 * an answer has to be like, `api/start.ts` adds.
 */
export const coreClientApi = clientApi.injectEndpoints({
  endpoints: (build) => ({
    getUserLocalisation: build.query<UserLocalisation | null, UserLocalisationPayload>({
      query: (body) => ({
        url: '/userInfo',
        method: 'POST',
        body,
        patience: 'long',
        bypassIsConfigReadyCheck: true,
      }),
    }),
  }),
});

export const coreBackOfficeApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    userProfile: build.query<UserProfile, void>({
      query: post('/ecr/ups/getUserProfile', {
        ...FOR_PLAYER,
        patience: 'long',
        body: withProduct,
        responseInterceptor: false,
      }),
      transformResponse: served(userProfile),
      providesTags: ['USER_PROFILE'],
    }),
    getBalance: build.query<UserBalance, void>({
      query: post('/fund/getBalance', {
        ...FOR_PLAYER,
        patience: 'long',
        body: () => withProduct({ gameData: null, subProductID: 'NONE', fundTypes: 'realcash,freechips' }),
      }),
      transformResponse: served(userBalance),
      providesTags: ['USER_BALANCE'],
    }),
    getStates: build.query<Served<typeof countryStates>, { countryCode?: string }>({
      query: post('/master/getStates', {
        patience: 'long',
        body: ({ countryCode }) => ({ countryCode }),
      }),
      transformResponse: served(countryStates),
    }),
  }),
});

export const coreLayerApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    logout: build.mutation<unknown, { token: string }>({
      query: ({ token }) => ({
        url: '/auth/logout',
        patience: 'once',
        method: 'DELETE',
        headers: { [OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY]: `Bearer ${token}` },
        refreshTokenOn401: false,
        bypassIsConfigReadyCheck: true,
        showToastOnNetworkError: false,
      }),
    }),
  }),
});

export const {
  useUserProfileQuery,
  useLazyUserProfileQuery,
  useGetBalanceQuery,
  useLazyGetBalanceQuery,
  useGetStatesQuery,
} = coreBackOfficeApi;
export const { useGetUserLocalisationQuery } = coreClientApi;
