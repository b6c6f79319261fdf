export { HorizontalGamesList } from './lists/HorizontalGamesList';
export { LobbySectionSkeleton } from './sections/LobbySectionSkeleton';
export { useGamesByIds } from './sections/use-catalogue';
export { FALLBACK_IMAGE, GameTile } from './tiles/GameTile';
export { GameTileWrapper } from './tiles/GameTileWrapper';
export { onGameThumbPress } from './tiles/open-game';
export { useGamesJackpotTracker } from './tiles/provider-jackpots';
export * from './tiles/tile-sizes';
