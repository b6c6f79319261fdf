import { StyleSheet, View } from 'react-native';
import { selectSessionStartTime } from '#/core/auth/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useSessionDuration } from './use-session-duration';

/** Tells a player how long they have been here. */
export function SideMenuSessionTimer() {
  const { hours, minutes, seconds } = useSessionDuration(useAppSelector(selectSessionStartTime));
  const hour = hours > 0 ? `${translate('session.hour', { hour: hours })} ` : '';
  const rest =
    minutes < 1 ? translate('session.seconds', { seconds }) : translate('session.minutes', { minutes });
  return (
    <View testID="SideMenu-sessionDuration" accessible style={styles.block}>
      <Text style={[styles.text, styles.title]}>{translate('session.duration')}</Text>
      <Text style={styles.text}>{hour + rest}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: scale(2), paddingHorizontal: scale(16), paddingVertical: scale(10) },
  text: { fontSize: scale(13), fontWeight: '600', color: AppColors.darkGray },
  title: { fontWeight: '700', color: AppColors.textPrimary },
});
