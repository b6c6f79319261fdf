import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { permissions } from '#/platform/permissions';
import { Button } from '#/ui/buttons/Button';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BobbingPin } from '../BobbingPin';
import { GoBackButton } from '../GoBackButton';
import { NoticePage } from '../NoticePage';

/** The phone may not say where it is: how the player can change that. */
export const PermissionNotification = () => (
  <NoticePage testID="LocationPermissionMissing" style={styles.content}>
    <BobbingPin />
    <Text accessibilityRole="header" style={styles.title}>
      {translate('location.webLocationServiceIntro')}
    </Text>
    <Text style={styles.text}>{translate('errors.gamePlayLocationServicesBlockTitle')}</Text>
    <Text style={styles.text}>{translate('errors.gameplayLocationBlockMessage')}</Text>
    <View style={styles.steps}>
      <RenderHTML html={translate('errors.enableLocationServices')} />
    </View>
    <View style={styles.buttons}>
      <Button title={translate('mobile.goToSettings')} onPress={() => permissions.openSettings()} />
      <GoBackButton />
    </View>
  </NoticePage>
);

const styles = StyleSheet.create({
  content: {
    justifyContent: 'center',
    gap: scale(12),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingTop: scale(32),
    paddingBottom: scale(16),
  },
  title: { fontSize: scale(24), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  text: {
    fontSize: scale(15),
    lineHeight: scale(22),
    fontWeight: '500',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  steps: { width: '100%' },
  buttons: { width: '100%', gap: scale(10), marginTop: scale(12) },
});
