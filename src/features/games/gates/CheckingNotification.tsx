import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { AppColors } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BobbingPin } from './BobbingPin';
import { GoBackButton } from './GoBackButton';
import { NoticePage } from './NoticePage';

interface Props {
  title: string;
  /** Small print for support. */
  debugMessage?: string;
}

/** Holds a game back while it is found out whether it may open. */
export function CheckingNotification({ title, debugMessage }: Props) {
  const isLandscape = useOrientation() === 'LANDSCAPE';
  return (
    <NoticePage testID="CheckingNotification" style={styles.content}>
      <View style={styles.subject}>
        <BobbingPin />
        <Text accessibilityLiveRegion="polite" style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={isLandscape && styles.lowIndicator}>
        <ActivityIndicator size="large" />
      </View>
      <View style={styles.foot}>
        {debugMessage ? <Text style={styles.debugMessage}>{debugMessage}</Text> : null}
        <GoBackButton />
      </View>
    </NoticePage>
  );
}

const styles = StyleSheet.create({
  content: {
    justifyContent: 'space-evenly',
    paddingHorizontal: scale(22),
    paddingVertical: scale(15),
  },
  subject: { alignItems: 'center', gap: scale(16), paddingTop: scale(20) },
  title: { fontSize: scale(14), fontWeight: '600', textAlign: 'center', color: AppColors.textPrimary },
  lowIndicator: { height: scale(80), justifyContent: 'center' },
  foot: { width: '100%', gap: scale(10) },
  debugMessage: { fontSize: scale(10), opacity: 0.7, textAlign: 'center', color: AppColors.textPrimary },
});
