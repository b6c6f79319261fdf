import { ofThisQuestion } from '#/core/requests/of-this-question';
import { useLocale } from './argument';
import { useGetFaqCategoriesQuery } from './faq';

export function useFAQCategories() {
  const locale = useLocale();
  return ofThisQuestion(useGetFaqCategoriesQuery(locale, { skip: !locale.license }));
}
