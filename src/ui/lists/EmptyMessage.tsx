import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  /** SVG markup. */
  picture: string;
  title: string;
  description: string;
  /** The way on. */
  children: ReactNode;
}

/** What a list without records says instead. */
export const EmptyMessage = ({ picture, title, description, children }: Props) => (
  <View style={styles.message}>
    <SvgXml xml={picture} width="100%" height={scale(60)} aria-hidden />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.description}>{description}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  message: { gap: scale(12), paddingVertical: scale(48) },
  title: { fontSize: scale(19), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  description: {
    marginBottom: scale(12),
    fontSize: scale(15),
    lineHeight: scale(22),
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
});
