import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import { GAME_THMB_SECTION } from '#/constants/games';
import { dismissKeyboard } from '#/core/utils/timing';
import { BrandActivityIndicator } from '#/ui/skeletons/BrandActivityIndicator';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { GameTile, type TileBackground } from '../tiles/GameTile';
import { GameSearchResultItem } from './GameSearchResultItem';
import { SearchNotFound } from './SearchNotFound';
import { useSearch } from './search-context';
import { type SearchVariant, useGamesSearch } from './use-games-search';

export const GAME_SEARCH_MODAL_PADDING = scale(14);
const GAME_SEARCH_GRID_GAP = Math.round(scale(6));

interface Props {
  /** Of the popular games; hits come in rows. */
  numColumns?: number;
  searchVariant?: SearchVariant;
  elementsColorVariant?: TileBackground;
}

/** What the nearest search field has found. */
export function GamesSearch({ numColumns = 4, searchVariant, elementsColorVariant = 'light' }: Props) {
  const { searchTerm, loading } = useSearch();
  const result = useGamesSearch(searchTerm, { searchVariant });
  const list = useRef<FlashListRef<GameRecord>>(null);
  const [width, setWidth] = useState(0);
  useEffect(() => {
    if (!searchTerm) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [searchTerm]);

  if (loading) return <BrandActivityIndicator variant={elementsColorVariant} />;
  if (!result) return null;
  const { games, title, type } = result;
  const isGrid = type === 'popularSearch';
  // Tiles that had to measure themselves would be empty at first, and the list would find room for all of them.
  const tileWidth = (width - GRID_PADDING) / numColumns - GAME_SEARCH_GRID_GAP;
  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <FlashList
          key={type}
          ref={list}
          testID={`GamesSearch-${type}`}
          data={games}
          numColumns={isGrid ? numColumns : 1}
          // A game found both by its name and by its provider is listed twice.
          keyExtractor={({ slug, id }, index) => `${type}-${slug || id || ''}-${index}`}
          renderItem={({ item, index }) =>
            isGrid ? (
              <GameTile
                game={item}
                width={tileWidth}
                showProviderName={false}
                gameTileBackgroundVariant={elementsColorVariant}
                onPress={dismissKeyboard}
                meta={{ source: GAME_THMB_SECTION.SEARCH_GAMES, index }}
              />
            ) : (
              <GameSearchResultItem
                game={item}
                index={index}
                gameTileBackgroundVariant={elementsColorVariant}
              />
            )
          }
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={title && games.length ? <Text style={styles.title}>{title}</Text> : <Gap />}
          ListFooterComponent={<View style={styles.footer} />}
          ListEmptyComponent={SearchNotFound}
          contentContainerStyle={styles.content}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
        />
      )}
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

// Each cell is a gap wider than its tile.
const padding = {
  paddingLeft: GAME_SEARCH_MODAL_PADDING,
  paddingRight: GAME_SEARCH_MODAL_PADDING - GAME_SEARCH_GRID_GAP,
};
const GRID_PADDING = padding.paddingLeft + padding.paddingRight;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: padding,
  gap: { height: GAME_SEARCH_GRID_GAP },
  footer: { height: GAME_SEARCH_MODAL_PADDING },
  title: {
    marginTop: scale(6),
    marginBottom: scale(12),
    fontSize: scale(13),
    fontWeight: '500',
    color: AppColors.textPrimary,
  },
});
