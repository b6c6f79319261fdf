import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import type { GameThumbSection } from '#/constants/games';
import { withTransition } from '#/ui/animations/with-animation';
import { scale } from '#/ui/theme/sizes';
import { GameTileWrapper } from '../tiles/GameTileWrapper';
import {
  GAME_TILE_DEFAULT_BOTTOM_TEXT_HEIGHT,
  GAME_TILE_DEFAULT_WIDTH,
  GAME_TILE_PROPORTION_COEFF,
  ITEM_GAP,
} from '../tiles/tile-sizes';
import { LobbySectionSkeleton } from './LobbySectionSkeleton';
import type { LobbyTileSettings } from './tile-settings';

/** The rest is on the section's own page. */
const MAX_COLUMNS = 20;
const COLUMN_GAP = scale(6.5);
const PADDING = scale(14);
const REVEAL_STEP = 50;
/** Sections further down are not there yet when the lobby opens. */
const REVEALED_IN_TURN = 6;

type Slot = GameRecord | undefined;

interface Props extends LobbyTileSettings {
  sectionId: number | string;
  /** Of the section in its lobby. */
  index: number;
  rows?: number;
  games: readonly Slot[];
  isLoading: boolean;
}

/** Games in columns, filled from top to bottom, that the player swipes sideways. */
export function LobbySection({ sectionId, index, rows, games, isLoading, ...tiles }: Props) {
  const { gameTileWidth = GAME_TILE_DEFAULT_WIDTH, showGameTitle = false, showProviderName = true } = tiles;
  const rowCount = rows || 1;
  const isRevealed = useReveal(index);
  const list = useRef<FlashListRef<Slot[]>>(null);

  // The row has been handed on from another section, with that one's place in the strip.
  useLayoutEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [sectionId]);

  const textHeight = showGameTitle || showProviderName ? GAME_TILE_DEFAULT_BOTTOM_TEXT_HEIGHT : 0;
  const tileHeight = gameTileWidth * GAME_TILE_PROPORTION_COEFF + textHeight + ITEM_GAP;
  return (
    <View style={[styles.strip, { height: rowCount * tileHeight }]}>
      {withTransition(
        <LobbySectionSkeleton
          rows={rowCount}
          width={gameTileWidth}
          height={tileHeight - ITEM_GAP}
          horizontalSpacing={COLUMN_GAP}
        />,
        <FlashList
          ref={list}
          horizontal
          data={toColumns(games, rowCount)}
          keyExtractor={(column, position) => `${position}-${column[0]?.id}`}
          renderItem={({ item, index: position }) => (
            <LobbySectionColumn {...tiles} gameTileWidth={gameTileWidth} column={item} index={position} />
          )}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={styles.content}
          showsHorizontalScrollIndicator={false}
          drawDistance={gameTileWidth}
        />,
        isLoading || !isRevealed,
      )}
    </View>
  );
}

export function toColumns(games: readonly Slot[], rows: number): Slot[][] {
  const count = Math.min(MAX_COLUMNS, Math.ceil(games.length / rows));
  return Array.from({ length: count }, (_, column) => games.slice(column * rows, (column + 1) * rows));
}

/** The strips of a fresh lobby appear one after another from the top, so that none holds up the first. */
function useReveal(index: number): boolean {
  const [isRevealed, setIsRevealed] = useState(index >= REVEALED_IN_TURN);
  useEffect(() => {
    if (isRevealed) return;
    const timer = setTimeout(() => setIsRevealed(true), (index + 1) * REVEAL_STEP);
    return () => clearTimeout(timer);
  }, []);
  return isRevealed;
}

interface ColumnProps extends LobbyTileSettings {
  gameTileWidth: number;
  column: Slot[];
  index: number;
}

function LobbySectionColumn({
  column,
  index,
  lobbyName,
  gameTileWidth,
  showGameTitle,
  showProviderName,
}: ColumnProps) {
  const source: GameThumbSection = `lobby-${lobbyName}`;
  return (
    <View>
      {column.map((game, row) => (
        <GameTileWrapper
          // biome-ignore lint/suspicious/noArrayIndexKey: a recycled column keeps its tiles and changes their games.
          key={row}
          game={game}
          width={gameTileWidth}
          showTitle={showGameTitle}
          showProviderName={showProviderName}
          showJackpotTicker
          lobbyName={lobbyName}
          style={styles.tile}
          meta={{ source, index }}
        />
      ))}
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  strip: { marginTop: scale(2) },
  content: { paddingHorizontal: PADDING },
  tile: { marginBottom: ITEM_GAP },
  separator: { width: COLUMN_GAP },
});
