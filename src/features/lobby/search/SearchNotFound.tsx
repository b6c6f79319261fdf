import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { MIN_QUERY_LENGTH, useSearch } from './search-context';

export function SearchNotFound() {
  const { searchTerm } = useSearch();
  if (searchTerm.length < MIN_QUERY_LENGTH) return null;
  return (
    <View accessibilityLiveRegion="polite" style={styles.box}>
      <Text style={styles.title}>{translate('search.noResultTitle')}</Text>
      <Text style={styles.text}>{translate('search.noResult', { searchTerm })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: scale(8) },
  title: {
    marginTop: scale(28),
    fontSize: scale(24),
    fontWeight: '600',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  text: {
    paddingHorizontal: scale(15),
    fontSize: scale(14),
    lineHeight: scale(22),
    fontWeight: '600',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
});
