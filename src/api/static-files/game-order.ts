interface Positioned {
  /** By country code in capitals; "ROW" holds for every other country. */
  positions?: Record<string, number>;
}

/** A sorted copy; games without a position come last in either order. */
export function sortGamesByPosition<Game extends Positioned>(
  games: readonly Game[],
  country: string,
  order: 'ASC' | 'DESC' = 'ASC',
): Game[] {
  // The place of an address may be told in small letters.
  const key = country.toUpperCase();
  const direction = order === 'ASC' ? 1 : -1;
  const rankOf = ({ positions }: Game) => {
    const position = positions?.[key] ?? positions?.ROW;
    return position === undefined ? Number.MAX_VALUE : position * direction;
  };
  return games
    .map((game) => ({ game, rank: rankOf(game) }))
    .sort((one, other) => one.rank - other.rank)
    .map(({ game }) => game);
}
