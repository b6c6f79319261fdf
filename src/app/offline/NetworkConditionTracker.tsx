import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { FeatherIcon } from '#/icons/FeatherIcon';
import { useIsInternetReachable } from '#/platform/network';
import { withAnimation } from '#/ui/animations/with-animation';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Short losses of the network are not worth a notice. */
const DELAY = 1000;

/** Tells above every screen that the phone is offline. */
export function NetworkConditionTracker() {
  const { top } = useSafeAreaInsets();
  // In a browser the icon comes over the network, which is gone when the banner is due.
  useEffect(() => {
    FeatherIcon.loadFont().catch(voidFn);
  }, []);
  const isOffline = useIsInternetReachable() === false;
  return withAnimation(isOffline && <OfflineBanner />, { delay: DELAY, style: [styles.place, { top }] });
}

const OfflineBanner = () => (
  <View testID="NetworkConditionTracker-banner" accessibilityRole="alert" style={styles.banner}>
    <FeatherIcon name="cloud-off" size={scale(14)} color={AppColors.textPrimary} />
    <Text style={styles.text}>
      {translate('mobile.youAreOffline', "You're offline. Please check your internet connection")}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  /** Headers lie beneath it, and their buttons can still be pressed. */
  place: { position: 'absolute', left: 0, right: 0, flex: 0, zIndex: 2, pointerEvents: 'none' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(7),
    padding: scale(13),
    backgroundColor: '#f1bebc',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  text: { flexShrink: 1, fontSize: scale(11), color: AppColors.textPrimary },
});
