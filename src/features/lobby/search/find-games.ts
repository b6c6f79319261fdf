import Fuse, { type IFuseOptions } from 'fuse.js';
import type { GameRecord } from '#/api/platform-layer/games';

const OPTIONS: IFuseOptions<string> = {
  threshold: 0.4,
  includeScore: true,
  minMatchCharLength: 2,
  distance: 10,
};

let index: { list: readonly string[]; fuse: Fuse<string> } | undefined;

/** Texts like the term, best first. The index is built by the first search of a list. */
export function findSimilar(list: readonly string[], term: string): string[] {
  if (index?.list !== list) index = { list, fuse: new Fuse(list, OPTIONS) };
  return index.fuse.search(term).map(({ item }) => item);
}

interface Found {
  /** Games that the server found by name. */
  byName: readonly GameRecord[];
  /** Providers whose names are like the term. */
  providers: readonly string[];
  gamesByProvider: ReadonlyMap<string, readonly GameRecord[]>;
  isLiveOnly: boolean;
}

export function joinResults({ byName, providers, gamesByProvider, isLiveOnly }: Found): GameRecord[] {
  const games = [...byName, ...providers.flatMap((provider) => gamesByProvider.get(provider) ?? [])];
  return isLiveOnly ? games.filter(({ isLiveGame }) => isLiveGame) : games;
}
