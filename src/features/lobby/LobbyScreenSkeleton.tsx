import { StyleSheet, View } from 'react-native';
import { StatusBarOffset } from '#/ui/layout/status-bar';
import { useMountTimeLogger } from '#/ui/loader/use-mount-time-logger';
import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { CATEGORY_BAR_HEIGHT, getHeaderHeight } from './header/heights';
import { GAME_TILE_DEFAULT_HEIGHT, GAME_TILE_DEFAULT_WIDTH, ITEM_GAP } from './tiles/tile-sizes';

interface Props {
  tileWidth?: number;
  tileHeight?: number;
  isLoggedIn: boolean;
}

/** Stands for the whole lobby until its first games are known. */
export function LobbyScreenSkeleton({
  tileWidth = GAME_TILE_DEFAULT_WIDTH,
  tileHeight = GAME_TILE_DEFAULT_HEIGHT,
  isLoggedIn,
}: Props) {
  useMountTimeLogger(5, 'Lobby loading stuck for a more than 5s');
  const section = [titleRow, tileRow(tileWidth, tileHeight), tileRow(tileWidth, tileHeight)];
  const categoryBar = { height: CATEGORY_BAR_HEIGHT, marginTop: getHeaderHeight(isLoggedIn) };
  return (
    <View testID="LobbyScreenSkeleton" style={styles.screen}>
      <StatusBarOffset />
      <SkeletonPlaceholder layout={[categoryBar, ...section, ...section]} />
    </View>
  );
}

const MARGIN = scale(13.5);
const corners = { borderRadius: DEFAULT_BORDER_RADIUS };

const titleRow: SkeletonBlock = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  marginHorizontal: MARGIN,
  marginVertical: scale(17.5),
  children: [
    { width: scale(160), height: scale(18), ...corners },
    { width: scale(60), height: scale(18), ...corners },
  ],
};

const tileRow = (width: number, height: number): SkeletonBlock => ({
  flexDirection: 'row',
  marginLeft: MARGIN,
  marginBottom: ITEM_GAP,
  children: [0, 1, 2, 3].map(() => ({ width, height, marginRight: ITEM_GAP, ...corners })),
});

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.background },
});
