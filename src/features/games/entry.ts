export { appendEmptyGameTiles, filterLastPlayedGames } from './catalogue/game-lists';
export { useGamesList } from './catalogue/games-state';
export * from './catalogue/selectors';
export { checkIfLiveStream, getGameThumbUrl, getWatermarkParams } from './catalogue/tile-image';
export { useGamesBootstrap } from './catalogue/use-games-bootstrap';
export { LiveSpinsWithFeatureFlag } from './live-streams/LiveSpins';
export { startGames } from './start';
