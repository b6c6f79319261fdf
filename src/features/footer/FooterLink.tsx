import { StyleSheet } from 'react-native';
import { followLink } from '#/core/navigation/follow-link';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const FooterLink = ({ label, url }: { label?: string; url?: string }) => (
  <Touchable accessibilityRole="link" onPress={() => followLink(url)} style={styles.link}>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  label: { fontSize: scale(14), fontWeight: '600', color: AppColors.white },
});
