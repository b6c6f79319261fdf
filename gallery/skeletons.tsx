import { ScrollView, StyleSheet, View } from 'react-native';
import { BrandActivityIndicator } from '#/ui/skeletons/BrandActivityIndicator';
import { Skeleton, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

export const title = 'Skeletons';
export const group = 'Messages';
export const caption = 'Where something will be';

const tile = { flex: 1, height: scale(120), borderRadius: DEFAULT_BORDER_RADIUS };

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <Skeleton width={scale(120)} height={scale(20)} />
    <SkeletonPlaceholder
      layout={[
        { width: '50%', height: scale(20), marginBottom: scale(12), borderRadius: DEFAULT_BORDER_RADIUS },
        { flexDirection: 'row', gap: scale(8), children: [tile, tile, tile] },
      ]}
    />
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item borderRadius={DEFAULT_BORDER_RADIUS} />
    </SkeletonPlaceholder>
    <BrandActivityIndicator />
    <View style={styles.dark}>
      <BrandActivityIndicator variant="dark" />
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(24) },
  dark: { backgroundColor: AppColors.darkGray, borderRadius: DEFAULT_BORDER_RADIUS },
});
