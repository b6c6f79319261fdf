/*
 * Asks for the FAQ categories in the current locale, once a licence is known.
 */
import { useThisQuestion } from '#/core/requests/use-this-question';
import { useLocale } from './argument';
import { useGetFaqCategoriesQuery } from './faq';

export function useFAQCategories() {
  const locale = useLocale();
  return useThisQuestion(useGetFaqCategoriesQuery(locale, { skip: !locale.license }));
}
