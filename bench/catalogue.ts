import { seedGames } from '../sandbox/content/games';
import { sortGamesByPosition } from '../src/api/static-files/game-order';
import { applyRestrictions } from '../src/features/games/catalogue/restriction-rules';

const GAMES = 10_000;
const facts = { countryByIp: 'FI', countryOfRegistration: 'FI' };

/** Milliseconds to filter and order a large index for a player, and to parse it. */
export async function measureCatalogue(): Promise<{ filtering: number; parsing: number }> {
  const seed = seedGames();
  const index = JSON.stringify(
    Array.from({ length: GAMES }, (_, id) => ({ ...seed[id % seed.length], id, slug: `game-${id}` })),
  );
  const start = performance.now();
  const games = JSON.parse(index);
  const parsed = performance.now();
  const { allowed } = await applyRestrictions(games, facts, 'finland');
  sortGamesByPosition(allowed, facts.countryByIp);
  return { parsing: parsed - start, filtering: performance.now() - parsed };
}
