import type { GameRecord } from '#/api/platform-layer/games';

export const getGameKey = (game: GameRecord | undefined, index: number): string =>
  `game-${game?.slug || game?.id || index}`;
