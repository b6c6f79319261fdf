import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import type { GameThumbSection } from '#/constants/games';
import type { Id } from '#/core/served/shapes';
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
  sectionId: Id;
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
  const isWaiting = !useReveal(index) || isLoading;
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
        <Strip
          {...tiles}
          sectionId={sectionId}
          gameTileWidth={gameTileWidth}
          columns={toColumns(games, rowCount)}
        />,
        isWaiting,
        // The browser measures whatever may fade out whenever it changes, which every section on its way by does.
        { exitingAnimation: isWaiting ? undefined : null },
      )}
    </View>
  );
}

interface StripProps extends LobbyTileSettings {
  sectionId: Id;
  gameTileWidth: number;
  columns: Slot[][];
}

/**
 * Draws the columns as they come into reach. A row that the lobby hands on from one section to another keeps its
 * tiles and changes their games; a list inside the list would measure them all again.
 */
function Strip({ sectionId, columns, gameTileWidth, ...tiles }: StripProps) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  useLayoutEffect(() => {
    // Also a scroll to where the strip already is would make the browser lay out the page.
    if (offset.current) scroller.current?.scrollTo({ x: 0, animated: false });
    offset.current = 0;
  }, [sectionId]);

  const { width } = useWindowDimensions();
  const step = gameTileWidth + COLUMN_GAP;
  const countWithin = (offset: number) => Math.ceil((offset + width - PADDING) / step);
  const [reached, setReached] = useState({ sectionId, count: 0 });
  const count = Math.max(countWithin(0), reached.sectionId === sectionId ? reached.count : 0);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
        const next = countWithin(offset.current) + 1;
        if (next > count) setReached({ sectionId, count: next });
      }}
      contentContainerStyle={[styles.content, { width: 2 * PADDING + columns.length * step - COLUMN_GAP }]}
    >
      {columns.slice(0, count).map((column, index) => (
        <LobbySectionColumn
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place.
          key={index}
          {...tiles}
          gameTileWidth={gameTileWidth}
          column={column}
          index={index}
        />
      ))}
    </ScrollView>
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
  }, [index, isRevealed]);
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

const styles = StyleSheet.create({
  strip: { marginTop: scale(2) },
  content: { paddingHorizontal: PADDING, gap: COLUMN_GAP },
  tile: { marginBottom: ITEM_GAP },
});
