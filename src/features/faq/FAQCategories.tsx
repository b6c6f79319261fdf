import { ScrollView } from 'react-native';
import { EventUiModalLabel } from '#/constants/tracking';
import { translate } from '#/core/translation/i18n';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { FAQCategoryList } from './FAQCategoryList';
import { FAQQuestions } from './FAQQuestions';
import { FAQSearchBar } from './FAQSearchBar';
import { useFaqStore } from './faq-store';

/** Where help begins: a search over all questions, and what they are about. */
export function FAQCategories() {
  const { searchTerm } = useFaqStore();
  return (
    <ModalLayout testID="FAQCategories-root" trackID={EventUiModalLabel.Faq}>
      <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        <FAQSearchBar />
        {searchTerm ? (
          <FAQQuestions searchTerm={searchTerm} title={translate('faq.searchResults', { searchTerm })} />
        ) : (
          <FAQCategoryList />
        )}
      </ScrollView>
    </ModalLayout>
  );
}
