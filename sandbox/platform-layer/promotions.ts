import { bannersOf } from '../content/banners';
import { dashboard } from '../content/dashboard';
import { faqCategories, faqQuestions } from '../content/faq';
import { inWordsOf } from '../content/languages';
import { promotionsOf } from '../content/promotions';
import { forPlayer, type LayerHandlers, pageOf } from './answers';

/** No list asks for everything. */
const among = (ids: string | undefined) => {
  const wanted = ids?.split(',');
  return ({ id }: { id: number | string }) => wanted?.includes(String(id)) ?? true;
};

export const promotionHandlers: LayerHandlers = {
  'GET /dashboard': forPlayer(() => ({ resources: dashboard })),
  'GET /promotions': ({ query }) => pageOf(promotionsOf(query).filter(among(query.ids)), query),
  'GET /banners': ({ query }) => pageOf(bannersOf(query).filter(among(query.ids)), query),
  'GET /faqs/category': ({ query }) => pageOf(faqCategories, query),
  'GET /faqs': ({ query: { category, search = '', ...page } }) =>
    pageOf(
      inWordsOf(page, faqQuestions).filter(
        (one) =>
          (!category || String(one.category) === category) &&
          `${one.question} ${one.answer}`.toLowerCase().includes(search.toLowerCase()),
      ),
      page,
    ),
};
