import { useEffect } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors } from '#/ui/theme/colors';
import { FONT_FAMILY } from '#/ui/theme/font';
import { scale } from '#/ui/theme/sizes';
import { MAX_FONT_SCALE } from '#/ui/theme/Text';
import { useSearch } from './search-context';

const SELECTION_COLOR = AppColors.inputPlaceholderTextDark;

/** The field of the nearest search. It forgets its term as soon as the player goes anywhere. */
export function SearchInput({ isSideMenu = false }: { isSideMenu?: boolean }) {
  const { searchTerm, setSearchTerm } = useSearch();
  const navigation = useNavigation();

  useEffect(() => {
    const clear = () => setSearchTerm('');
    const stops = [navigation.addListener('blur', clear), navigation.addListener('state', clear)];
    return () => {
      for (const stop of stops) stop();
      clear();
    };
  }, []);

  const clearOrClose = async () => {
    await dismissKeyboard();
    if (searchTerm) setSearchTerm('');
    else navigation.goBack();
  };

  const placeholder = translate('lobby.searchPlaceHolder');
  return (
    <LinearGradient
      colors={[AppColors.background, isSideMenu ? AppColors.background : AppColors.searchInputBackground]}
      start={top}
      end={belowBottom}
      style={[styles.row, isSideMenu && styles.low]}
    >
      <BrandIcon name="Magnifying-Glass" size={scale(22)} />
      <TextInput
        testID={`SearchScreen-input-${isSideMenu ? 'sideMenu' : 'main'}`}
        accessibilityLabel={placeholder}
        value={searchTerm}
        onChangeText={setSearchTerm}
        placeholder={placeholder}
        placeholderTextColor={AppColors.inputPlaceholderTextDark}
        selectionColor={SELECTION_COLOR}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        autoFocus={!isSideMenu}
        autoCorrect={false}
        returnKeyType="search"
        numberOfLines={1}
        style={styles.input}
      />
      {(!isSideMenu || Boolean(searchTerm)) && (
        <Touchable
          testID="SearchScreen-clear"
          accessibilityLabel={searchTerm ? translate('labels.clear') : translate('labels.close')}
          onPress={clearOrClose}
          style={styles.clear}
        >
          <BrandIcon name="Cross" size={scale(23)} />
        </Touchable>
      )}
    </LinearGradient>
  );
}

const top = { x: 0, y: 0 };
const belowBottom = { x: 0, y: 1.5 };

const styles = StyleSheet.create({
  row: { height: scale(60), flexDirection: 'row', alignItems: 'center', paddingLeft: scale(14) },
  low: { height: scale(45) },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: scale(10),
    fontFamily: FONT_FAMILY,
    fontSize: scale(15),
    fontWeight: '600',
    color: AppColors.textPrimary,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { minWidth: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
