import type { LobbyConfig } from '#/api/static-files/types';
import { buildSections, getSectionType } from './build-sections';
import { toColumns } from './LobbySection';

const lobby = (extra: Partial<LobbyConfig> = {}): LobbyConfig => ({
  sections: [
    { id: '1', name: 'LiveSpins', order: 1, games: [] },
    { id: '2', name: 'TopGames', order: 2000, games: [] },
  ],
  showLastPlayedGames: true,
  showAllGames: true,
  ...extra,
});
const build = (sources: Partial<Parameters<typeof buildSections>[0]> = {}) =>
  buildSections({
    lobbyName: 'casino',
    lobby: lobby(),
    lastPlayedCount: 0,
    hasLiveStreams: false,
    ...sources,
  });
const ids = (sources?: Parameters<typeof build>[0]) => build(sources).map(({ id }) => id);

test('the player comes first and the whole catalogue last, whatever the file says of their order', () => {
  expect(ids()).toEqual(['2', 'all']);
  expect(ids({ lastPlayedCount: 1, hasLiveStreams: true })).toEqual(['lastPlayed', 'livespins', '2', 'all']);
  expect(
    ids({ lastPlayedCount: 1, lobby: lobby({ showLastPlayedGames: false, showAllGames: false }) }),
  ).toEqual(['2']);
  expect(ids({ lobby: undefined, lastPlayedCount: 3 })).toEqual([]);
});

test.each([
  ['casino', 4, false],
  ['casino', 5, true],
  ['live-casino', 3, false],
  ['live-casino', 4, true],
] as const)(
  '%s with %i games played last offers the whole list: %s',
  (lobbyName, lastPlayedCount, showSeeAll) => {
    expect(build({ lobbyName, lastPlayedCount })[0]).toMatchObject({ id: 'lastPlayed', showSeeAll });
  },
);

test('the operator’s sections take over from one another', () => {
  const types = ['slots', '7', 'all', 'lastPlayed'].map((id) =>
    getSectionType({ id, name: 'Any', games: [], mobileRowCount: 2 }),
  );
  expect(types).toEqual([2, 2, 'all', 'lastPlayed']);
});

test('games fill a column before the next one, and no strip grows longer than 20 columns', () => {
  const games = Array.from({ length: 65 }, (_, id) => ({ id, slug: `${id}`, name: `${id}` }));
  const columns = (count: number, rows: number) =>
    toColumns(games.slice(0, count), rows).map((column) => column.map((game) => game?.id));
  expect(columns(7, 2)).toEqual([[0, 1], [2, 3], [4, 5], [6]]);
  expect(columns(65, 3)).toHaveLength(20);
});
