import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setAppLanguageSwitcherSetting } from '#/core/app-slice/slice';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { generateLanguagesList } from '#/core/translation/languages';
import { Touchable } from '#/ui/buttons/Touchable';
import { SheetBackdrop } from '#/ui/modals/SheetBackdrop';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { changeLanguageOfPhone } from './save-language';

/** Asks a visitor for the language, until they have answered or closed it once. */
export function BottomSheetLanguageSelectionScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const chosen = useRef<string>(undefined);
  const languages = generateLanguagesList(useAppSelector(selectCountryByIp)) ?? [];

  // Also by the phone's own button. A link that leads elsewhere is no answer.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (action.type === 'GO_BACK' || action.type === 'POP')
          dispatch(setAppLanguageSwitcherSetting(false));
      }),
    [],
  );

  const leave = () => {
    navigation.goBack();
    if (chosen.current) changeLanguageOfPhone(chosen.current);
  };

  return (
    <View testID="BottomSheetLanguageSelectionScreen-root" style={styles.screen}>
      <BottomSheet
        ref={sheet}
        accessible={false}
        enablePanDownToClose
        topInset={insets.top}
        backdropComponent={SheetBackdrop}
        onClose={leave}
      >
        <BottomSheetView style={[styles.content, { paddingBottom: insets.bottom + scale(16) }]}>
          <Text accessibilityRole="header" style={styles.title}>
            {translate('labels.chooseLanguageApp')}
          </Text>
          {languages.map(({ value, label }) => (
            <Touchable
              key={value}
              onPress={() => {
                chosen.current = value;
                sheet.current?.close();
              }}
              style={styles.language}
            >
              <Text style={styles.label}>{label}</Text>
            </Touchable>
          ))}
        </BottomSheetView>
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  title: { paddingVertical: scale(12), fontSize: scale(19), fontWeight: '700', color: AppColors.textPrimary },
  language: { minHeight: Math.max(44, scale(50)), justifyContent: 'center' },
  label: { fontSize: scale(16), color: AppColors.textPrimary },
});
