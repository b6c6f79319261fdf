interface Positioned {
  /** By country code; "ROW" holds for every other country. */
  positions?: Record<string, number>;
}

/** A sorted copy; games without a position come last in either order. */
export function sortGamesByPosition<Game extends Positioned>(
  games: readonly Game[],
  country: string,
  order: 'ASC' | 'DESC' = 'ASC',
): Game[] {
  const direction = order === 'ASC' ? 1 : -1;
  const position = ({ positions }: Game) => positions?.[country] ?? positions?.ROW;

  return [...games].sort((one, other) => {
    const [first, second] = [position(one), position(other)];
    if (first === undefined || second === undefined) {
      return Number(first === undefined) - Number(second === undefined);
    }
    return (first - second) * direction;
  });
}
