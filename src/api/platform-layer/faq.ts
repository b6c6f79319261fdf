import { imageSource } from '#/core/remote-config/app-config';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { id, list, number, record, type Served, text } from '#/core/served/shapes';
import { get, type OstrixResponse, type Page, payloadOf, version } from './calls';
import { type Locale, localeParams } from './locale';

const category = record({ id, title: text, meta: imageSource }, ['id', 'title']);
export type FaqCategory = Served<typeof category>;

/** The answer is HTML. */
const question = record({ question: text, answer: text }, ['question', 'answer']);

const questionsPage = record({ payload: list(question), currentPage: number, totalPages: number }, [
  'payload',
]);
export type FaqQuestionsPage = Served<typeof questionsPage>;

interface ByPage extends Locale {
  page?: number;
  limit?: number;
}

export interface QuestionSearch extends Locale {
  categoryId?: FaqCategory['id'];
  searchTerm?: string;
}

const QUESTIONS_PER_PAGE = 10;

export const faqApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getFaqCategories: build.query<FaqCategory[], ByPage>({
      query: get('/faqs/category', {
        params: ({ page = 1, limit = 100, ...locale }) => ({ ...localeParams(locale), page, limit }),
        headers: version(2),
        patience: 'long',
      }),
      transformResponse: (answer: OstrixResponse<Page<unknown>>, meta) =>
        served(list(category))(payloadOf(answer), meta),
    }),
    getFaqQuestions: build.infiniteQuery<FaqQuestionsPage, QuestionSearch, number>({
      query: get('/faqs', {
        params: ({ queryArg: { categoryId, searchTerm, ...locale }, pageParam }) => ({
          ...localeParams(locale),
          page: pageParam,
          limit: QUESTIONS_PER_PAGE,
          category: categoryId,
          search: searchTerm,
        }),
        headers: version(2),
        patience: 'long',
      }),
      transformResponse: ({ data }: OstrixResponse, meta) => served(questionsPage)(data ?? {}, meta),
      infiniteQueryOptions: {
        initialPageParam: 1,
        getNextPageParam: ({ totalPages = 0, currentPage }, _, page) =>
          totalPages > (currentPage ?? page) ? page + 1 : undefined,
      },
    }),
  }),
});

export const { useGetFaqCategoriesQuery, useGetFaqQuestionsInfiniteQuery } = faqApi;
