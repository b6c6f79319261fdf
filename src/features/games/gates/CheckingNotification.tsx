import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { SafeAreaView } from '#/ui/layout/SafeAreaView';
import { AppColors } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BobbingPin } from './BobbingPin';
import { GoBackButton } from './GoBackButton';

interface Props {
  title: string;
  /** Small print for support. */
  debugMessage?: string;
}

/** Holds a game back while it is found out whether it may open. */
export function CheckingNotification({ title, debugMessage }: Props) {
  const isLandscape = useOrientation() === 'LANDSCAPE';
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView testID="CheckingNotification" contentContainerStyle={styles.content}>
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
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.background },
  content: {
    flexGrow: 1,
    alignItems: 'center',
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
