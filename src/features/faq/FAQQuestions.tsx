import { StyleSheet, View } from 'react-native';
import type { FaqCategory } from '#/api/platform-layer/faq';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Accordion } from '#/ui/accordion/Accordion';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { useReplaceContentVariables } from '#/ui/html/content-variables';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { FAQAnswer } from './FAQAnswer';
import { FAQEmptyResult } from './FAQEmptyResult';
import { FAQQuestionBottomSection } from './FAQQuestionBottomSection';
import { Highlighted } from './Highlighted';
import { useQuestions } from './use-questions';

interface Props {
  title?: string;
  /** Either what the player looks for or the category they opened. */
  searchTerm?: string;
  categoryId?: FaqCategory['id'];
}

/** Questions that open onto their answers, one at a time. */
export function FAQQuestions({ title, searchTerm = '', categoryId }: Props) {
  const { search, questions, isFirstPageDue, isLoading, hasFailed, hasMore, loadMore } = useQuestions(
    searchTerm ? { searchTerm } : { categoryId },
  );
  const replaceVariables = useReplaceContentVariables();

  if (isFirstPageDue) return <Loader style={styles.loader} />;
  if (!questions.length && hasFailed) {
    return <ErrorScreen buttonMessage={translate('generic.tryAgain')} buttonAction={loadMore} />;
  }
  if (!questions.length) return <FAQEmptyResult searchTerm={searchTerm} />;
  return (
    <View testID="FAQQuestions-root" style={styles.list}>
      {title && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <Accordion
        key={search}
        sections={questions}
        expandMultiple={false}
        duration={400}
        renderHeader={({ question }, isExpanded) => (
          <>
            <Highlighted text={replaceVariables(question)} term={searchTerm} style={styles.question} />
            <BrandIcon
              name={isExpanded ? 'Minus' : 'Plus'}
              size={scale(22)}
              color={AppColors.textPrimary}
              aria-hidden
            />
          </>
        )}
        renderContent={({ answer }) => (
          <>
            <FAQAnswer content={answer} />
            <FAQQuestionBottomSection />
          </>
        )}
        sectionContainerStyle={styles.section}
        headerTouchableStyle={styles.header}
      />
      {hasMore && (
        <Button
          title={translate('faq.showMoreButton')}
          color="secondary"
          loading={isLoading}
          onPress={loadMore}
          testID="FAQQuestions-more"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { paddingVertical: scale(22) },
  list: { gap: scale(16), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(22) },
  title: { fontSize: scale(18), fontWeight: '700', color: AppColors.textPrimary },
  section: { borderBottomWidth: 1, borderColor: AppColors.border },
  header: { minHeight: scale(54), gap: scale(12), paddingVertical: scale(8) },
  question: { flexShrink: 1, fontSize: scale(15), fontWeight: '700', color: AppColors.textPrimary },
});
