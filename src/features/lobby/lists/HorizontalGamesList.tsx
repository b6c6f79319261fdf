import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import { scale } from '#/ui/theme/sizes';
import { GameTileWrapper } from '../tiles/GameTileWrapper';
import type { GameTileMeta } from '../tiles/open-game';
import { getGameKey } from './game-key';
import { Separator } from './Separator';

const GAME_TILE_WIDTH = scale(96);
const ITEM_GAP = scale(7);

/** Also a place that no game fills. */
type Slot = GameRecord | undefined;

interface Props extends Partial<Omit<FlashListProps<Slot>, 'data'>> {
  games: readonly Slot[];
  width?: number;
  meta?: Partial<GameTileMeta>;
}

/** One row of games that is swiped sideways. */
export const HorizontalGamesList = ({ games, width = GAME_TILE_WIDTH, meta, ...list }: Props) => (
  <FlashList
    horizontal
    directionalLockEnabled
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.content}
    ItemSeparatorComponent={HorizontalGamesListItemSeparator}
    keyExtractor={getGameKey}
    renderItem={({ item, index }) => (
      <GameTileWrapper
        game={item}
        width={width}
        showJackpotTicker
        meta={{ source: meta?.source ?? '', index }}
      />
    )}
    {...list}
    data={games}
  />
);

const HorizontalGamesListItemSeparator = () => <Separator width={ITEM_GAP} />;

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), paddingBottom: scale(13) },
});
