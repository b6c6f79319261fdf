import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectIsMfaEnabled } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

export function SettingsMenuScreen() {
  const navigation = useNavigation();
  const isMfaEnabled = useAppSelector(selectIsMfaEnabled);
  const entries = [
    { title: 'multiFactorAuth.heading', modal: 'MFAMainModal', isShown: isMfaEnabled },
  ] as const;

  return (
    <ModalLayout testID="SettingsMenuScreen-root">
      <ScrollView contentContainerStyle={styles.content}>
        {entries
          .filter(({ isShown }) => isShown)
          .map(({ title, modal }) => (
            <Button
              key={modal}
              type="outline"
              title={translate(title)}
              titleProps={{ numberOfLines: 2 }}
              titleStyle={styles.title}
              icon={<BrandIcon name="Chevron-Right" size={scale(22)} color={AppColors.textPrimary} />}
              iconPosition="right"
              buttonStyle={styles.entry}
              onPress={() => navigation.navigate('AccountStack', { screen: modal })}
            />
          ))}
      </ScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: scale(12), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(24) },
  entry: { minHeight: scale(54), paddingHorizontal: scale(16) },
  title: { textAlign: 'left' },
});
