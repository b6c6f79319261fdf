import { httpConfigService } from '#/api/config/http-config-service';
import { pathSegment } from '#/api/pipeline/path-segment';
import { OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { clientApi } from '#/core/requests/caches';
import { type UserLocalisation, userLocalisation } from '#/core/requests/records';
import { readServed, served } from '#/core/served/read-served';
import { country, flag, record, type Served, text } from '#/core/served/shapes';

/** Where the caller's IP address is, and what is known against it. */
const geoRecord = record({
  country,
  threat: record({ is_vpn: flag, is_proxy: flag, is_threat: flag }),
});
export type GeoRecord = Served<typeof geoRecord>;

const ocrToken = record({ token: record({ id: text }, ['id']) });
const ocrResults = record({ data: record({ results: record({ status: text }) }) });

export const geoAndOcrApi = clientApi.injectEndpoints({
  endpoints: (build) => ({
    geoLookup: build.query<GeoRecord, void>({
      // Without an answer the app stays open to a country that it does not serve.
      query: () => ({ url: '/verify', patience: 'late' }),
      transformResponse: served(geoRecord),
      forceRefetch: () => true,
    }),
    /** The same during a game, and kept apart: a connection that goes abroad for a while closes the game, not the app. */
    watchConnection: build.query<GeoRecord, void>({
      // The gate waits for the whole try, and asks again by itself.
      query: () => ({ url: '/verify', patience: 'late', retry: 0 }),
      transformResponse: served(geoRecord),
      forceRefetch: () => true,
    }),
    verifyOcrData: build.mutation<{ id: string } | undefined, { token: string }>({
      query: ({ token }) => ({
        url: '/verify/ocrdata',
        patience: 'long',
        headers: { [OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY]: token },
        refreshTokenOn401: false,
      }),
      transformResponse: (answer, meta) => served(ocrToken)(answer, meta).token,
    }),
    getOcrDataResults: build.query<Served<typeof ocrResults>, { id: string }>({
      query: ({ id }) => ({ url: `/verify/ocrdata/results/${pathSegment(id)}`, patience: 'long' }),
      transformResponse: served(ocrResults),
      forceRefetch: () => true,
    }),
  }),
});

export const { useGeoLookupQuery, useVerifyOcrDataMutation, useLazyGetOcrDataResultsQuery } = geoAndOcrApi;

/** An answer that cannot be opened counts as no localisation yet. */
export function openUserLocalisation(answer: unknown): UserLocalisation | null {
  const fail = (message: string, cause: unknown) => {
    getLogger().error(new AppError(message, 'getUserLocalisationError', cause));
    return null;
  };

  if (typeof answer !== 'string' || answer.startsWith('<')) return fail('Invalid response data', answer);
  try {
    return readServed(userLocalisation, JSON.parse(httpConfigService.decrypt(answer)), '/userInfo');
  } catch (failure) {
    return fail('Failed to parse response of clientApi.getUserLocalisation', failure);
  }
}
