import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import { scale } from '#/ui/theme/sizes';
import { GameTile } from '../tiles/GameTile';
import type { GameTileMeta } from '../tiles/open-game';
import { getGameKey } from './game-key';
import { Separator } from './Separator';

const GAME_TILE_WIDTH = scale(96);
const ITEM_GAP = scale(7);

interface Props extends Partial<Omit<FlashListProps<GameRecord>, 'data'>> {
  games: readonly GameRecord[];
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
      <GameTile game={item} width={width} showJackpotTicker meta={{ source: meta?.source ?? '', index }} />
    )}
    {...list}
    data={games}
  />
);

const HorizontalGamesListItemSeparator = () => <Separator width={ITEM_GAP} />;

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), paddingBottom: scale(13) },
});
