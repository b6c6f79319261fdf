interface LastPlayedFilter {
  categoryIdsFilters?: readonly unknown[];
  tagsFilter?: readonly unknown[];
}

/** Categories and tags are plain ids here, which the platform layer writes as numbers or as texts. */
export const filterLastPlayedGames = <Game extends { categories?: unknown[]; tags?: unknown[] }>(
  { categoryIdsFilters = [], tagsFilter = [] }: LastPlayedFilter,
  games: readonly Game[],
): Game[] => {
  const [wantedCategories, wantedTags] = [categoryIdsFilters, tagsFilter].map((ids) => ids.map(String));
  return games.filter(
    ({ categories = [], tags = [] }) =>
      categories.some((category) => wantedCategories?.includes(String(category))) ||
      tags.some((tag) => wantedTags?.includes(String(tag))),
  );
};

const SHORTEST_LIST = 4;

/** A short strip keeps its tiles on the left: empty slots fill it up. */
export function appendEmptyGameTiles<Game>({ games }: { games?: readonly Game[] }): (Game | undefined)[] {
  if (!games?.length) return [];
  return [...games, ...Array<undefined>(Math.max(0, SHORTEST_LIST - games.length)).fill(undefined)];
}
