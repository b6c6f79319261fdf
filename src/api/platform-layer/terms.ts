import type { ACCEPT_SILENTLY, DO_NOTHING, SHOW, SHOW_AND_CONFIRM } from '#/constants/app';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { idAsGiven, record, type Served, text, word } from '#/core/served/shapes';
import { get, type OstrixResponse, post } from './calls';
import { type Locale, localeParams } from './locale';

type Action = typeof SHOW | typeof SHOW_AND_CONFIRM | typeof ACCEPT_SILENTLY | typeof DO_NOTHING;

const terms = record(
  {
    /** The current version. */
    id: idAsGiven,
    /** HTML. */
    content: text,
    /** The same as a document: a path under the static-files origin. */
    link: text,
    /** What to do about a player who has not acknowledged this version. */
    action: word<Action>(),
  },
  ['id'],
);
export type Terms = Served<typeof terms>;

export const termsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    /** All of it in one answer: whoever acknowledges a version must have been shown that version's text. */
    getTnc: build.query<Terms, Locale>({
      query: get('/brand/tnc', { patience: 'long', params: localeParams }),
      transformResponse: ({ data }: OstrixResponse, meta) => served(terms)(data, meta),
      forceRefetch: () => true,
    }),
    /** Fails with 404 for a player who has not acknowledged the version. */
    getTncStatus: build.query<OstrixResponse<{ ack: boolean }>, { tnc: Terms['id']; license: string }>({
      query: get('/player/tnc/ack', {
        patience: 'long',
        params: ({ tnc, license }) => ({ tnc, license }),
        showToastOnNetworkError: false,
        skipLogger: ({ status }) => status === 404,
      }),
      providesTags: ['TNC_STATUS'],
      forceRefetch: () => true,
    }),
    acknowledgeTnc: build.mutation<OstrixResponse, { tnc: Terms['id'] }>({
      query: post('/player/tnc/ack', { body: ({ tnc }) => ({ tnc }), patience: 'late' }),
      invalidatesTags: ['TNC_STATUS'],
    }),
  }),
});

export const { useGetTncQuery } = termsApi;
