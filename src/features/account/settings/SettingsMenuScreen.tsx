import { ScrollView, StyleSheet, View } from 'react-native';
import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { useFirstLoad } from '#/core/hooks/use-first-load';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { selectIsMfaEnabled } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { Button } from '#/ui/buttons/Button';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { useRgSettingsAvailability } from './use-rg-settings-availability';

export function SettingsMenuScreen() {
  const { isLoading, areRgSettingsAvailable } = useRgSettingsAvailability();
  // The menu asks again for what has failed, and would be taken away while it does.
  const isFirstLoad = useFirstLoad(isLoading);
  return (
    <ModalLayout testID="SettingsMenuScreen-root">
      {isFirstLoad ? (
        <Loader />
      ) : (
        <ScrollView>
          {withEnteringAnimation(<SettingsMenu areRgSettingsAvailable={areRgSettingsAvailable} />)}
        </ScrollView>
      )}
    </ModalLayout>
  );
}

function SettingsMenu({ areRgSettingsAvailable }: { areRgSettingsAvailable: boolean }) {
  const navigation = useNavigation();
  const isMfaEnabled = useAppSelector(selectIsMfaEnabled);
  // Whoever logs in through the bank has no password.
  const { isBriteAuthFlow } = useIsBriteAuthFlow();
  const { arePausesEnabled } = useResponsibleGamblingConfig();
  const entries = [
    { title: 'settings.communicationLabel', modal: 'CommunicationModal', isShown: true },
    { title: 'multiFactorAuth.heading', modal: 'MFAMainModal', isShown: isMfaEnabled },
    { title: 'settings.passwordLabel', modal: 'PasswordModal', isShown: !isBriteAuthFlow },
    {
      title: 'account.gamblingSettings',
      modal: 'GamblingLimitsInitialModal',
      isShown: areRgSettingsAvailable,
    },
    { title: 'account.gamblingPause', modal: 'GamblingPausesInfoModal', isShown: arePausesEnabled },
  ] as const;

  return (
    <View style={styles.entries}>
      {entries
        .filter(({ isShown }) => isShown)
        .map(({ title, modal }) => (
          <Button
            key={modal}
            testID={`SettingsMenu-${modal}-item`}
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
    </View>
  );
}

const styles = StyleSheet.create({
  entries: { gap: scale(12), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(24) },
  entry: { minHeight: scale(54), paddingHorizontal: scale(16) },
  title: { textAlign: 'left' },
});
