import { ScrollView, StyleSheet, View } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Colours and type';
export const group = 'Foundations';
export const caption = 'The palette by role, and the weights of the typeface';

const weights = ['400', '500', '600', '700', '900'] as const;

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    {weights.map((fontWeight) => (
      <Text key={fontWeight} style={[styles.sample, { fontWeight }]}>
        Your winnings: €1,234.50
      </Text>
    ))}
    <Divider />
    <View style={styles.colors}>
      {Object.entries(AppColors).map(([role, color]) => (
        <View key={role} style={styles.role}>
          <View style={[styles.swatch, { backgroundColor: color }]} />
          <Text style={styles.name} numberOfLines={1}>
            {role}
          </Text>
        </View>
      ))}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(12) },
  sample: { fontSize: scale(18), color: AppColors.textPrimary },
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(12) },
  role: { width: scale(92), gap: scale(4) },
  swatch: {
    height: scale(44),
    borderRadius: DEFAULT_BORDER_RADIUS,
    borderWidth: 1,
    borderColor: AppColors.border,
  },
  name: { fontSize: scale(10), color: AppColors.textPrimary },
});
