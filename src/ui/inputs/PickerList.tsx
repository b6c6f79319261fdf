import { useState } from 'react';
import { FlatList, StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors } from '#/ui/theme/colors';
import { FONT_FAMILY } from '#/ui/theme/font';
import { DEFAULT_BORDER_WIDTH, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { MAX_FONT_SCALE, Text } from '#/ui/theme/Text';
import type { PickerOption } from './SelectBox';

const GRADIENT_COLORS = [AppColors.searchInputBackground, AppColors.white] as const;
const PLACEHOLDER_COLOR = AppColors.midGray;
const ICON_COLOR = AppColors.textPrimary;
const CURSOR_COLOR = AppColors.textPrimary;

interface Props {
  items: readonly PickerOption[];
  value?: string | null;
  onSelect: (value: string) => void;
  onClose: () => void;
}

/** The options over the whole screen, with a search. */
export function PickerList({ items, value, onSelect, onClose }: Props) {
  const [searchText, setSearchText] = useState('');
  const { top, bottom } = useSafeAreaInsets();
  const found = items.filter(({ label }) => label.toLowerCase().includes(searchText.toLowerCase()));

  return (
    <View accessibilityViewIsModal style={[styles.screen, { paddingTop: top }]}>
      <LinearGradient
        colors={GRADIENT_COLORS}
        start={{ x: 0, y: 1.5 }}
        end={{ x: 0, y: 0 }}
        style={styles.bar}
      >
        <BrandIcon name="Magnifying-Glass" size={scale(20)} color={ICON_COLOR} aria-hidden />
        <TextInput
          value={searchText}
          onChangeText={setSearchText}
          accessibilityLabel={translate('labels.search')}
          placeholder={translate('labels.search')}
          placeholderTextColor={PLACEHOLDER_COLOR}
          cursorColor={CURSOR_COLOR}
          returnKeyType="search"
          autoCorrect={false}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.search}
        />
        <Touchable
          accessibilityLabel={translate('labels.close', 'Close')}
          onPress={onClose}
          style={styles.close}
        >
          <BrandIcon name="Cross" size={scale(25)} color={ICON_COLOR} />
        </Touchable>
      </LinearGradient>
      <FlatList
        data={found}
        keyExtractor={(option) => option.value}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom: bottom }}
        ListEmptyComponent={<Text style={styles.empty}>{translate('labels.noOptionsFound')}</Text>}
        renderItem={({ item }) => (
          <Touchable
            aria-selected={item.value === value}
            onPress={() => onSelect(item.value)}
            style={styles.option}
          >
            <Text style={styles.optionText}>{item.label}</Text>
          </Touchable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.background },
  bar: {
    minHeight: scale(53),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  search: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    fontFamily: FONT_FAMILY,
    fontSize: scale(15),
    color: AppColors.textPrimary,
    // The field's own line or caret shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  close: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    // The cross lines up with the edge of the options while its touch area goes on around it.
    marginRight: -scale(10),
    minWidth: 44,
    paddingHorizontal: scale(10),
  },
  option: {
    minHeight: scale(50),
    justifyContent: 'center',
    paddingVertical: scale(8),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    borderBottomWidth: DEFAULT_BORDER_WIDTH,
    borderBottomColor: AppColors.lightGray,
  },
  optionText: { fontSize: scale(14), color: AppColors.textPrimary },
  empty: { marginTop: scale(20), fontSize: scale(16), textAlign: 'center', color: AppColors.textPrimary },
});
