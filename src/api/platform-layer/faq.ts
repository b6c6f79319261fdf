import type { ImageSource } from '#/core/remote-config/app-config';
import { ostrixlayerApi } from '#/core/requests/caches';
import { dataOf, get, type Page, payloadOf, version } from './calls';
import { type Locale, localeParams } from './locale';

export interface FaqCategory {
  id: number | string;
  title: string;
  meta?: ImageSource;
}

export interface FaqQuestion {
  question: string;
  /** HTML. */
  answer: string;
}

interface ByPage extends Locale {
  page?: number;
  limit?: number;
}

interface QuestionSearch extends ByPage {
  categoryId?: FaqCategory['id'];
  searchTerm?: string;
}

export const faqApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getFaqCategories: build.query<FaqCategory[], ByPage>({
      query: get('/faqs/category', {
        params: ({ page = 1, limit = 100, ...locale }) => ({ ...localeParams(locale), page, limit }),
        headers: version(2),
      }),
      transformResponse: payloadOf<FaqCategory>,
    }),
    getFaqQuestions: build.query<Page<FaqQuestion>, QuestionSearch>({
      query: get('/faqs', {
        params: ({ page = 1, limit = 10, categoryId, searchTerm, ...locale }) => ({
          ...localeParams(locale),
          page,
          limit,
          category: categoryId,
          search: searchTerm,
        }),
        headers: version(2),
      }),
      transformResponse: dataOf<Page<FaqQuestion>>,
    }),
  }),
});

export const { useGetFaqCategoriesQuery, useLazyGetFaqQuestionsQuery } = faqApi;
