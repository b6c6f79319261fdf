export { HorizontalGamesList } from './lists/HorizontalGamesList';
export { LobbySectionSkeleton } from './sections/LobbySectionSkeleton';
export { useGamesByIds } from './sections/use-catalogue';
export { FALLBACK_IMAGE, GameTile, type GameTileProps } from './tiles/GameTile';
export { EmptyGameTile, GameTileWrapper } from './tiles/GameTileWrapper';
export { type GameTileMeta, onGameThumbPress, onGameTilePress } from './tiles/open-game';
export { useGamesJackpotTracker } from './tiles/provider-jackpots';
export * from './tiles/tile-sizes';
