import { useLocale } from './argument';
import { useGetFaqCategoriesQuery } from './faq';

export function useFAQCategories() {
  const locale = useLocale();
  return useGetFaqCategoriesQuery(locale, { skip: !locale.license });
}
