import { StyleSheet, View } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { extractTextFromHtml } from './extract-text';
import { setSearchTerm } from './faq-store';

/** Nothing found, and the way back to all categories. */
export function FAQEmptyResult({ searchTerm }: { searchTerm: string }) {
  const navigation = useNavigation();
  const { textBeginning, textMiddle, textEnd } = extractTextFromHtml(
    translate('faq.searchEmptyText2', { faqLink: '' }),
    '<a href="">',
    '</a>',
  );
  const browseAll = () => {
    setSearchTerm('');
    navigation.navigate('FAQStack', { screen: 'FAQCategoriesModal', pop: true });
  };
  return (
    <View testID="FAQEmptyResult-root" style={styles.result}>
      <Text accessibilityRole="header" style={styles.title}>
        {translate('faq.searchEmptyTitle')}
      </Text>
      {searchTerm !== '' && (
        <Text style={styles.text}>{translate('faq.searchEmptyText1', { searchTerm })}</Text>
      )}
      <Text style={styles.text}>
        {textBeginning}
        <Text accessibilityRole="link" onPress={browseAll} style={styles.link}>
          {textMiddle}
        </Text>
        {textEnd}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  result: { gap: scale(12), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(32) },
  title: { fontSize: scale(18), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  text: {
    fontSize: scale(14),
    lineHeight: scale(21),
    fontWeight: '600',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  link: { textDecorationLine: 'underline' },
});
