import { StyleSheet, View } from 'react-native';
import { GAME_TILE_PROPORTION_COEFF } from '#/features/lobby/entry';
import { cardSkeletonLayout } from '#/ui/cards/CardSkeleton';
import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { UserDashboardLastPlayedSettings, UserDashboardShortcutsSettings } from './sections/section-settings';

const { GAME_TILE_WIDTH } = UserDashboardLastPlayedSettings;
const { TILE_SIZE } = UserDashboardShortcutsSettings;

/** The outline of a usual dashboard, in the sizes of its sections. */
export const UserDashboardSkeleton = () => (
  <View style={styles.page}>
    <SkeletonPlaceholder layout={layout} />
  </View>
);

const row = (tile: SkeletonBlock): SkeletonBlock => ({
  flexDirection: 'row',
  marginBottom: scale(20),
  paddingLeft: scale(20),
  children: Array.from({ length: 5 }, () => ({
    marginRight: scale(7),
    borderRadius: DEFAULT_BORDER_RADIUS,
    ...tile,
  })),
});

const title = (marginTop: number): SkeletonBlock => ({
  width: scale(140),
  height: scale(25),
  borderRadius: DEFAULT_BORDER_RADIUS,
  marginTop,
  marginBottom: scale(10),
  marginLeft: scale(20),
});

const layout: SkeletonBlock[] = [
  { height: scale(200) },
  row({ width: TILE_SIZE, height: TILE_SIZE, marginTop: scale(20) }),
  title(scale(25)),
  row({ width: GAME_TILE_WIDTH, height: GAME_TILE_WIDTH * GAME_TILE_PROPORTION_COEFF }),
  title(scale(15)),
  ...cardSkeletonLayout,
];

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.background },
});
