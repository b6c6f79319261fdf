import type { ACCEPT_SILENTLY, DO_NOTHING, SHOW, SHOW_AND_CONFIRM } from '#/constants/app';
import { ostrixlayerApi } from '#/core/requests/caches';
import { get, type OstrixResponse, post } from './calls';
import { type Locale, localeParams } from './locale';

export interface Terms {
  /** The current version. */
  id: string | number;
  /** HTML. */
  content: string;
  /** A path under the static-files origin. */
  link: string;
  /** What to do about a player who has not acknowledged this version. */
  action: typeof SHOW | typeof SHOW_AND_CONFIRM | typeof ACCEPT_SILENTLY | typeof DO_NOTHING;
}

/** Each reader asks for the terms anew and keeps one member of them. */
const termsMember = <Member extends keyof Terms>(member: Member) => ({
  query: get<Locale>('/brand/tnc', { params: localeParams }),
  transformResponse: ({ data }: OstrixResponse<Terms>) => data[member],
});

export const termsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getTnc: build.query<Terms['content'], Locale>({
      ...termsMember('content'),
      forceRefetch: () => true,
    }),
    getTnCDownloadLink: build.query<Terms['link'], Locale>(termsMember('link')),
    getLatestTncVersion: build.query<Terms['id'], Locale>({
      ...termsMember('id'),
      forceRefetch: () => true,
    }),
    getTncAction: build.query<Terms['action'], Locale>({
      ...termsMember('action'),
      forceRefetch: () => true,
    }),
    /** Fails with 404 for a player who has not acknowledged the version. */
    getTncStatus: build.query<OstrixResponse<{ ack: boolean }>, { tnc: Terms['id']; license: string }>({
      query: get('/player/tnc/ack', {
        params: ({ tnc, license }) => ({ tnc, license }),
        showToastOnNetworkError: false,
        skipLogger: ({ status }) => status === 404,
      }),
      providesTags: ['TNC_STATUS'],
      forceRefetch: () => true,
    }),
    acknowledgeTnc: build.mutation<OstrixResponse, { tnc: Terms['id'] }>({
      query: post('/player/tnc/ack', { body: ({ tnc }) => ({ tnc }) }),
      invalidatesTags: ['TNC_STATUS'],
    }),
  }),
});

export const {
  useGetTncQuery,
  useGetLatestTncVersionQuery,
  useGetTncActionQuery,
  useAcknowledgeTncMutation,
} = termsApi;
