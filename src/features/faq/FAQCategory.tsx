import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useFAQCategories } from '#/api/platform-layer/use-faq';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { getTitleOptions } from '#/ui/navigation/header-options';
import { FAQQuestions } from './FAQQuestions';
import type { FaqRoutes } from './routes';

/** The questions of one category, under its title. */
export function FAQCategory({ route }: ScreenProps<FaqRoutes['FAQCategoryModal']>) {
  // A link may bring a number.
  const categoryId = String(route.params.categoryId);
  const { setOptions } = useNavigation();
  const { currentData: categories } = useFAQCategories();
  const title = categories?.find(({ id }) => id === categoryId)?.title;
  useEffect(() => {
    if (title) setOptions(getTitleOptions(title));
  }, [setOptions, title]);

  return (
    <ModalLayout testID="FAQCategory-root">
      <ScrollView>
        <FAQQuestions categoryId={categoryId} />
      </ScrollView>
    </ModalLayout>
  );
}
