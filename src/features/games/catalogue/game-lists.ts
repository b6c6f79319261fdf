import type { GameRecord } from '#/api/platform-layer/games';

/** Games without a position come last in either order. */
export function sortGamesByPosition(
  games: readonly GameRecord[],
  key: string | undefined,
  order: 'ASC' | 'DESC' = 'ASC',
): GameRecord[] {
  const direction = order === 'ASC' ? 1 : -1;
  const rankOf = ({ positions }: GameRecord) => {
    const position = (key ? positions?.[key] : undefined) ?? positions?.ROW;
    return position === undefined ? Number.MAX_VALUE : position * direction;
  };
  return games
    .map((game) => ({ game, rank: rankOf(game) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ game }) => game);
}

interface LastPlayedFilter {
  categoryIdsFilters?: readonly unknown[];
  tagsFilter?: readonly unknown[];
}

/** Categories and tags are plain values here, as the platform layer lists them with the games played last. */
export const filterLastPlayedGames = <Game extends { categories?: unknown[]; tags?: unknown[] }>(
  { categoryIdsFilters = [], tagsFilter = [] }: LastPlayedFilter,
  games: readonly Game[],
): Game[] =>
  games.filter(
    ({ categories = [], tags = [] }) =>
      categories.some((category) => categoryIdsFilters.includes(category)) ||
      tags.some((tag) => tagsFilter.includes(tag)),
  );

const SHORTEST_LIST = 4;

/** A short strip keeps its tiles on the left: empty slots fill it up. */
export function appendEmptyGameTiles<Game>({ games }: { games?: readonly Game[] }): (Game | undefined)[] {
  if (!games?.length) return [];
  return [...games, ...Array<undefined>(Math.max(0, SHORTEST_LIST - games.length)).fill(undefined)];
}
