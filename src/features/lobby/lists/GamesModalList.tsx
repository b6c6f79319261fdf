import { FlashList } from '@shopify/flash-list';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import type { GameThumbSection } from '#/constants/games';
import { translate } from '#/core/translation/i18n';
import { HorizontalLogo } from '#/icons/HorizontalLogo';
import { withTransition } from '#/ui/animations/with-animation';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { LobbySectionSkeleton } from '../sections/LobbySectionSkeleton';
import { GameTileWrapper } from '../tiles/GameTileWrapper';
import { GAME_TILE_PROPORTION_COEFF } from '../tiles/tile-sizes';
import { getGameKey } from './game-key';
import { Separator } from './Separator';

const GRID_GAP = scale(7);
const PADDING_HORIZONTAL = scale(12);

interface Props {
  games?: readonly GameRecord[];
  isLoading?: boolean;
  numColumns?: number;
  showTitle?: boolean;
  showProviderName?: boolean;
  source?: GameThumbSection | '';
}

/** A whole list of games as a grid. */
export function GamesModalList({
  games,
  isLoading = false,
  numColumns = 3,
  showTitle,
  showProviderName,
  source = '',
}: Props) {
  const screen = useWindowDimensions().width;
  const width = (screen - 2 * PADDING_HORIZONTAL - GRID_GAP * (numColumns - 1)) / numColumns;
  return withTransition(
    <LobbySectionSkeleton
      rows={5}
      columns={3}
      width={width}
      horizontalSpacing={GRID_GAP}
      rowContainerStyle={styles.skeleton}
    />,
    games?.length ? (
      <FlashList
        testID="GamesModalList"
        data={games}
        numColumns={numColumns}
        keyExtractor={getGameKey}
        renderItem={({ item, index }) => (
          <GameTileWrapper
            game={item}
            width={width}
            height={width * GAME_TILE_PROPORTION_COEFF}
            showTitle={showTitle}
            showProviderName={showProviderName}
            showJackpotTicker
            meta={{ source, index }}
          />
        )}
        ItemSeparatorComponent={GamesModalListItemSeparator}
        contentContainerStyle={styles.grid}
      />
    ) : (
      <NoGames />
    ),
    isLoading,
  );
}

const GamesModalListItemSeparator = () => <Separator height={GRID_GAP} />;

const NoGames = () => (
  <View style={styles.empty}>
    <HorizontalLogo variant="dark" />
    <Text style={styles.text}>
      {translate('games.noGamesInSection', 'There are no games in this section yet')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // Each cell of the grid is a gap wider than its tile.
  grid: {
    paddingVertical: PADDING_HORIZONTAL,
    paddingLeft: PADDING_HORIZONTAL,
    paddingRight: PADDING_HORIZONTAL - GRID_GAP,
  },
  skeleton: { padding: PADDING_HORIZONTAL, paddingHorizontal: PADDING_HORIZONTAL },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(35), padding: scale(20) },
  text: { fontSize: scale(16), fontWeight: '600', textAlign: 'center', color: AppColors.textPrimary },
});
