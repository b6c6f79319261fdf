import { ScrollView, StyleSheet } from 'react-native';
import { selectMultiLanguageSupport } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { LanguageSelector } from './LanguageSelector';

export function PreferencesScreen() {
  const hasLanguageChoice = useAppSelector(selectMultiLanguageSupport);
  return (
    <ModalLayout testID="PreferencesScreen-root">
      <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
        {hasLanguageChoice && <LanguageSelector hasDivider={false} />}
      </ScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  page: { borderTopWidth: scale(1), borderTopColor: AppColors.border },
});
