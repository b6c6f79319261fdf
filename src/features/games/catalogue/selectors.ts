import type { GameRecord } from '#/api/platform-layer/games';
import { selectPopularLiveSearchGameTag, selectPopularSearchGameTag } from '#/core/remote-config/selectors';
import type { RootState } from '#/core/store/store';
import { gamesState } from './games-state';

type Id = GameRecord['id'];

const NO_GAMES: GameRecord[] = [];
const getGames = () => gamesState.gamesList ?? NO_GAMES;

/** Works out once for each catalogue. Takes the store's state, unread, so that it can stand as a store selector. */
function ofCatalogue<Result>(derive: (games: GameRecord[]) => Result): (state?: RootState) => Result {
  let last: { games: GameRecord[]; result: Result } | undefined;
  return () => {
    const games = getGames();
    if (last?.games !== games) last = { games, result: derive(games) };
    return last.result;
  };
}

/** Keys keep the order in which the catalogue first shows them. */
function groupBy<Key>(games: GameRecord[], keysOf: (game: GameRecord) => Key[]): Map<Key, GameRecord[]> {
  const groups = new Map<Key, GameRecord[]>();
  for (const game of games) {
    for (const key of new Set(keysOf(game))) {
      const group = groups.get(key);
      if (group) group.push(game);
      else groups.set(key, [game]);
    }
  }
  return groups;
}

const vendorOf = ({ provider }: GameRecord) => (provider?.name ? [provider.name] : []);

/** @public */
export const selectAllGames: (state?: RootState) => GameRecord[] = getGames;
/** @public */
export const selectAllGamesCount = (_?: RootState) => getGames().length;
export const selectLiveGames = ofCatalogue((games) => games.filter(({ isLiveGame }) => isLiveGame === true));
export const selectNonLiveGames = ofCatalogue((games) =>
  games.filter(({ isLiveGame }) => isLiveGame !== true),
);
export const selectAllGamesMapByVendor = ofCatalogue((games) => groupBy(games, vendorOf));
export const selectAllVendors = ofCatalogue(() => [...selectAllGamesMapByVendor().keys()]);
export const selectAllGamesMapByTagName = ofCatalogue((games) =>
  groupBy(games, ({ tags = [] }) => tags.map(({ name }) => name)),
);
/** @public */
export const selectAllGameTags = ofCatalogue(() => [...selectAllGamesMapByTagName().keys()]);

const selectGamesByTagId = ofCatalogue((games) =>
  groupBy(games, ({ tags = [] }) => tags.map(({ id }) => String(id))),
);
/** Nothing when no game carries the tag. */
const findByTag = (tag: Id | undefined) => (tag ? selectGamesByTagId().get(String(tag)) : NO_GAMES);
export const selectPopularSearchGames = (state: RootState) => findByTag(selectPopularSearchGameTag(state));
export const selectPopularLiveSearchGames = (state: RootState) =>
  findByTag(selectPopularLiveSearchGameTag(state));

/** By the text of the id, which the game's own record may write as a number. */
const selectIndex = ofCatalogue((games) => new Map(games.map((game) => [String(game.id), game])));
export const selectGameById = (id: Id) => selectIndex().get(String(id));
export const selectGameBySlug = (slug: string) => getGames().find((game) => game.slug === slug);
export const selectGameByMobileGameId = (mobileGameId: string) =>
  getGames().find((game) => game.mobileGameId === mobileGameId);

const REMEMBERED_LISTS = 50;
const selectFoundLists = ofCatalogue(() => new Map<string, GameRecord[]>());

/** In the order of the ids. Equal ids give the identical list, also when a screen writes them anew each time. */
export function selectGamesByIds(ids: readonly Id[]): GameRecord[] {
  const lists = selectFoundLists();
  const key = JSON.stringify(ids.map(String));
  const games = lists.get(key) ?? ids.flatMap((id) => selectGameById(id) ?? []);
  // The list used last stands last, so the first one can go.
  lists.delete(key);
  lists.set(key, games);
  if (lists.size > REMEMBERED_LISTS) lists.delete([...lists.keys()][0] ?? '');
  return games;
}
