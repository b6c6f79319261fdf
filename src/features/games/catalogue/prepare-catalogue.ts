import type { GameRecord } from '#/api/platform-layer/games';
import { sortGamesByPosition } from '#/api/static-files/game-order';
import { getLogger } from '#/core/logger/logger';
import { applyRestrictions, type RestrictionFacts } from './restriction-rules';

export async function filterGamesRestrictions(
  games: GameRecord[],
  facts: RestrictionFacts,
  legislation: string,
  positionKey?: string,
): Promise<GameRecord[]> {
  const { allowed, unreadable } = await applyRestrictions(games, facts, legislation);
  if (unreadable.length) {
    getLogger().warn('Games with unreadable restrictions are not offered', {
      games: unreadable.map(({ id }) => id),
    });
  }
  return positionKey ? sortGamesByPosition(allowed, positionKey) : allowed;
}

/** Name and pictures in the player's language, given as the back office writes it ("en_CA"). */
export const processGamesLocalisation = (games: GameRecord[], locale: string): GameRecord[] =>
  games.map((game) => {
    const localised = game.localisation?.[locale];
    return {
      ...game,
      name: localised?.name || game.name,
      // Localised pictures replace all others, but no game goes without a thumbnail.
      meta: {
        ...(localised?.meta ?? game.meta),
        thumbnail: localised?.meta?.thumbnail ?? game.meta?.thumbnail,
      },
    };
  });
