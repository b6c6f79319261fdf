import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectAppLang } from '#/core/localisation/selectors';
import { selectFaqContactUsTogglerCountries } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { ContactUs } from '#/features/support/entry';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { SearchField } from '#/ui/inputs/SearchField';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useFaqStore } from './faq-store';

const SELECTED_FIELD_COLOR = alpha(AppColors.black, 0.2);
const UNSELECTED_FIELD_COLOR = alpha(AppColors.black, 0.1);

/** The search over all questions and, where the market wants it, the ways to support beneath it. */
export function FAQSearchBar() {
  const { searchTerm, setSearchTerm } = useFaqStore();
  const [isFocused, setIsFocused] = useState(false);
  const language = useAppSelector(selectAppLang).toLowerCase();
  const hasContacts = useAppSelector(selectFaqContactUsTogglerCountries)?.includes(language);
  // The next visit begins with the categories.
  useEffect(() => () => setSearchTerm(''), [setSearchTerm]);

  const placeholder = translate('faq.searchPlaceHolder');
  return (
    <View style={styles.area}>
      <Text accessibilityRole="header" style={styles.title}>
        {translate('faq.searchTitle')}
      </Text>
      <View style={[styles.field, isFocused && styles.selectedField]}>
        <BrandIcon name="Magnifying-Glass" size={scale(20)} preferFontIcon aria-hidden />
        <SearchField
          testID="FAQSearchBar-input"
          value={searchTerm}
          onChangeText={setSearchTerm}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          placeholder={placeholder}
          placeholderTextColor={AppColors.black80}
          cursorColor={AppColors.inputCursor}
        />
        {searchTerm !== '' && (
          <Touchable testID="FAQSearchBar-clear" onPress={() => setSearchTerm('')} style={styles.clear}>
            <Text style={styles.clearText}>{translate('labels.clear')}</Text>
          </Touchable>
        )}
      </View>
      {hasContacts && (
        <ContactUs hasCustomTranslation isChatInfoVisible={false} color={AppColors.textPrimary} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    gap: scale(14),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingVertical: scale(22),
    backgroundColor: AppColors.primary,
  },
  title: { fontSize: scale(20), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  field: {
    height: scale(48),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scale(14),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: UNSELECTED_FIELD_COLOR,
  },
  selectedField: { backgroundColor: SELECTED_FIELD_COLOR },
  clear: { minWidth: 44, height: '100%', justifyContent: 'center', paddingHorizontal: scale(14) },
  clearText: { fontSize: scale(14), fontWeight: '700', color: AppColors.textPrimary },
});
