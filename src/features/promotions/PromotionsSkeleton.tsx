import { StyleSheet, View } from 'react-native';
import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';

const button: SkeletonBlock = { width: '45%', height: scale(38), borderRadius: DEFAULT_BORDER_RADIUS };

const card: SkeletonBlock[] = [
  {
    height: scale(240),
    borderTopLeftRadius: DEFAULT_BORDER_RADIUS,
    borderTopRightRadius: DEFAULT_BORDER_RADIUS,
  },
  {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: scale(14),
    marginBottom: scale(25),
    children: [button, button],
  },
];

export const PromotionsSkeleton = () => (
  <View testID="PromotionsScreen-skeleton" style={styles.list}>
    <SkeletonPlaceholder layout={[...card, ...card, ...card]} />
  </View>
);

const styles = StyleSheet.create({ list: { flex: 1 } });
