import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { buildSettings } from '#/platform/build-settings';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const { appVersion, env, predefinedEnv } = buildSettings;

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

const label =
  predefinedEnv === 'production'
    ? appVersion
    : `${appVersion} ${capitalize(predefinedEnv)} runned as ${capitalize(env)}`;

export const AppVersionLabel = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.label, style]}>{label}</Text>
);

const styles = StyleSheet.create({
  label: { fontSize: scale(8), textAlign: 'center', color: AppColors.midGray },
});
