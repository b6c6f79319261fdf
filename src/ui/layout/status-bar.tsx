import type { LinearGradientProps } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { AppColors } from '#/ui/theme/colors';
import { LinearGradient } from './LinearGradient';

/** Colours the area under the status bar. */
export function BrandStatusBar({ colors }: { colors?: LinearGradientProps['colors'] }) {
  const { top } = useSafeAreaInsets();
  return withEnteringAnimation(<LinearGradient {...(colors && { colors })} style={styles.fill} />, {
    style: [styles.band, { height: top }],
  });
}

const notificationColors = [
  AppColors.notificationBarBackground,
  AppColors.notificationBarBackground,
] as const;

export const NotificationStatusBar = () => <BrandStatusBar colors={notificationColors} />;

/** Lets the content after it start below the status bar. */
export function StatusBarOffset() {
  const { top } = useSafeAreaInsets();
  return <View style={{ height: top }} />;
}

const styles = StyleSheet.create({
  band: { flex: 0, position: 'absolute', top: 0, left: 0, right: 0, zIndex: 100 },
  fill: { flex: 1 },
});
