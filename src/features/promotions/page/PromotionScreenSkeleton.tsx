import { StyleSheet, View } from 'react-native';
import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { BANNER_HEIGHT } from './PromotionPage';

type Width = SkeletonBlock['width'];

const bar = (width: Width, height = 19, below = 8): SkeletonBlock => ({
  width,
  height: scale(height),
  marginBottom: scale(below),
  borderRadius: scale(5),
});
const lines = (...widths: Width[]) => widths.map((width) => bar(width));

const layout: SkeletonBlock[] = [
  { height: BANNER_HEIGHT, marginBottom: scale(22) },
  {
    marginHorizontal: DEFAULT_HORIZONTAL_PADDING,
    children: [
      bar(scale(180), 22),
      bar(scale(120), 19, 18),
      ...lines('100%', '90%', '95%', '100%', '90%'),
      bar('85%', 19, 28),
      bar(scale(150), 22),
      ...lines('90%', '95%', '100%'),
    ],
  },
];

export const PromotionScreenSkeleton = () => (
  <View testID="PromotionScreen-skeleton" style={styles.page}>
    <SkeletonPlaceholder layout={layout} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
