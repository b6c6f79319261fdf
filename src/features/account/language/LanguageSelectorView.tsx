import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { selectAppLang } from '#/core/localisation/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate, translateServed } from '#/core/translation/i18n';
import { generateLanguagesList } from '#/core/translation/languages';
import { Button } from '#/ui/buttons/Button';
import { FormPicker } from '#/ui/inputs/FormPicker';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { SaveLanguage } from './save-language';

interface Props {
  hasDivider?: boolean;
  /** Whose languages are on offer. */
  country: string | undefined;
  save: SaveLanguage;
}

export function LanguageSelectorView({ hasDivider = true, country, save }: Props) {
  const appLang = useAppSelector(selectAppLang);
  const [langInput, setLangInput] = useState(appLang);
  const [isInEditMode, setIsInEditMode] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  const saveNewLanguage = async () => {
    setIsLoading(true);
    const isSaved = await save(langInput);
    setIsLoading(false);
    setIsInEditMode(false);
    if (!isSaved) setLangInput(appLang);
  };

  return (
    <View style={styles.block}>
      {hasDivider && <Divider width={scale(1)} />}
      <Text accessibilityRole="header" style={styles.title}>
        {translate('labels.language')}
      </Text>
      {isInEditMode ? (
        <Animated.View
          entering={FadeInUp.duration(100)}
          exiting={FadeOutUp.duration(100)}
          style={styles.form}
        >
          <FormPicker
            label=""
            accessibilityLabel={translate('labels.language')}
            placeholder={{}}
            items={generateLanguagesList(country) ?? []}
            value={langInput}
            onValueChange={setLangInput}
            testID="LanguageSelector-picker"
          />
          <Button
            title={translate('labels.saveNewLanguage')}
            color="accent"
            loading={isLoading}
            onPress={saveNewLanguage}
          />
        </Animated.View>
      ) : (
        <View style={styles.row}>
          <Text style={styles.language}>{translateServed(`languages.${langInput.replace('-', '_')}`)}</Text>
          <Button
            title={translate('labels.changeLanguage')}
            color="secondary"
            onPress={() => setIsInEditMode(true)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: scale(12), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(20) },
  title: { fontSize: scale(17), fontWeight: '700', color: AppColors.textPrimary },
  form: { gap: scale(12) },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
  },
  language: { flexShrink: 1, fontSize: scale(15), color: AppColors.textPrimary },
});
