import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FallbackImage } from '#/icons/assets';
import { ProgressiveImage } from '#/ui/images/ProgressiveImage';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS } from '#/ui/theme/sizes';
import { GameTile, type GameTileProps } from './GameTile';
import { GAME_TILE_DEFAULT_WIDTH, GAME_TILE_PROPORTION_COEFF } from './tile-sizes';

type Props = Omit<GameTileProps, 'game'> & Partial<Pick<GameTileProps, 'game'>>;

/** A place for a game in a list, also when there is none to fill it. */
export const GameTileWrapper = ({ game, ...props }: Props) =>
  game ? <GameTile {...props} game={game} /> : <EmptyGameTile {...props} />;

interface EmptyGameTileProps {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

export function EmptyGameTile({ width = GAME_TILE_DEFAULT_WIDTH, height, style }: EmptyGameTileProps) {
  return (
    <View
      aria-hidden
      style={[styles.slot, style, { width, height: height ?? width * GAME_TILE_PROPORTION_COEFF }]}
    >
      <ProgressiveImage
        source={FallbackImage}
        width={width / 2}
        height={width / 2}
        containerStyle={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.gameTileBackground,
  },
  picture: { opacity: 0.15, borderRadius: DEFAULT_BORDER_RADIUS },
});
