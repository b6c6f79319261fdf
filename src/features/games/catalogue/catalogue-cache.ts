import type { GameRecord } from '#/api/platform-layer/games';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { MMKVGamesStorage } from '#/core/storage/stores';

const PREFIX = 'games-';
const memory = new Map<string, GameRecord[]>();

/** Begins with the version of the index, by which old catalogues are told. */
export const getCatalogueKey = (etag: string | null | undefined, ...parts: (string | undefined)[]) =>
  PREFIX + [etag ?? undefined, ...parts].map(String).join('-');

export function restoreCatalogue(key: string): GameRecord[] | undefined {
  const known = memory.get(key);
  if (known) return known;
  try {
    const stored = readStored(key);
    if (stored) memory.set(key, stored);
    return stored;
  } catch (failure) {
    logFailure('Could not restore games from the MMKVGamesStorage', failure);
    MMKVGamesStorage.remove(key);
  }
}

function readStored(key: string): GameRecord[] | undefined {
  const text = MMKVGamesStorage.getString(key);
  if (text === undefined) return;
  let games: unknown;
  try {
    games = JSON.parse(text);
  } catch (failure) {
    MMKVGamesStorage.remove(key);
    logFailure('MMKVGamesStorage cachedGames parsing error', failure);
    return;
  }
  if (Array.isArray(games) && games.length) return games;
  MMKVGamesStorage.remove(key);
  logFailure('MMKVGamesStorage cachedGames not an array', { persistCacheType: typeof games });
}

export function keepCatalogue(key: string, games: GameRecord[]): void {
  try {
    memory.set(key, games);
    MMKVGamesStorage.set(key, JSON.stringify(games));
  } catch (failure) {
    getLogger().error(new AppError('Failed to cache games', 'useGamesBootstrap', failure));
  }
}

/** Only catalogues of the index that is served now may be wanted again. */
export function dropStaleCatalogues(etag: string): void {
  try {
    for (const key of MMKVGamesStorage.getAllKeys()) {
      if (!key.startsWith(PREFIX + etag)) MMKVGamesStorage.remove(key);
    }
  } catch (failure) {
    logFailure('Could not delete stale games cache', failure);
  }
}

const logFailure = (message: string, cause: unknown) =>
  getLogger().error(new AppError(message, 'MMKVGamesStorage', cause));
