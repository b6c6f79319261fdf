import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { SearchField } from '#/ui/inputs/SearchField';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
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
  }, [navigation, setSearchTerm]);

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
      <SearchField
        testID={`SearchScreen-input-${isSideMenu ? 'sideMenu' : 'main'}`}
        value={searchTerm}
        onChangeText={setSearchTerm}
        placeholder={placeholder}
        placeholderTextColor={AppColors.inputPlaceholderTextDark}
        selectionColor={SELECTION_COLOR}
        autoFocus={!isSideMenu}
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
  clear: { minWidth: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
