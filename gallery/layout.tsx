import { ScrollView, StyleSheet, View } from 'react-native';
import { FLOATING_CONTAINER_LAYOUT, FloatingContainer } from '#/ui/layout/FloatingContainer';
import { GradientText } from '#/ui/layout/GradientText';
import { FlatLinearGradient, LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Layout';
export const group = 'Foundations';
export const caption = 'Gradients and what floats above a page';

const jackpot = 'Mega jackpot';
const gold = [BrandPalette.golden_from, AppColors.budhaGold] as const;

export const Example = () => (
  <View style={styles.screen}>
    <ScrollView contentContainerStyle={styles.content}>
      <LinearGradient style={styles.band} />
      <LinearGradient colors={gold} style={styles.band} />
      <FlatLinearGradient style={styles.band} />
      <GradientText colors={gold} style={styles.prize}>
        {jackpot}
      </GradientText>
    </ScrollView>
    <FloatingContainer>
      <Text style={styles.text}>This card stays above the gesture bar while the page scrolls.</Text>
    </FloatingContainer>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.background },
  content: {
    padding: DEFAULT_HORIZONTAL_PADDING,
    paddingBottom: FLOATING_CONTAINER_LAYOUT.VERTICAL_SPACING,
    gap: scale(12),
  },
  band: { height: scale(64), borderRadius: DEFAULT_BORDER_RADIUS },
  prize: { fontSize: scale(32), fontWeight: '900' },
  text: { fontSize: scale(14), color: AppColors.textPrimary },
});
