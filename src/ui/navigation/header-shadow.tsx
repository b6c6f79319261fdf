import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

/** A fine line under the header in the theme's colour; a theme without one keeps the phone's own shadow. */
export function navigationHeaderShadow(
  color: string = AppColors.navigationHeaderShadowColor,
): NativeStackNavigationOptions {
  if (!color) return {};
  return {
    headerShadowVisible: false,
    headerBackground: () => <View style={[styles.background, { borderBottomColor: color }]} />,
  };
}

const styles = StyleSheet.create({
  background: { flex: 1, borderBottomWidth: scale(1), backgroundColor: AppColors.background },
});
