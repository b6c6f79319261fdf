import { ScrollView, StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { selectAppLang } from '#/core/localisation/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { SVGS } from '#/icons/svgs';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Where the lobby opens. */
export function HomeScreen() {
  const language = useAppSelector(selectAppLang);
  return (
    <ScrollView testID="HomeScreen" style={styles.page} contentContainerStyle={styles.content}>
      <SvgXml xml={SVGS.LogoHorizontalBlack ?? null} width={scale(220)} height={scale(80)} />
      <Text accessibilityRole="header" style={styles.title}>
        {translate('navigation.casino')}
      </Text>
      <Text style={styles.language}>{translate(`languages.${language.replace('-', '_')}`)}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.primary },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(16),
    padding: DEFAULT_HORIZONTAL_PADDING,
  },
  title: { fontSize: scale(28), fontWeight: '900', color: AppColors.textPrimary },
  language: { fontSize: scale(15), fontWeight: '500', color: AppColors.textPrimary },
});
