import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { isPortrait } from '#/ui/theme/orientation';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { GAME_TILE_DEFAULT_WIDTH, GAME_TILE_PROPORTION_COEFF, ITEM_GAP } from '../tiles/tile-sizes';

interface Props {
  rows: number;
  columns?: number;
  width?: number;
  height?: number;
  horizontalSpacing?: number;
  rowContainerStyle?: StyleProp<ViewStyle>;
}

/** Stands for the tiles of one section or list. */
export function LobbySectionSkeleton({
  rows,
  columns = isPortrait() ? 3 : 6,
  width = GAME_TILE_DEFAULT_WIDTH,
  height,
  horizontalSpacing = ITEM_GAP,
  rowContainerStyle,
}: Props) {
  return (
    <View aria-hidden style={[styles.row, rowContainerStyle]}>
      {positions(columns).map((column) => (
        <View key={column} style={{ marginRight: horizontalSpacing }}>
          {positions(rows).map((row) => (
            <View
              key={row}
              style={[styles.block, { width, height: height ?? width * GAME_TILE_PROPORTION_COEFF }]}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const positions = (length: number) => Array.from({ length }, (_, position) => position);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: scale(14),
    overflow: 'hidden',
    backgroundColor: AppColors.background,
  },
  block: {
    marginBottom: ITEM_GAP,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.skeletonBackground,
  },
});
