import type { GameRecord } from '#/api/platform-layer/games';
import type { RaffleBooster } from '#/api/platform-layer/gamification-records';
import { RAFFLE_BOOSTER_TARGET } from '#/constants/raffles';
import { urlSafe } from '#/core/utils/strings';
import { selectGamesByIds } from '#/features/games/entry';

/** The games that a booster concerns; none for one that concerns them all. */
export function getBoosterGames(
  games: readonly GameRecord[],
  { targetEntity, entities = [] }: Pick<RaffleBooster, 'targetEntity' | 'entities'>,
): readonly GameRecord[] {
  switch (targetEntity) {
    case RAFFLE_BOOSTER_TARGET.Game:
      return selectGamesByIds(entities.map(({ id }) => id));
    case RAFFLE_BOOSTER_TARGET.Tag: {
      const ids = new Set(entities.map(({ id }) => id));
      return games.filter(({ tags }) => tags?.some(({ id }) => ids.has(String(id))));
    }
    case RAFFLE_BOOSTER_TARGET.Provider: {
      const names = new Set(entities.flatMap(({ name }) => urlSafe(name) || []));
      return games.filter(({ provider }) => names.has(urlSafe(provider?.name)));
    }
    default:
      return [];
  }
}
