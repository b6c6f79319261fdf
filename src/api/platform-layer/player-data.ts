import type { MultiFactorAuthType } from '#/constants/app';
import { ostrixlayerApi } from '#/core/requests/caches';
import { del, get, type OstrixResponse, post } from './calls';

/** What the platform layer itself keeps of a player; the person's data is at the back office. */
export interface OstrixProfile {
  authenticatorType?: MultiFactorAuthType | null;
  enableTwoFactorAuthentication?: boolean;
}

export interface CustomPlayerData {
  meta?: { custom?: Record<string, unknown> };
}

export const playerDataApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getOstrixProfileData: build.query<OstrixResponse<OstrixProfile>, void>({
      query: get('/player/profile', { patience: 'long' }),
      providesTags: ['OSTRIX-PROFILE-DATA'],
    }),
    getCustomPlayerData: build.query<OstrixResponse<CustomPlayerData>, void>({
      query: get('/player/profile/custom', { patience: 'late' }),
      providesTags: ['CUSTOM_PLAYER_DATA'],
      keepUnusedDataFor: 0,
    }),
    saveCustomPlayerData: build.mutation<OstrixResponse, { data: Record<string, unknown> }>({
      query: post('/player/profile/custom', { patience: 'long', body: ({ data }) => ({ data }) }),
      invalidatesTags: ['CUSTOM_PLAYER_DATA'],
    }),
    removeCustomPlayerData: build.mutation<OstrixResponse, { path: string }>({
      query: del('/player/profile/custom', { patience: 'long', body: ({ path }) => ({ path }) }),
      invalidatesTags: ['CUSTOM_PLAYER_DATA'],
    }),
    saveKycCheckDetails: build.mutation<OstrixResponse, { id: string }>({
      query: post('/player/notes/ontario-kyc-check', { body: ({ id }) => ({ id }), patience: 'once' }),
    }),
  }),
});

export const {
  useGetOstrixProfileDataQuery,
  useGetCustomPlayerDataQuery,
  useSaveCustomPlayerDataMutation,
  useRemoveCustomPlayerDataMutation,
  useSaveKycCheckDetailsMutation,
} = playerDataApi;
