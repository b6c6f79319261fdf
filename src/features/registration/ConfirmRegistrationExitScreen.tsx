import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { Rocket } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  onClosePress: () => void;
  onDismissPress: () => void;
}

const ICON_SIZE = scale(75);
const TEST_ID = 'ConfirmRegistrationExitScreen';

/** Lies over a registration that the player is about to leave, and asks whether they mean it. */
export function ConfirmRegistrationExitScreen({ onClosePress, onDismissPress }: Props) {
  useEffect(() => Toast.hide(), []);
  return (
    <View testID={`${TEST_ID}-root`} role="dialog" aria-modal style={styles.screen}>
      <SvgXml xml={Rocket} width={ICON_SIZE} height={ICON_SIZE} aria-hidden />
      <Text accessibilityRole="header" style={styles.title}>
        {translate('registration.hangOn')}
      </Text>
      <Text style={styles.text}>{translate('registration.completeSignUp')}</Text>
      <View style={styles.buttons}>
        <Button
          testID={`${TEST_ID}-remain-btn`}
          color="accent"
          title={translate('registration.backToSignUp')}
          onPress={onDismissPress}
        />
        <Button
          testID={`${TEST_ID}-close-btn`}
          color="secondary"
          title={translate('labels.close')}
          onPress={onClosePress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(12),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    backgroundColor: AppColors.background,
  },
  title: { fontSize: scale(22), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  text: { fontSize: scale(15), lineHeight: scale(22), textAlign: 'center', color: AppColors.textPrimary },
  buttons: { alignSelf: 'stretch', gap: scale(12), marginTop: scale(16) },
});
