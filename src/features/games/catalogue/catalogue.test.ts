import type { GameRecord } from '#/api/platform-layer/games';
import { sortGamesByPosition } from '#/api/static-files/game-order';
import { filterLastPlayedGames } from './game-lists';
import { setGames } from './games-state';
import { filterGamesRestrictions, processGamesLocalisation } from './prepare-catalogue';
import { selectAllGamesMapByVendor, selectGameById, selectGamesByIds } from './selectors';

const game = (id: number, fields: Partial<GameRecord> = {}): GameRecord => ({
  id,
  slug: `game-${id}`,
  name: `Game ${id}`,
  mobileGameId: `m${id}`,
  restrictions: [],
  licenses: [{ key: 'ontario' }],
  ...fields,
});

const when = (fact: string, operator: string, value: unknown) => ({ all: [{ fact, operator, value }] });
const closed = (conditions: unknown, ...licenses: string[]) => ({ restrictions: [{ licenses, conditions }] });

test.each<[string, Partial<GameRecord>, boolean]>([
  ['without restrictions', {}, true],
  ['with no list of restrictions', { restrictions: undefined }, false],
  ['without a mobile game', { mobileGameId: '' }, false],
  ['of another licence', { licenses: [{ key: 'curacao' }] }, false],
  ['whose rules name another licence', closed(when('countryByIp', 'equal', 'FI'), 'curacao'), false],
  ['closed in this country', closed(when('countryByIp', 'in', ['CA', 'US']), 'ontario'), false],
  ['closed in another country', closed(when('countryByIp', 'equal', 'FI'), 'ontario'), true],
  ['closed in this region', closed(when('regionOfAction', 'equal', 'CA:ON'), 'curacao', 'ontario'), false],
  [
    'closed to a country of registration',
    closed(when('countryOfRegistration', 'equal', 'CA'), 'ontario'),
    true,
  ],
  ['with rules that cannot be read', closed({ all: [{ fact: 'age', operator: 'near' }] }, 'ontario'), false],
  ['with rules that are no rules', closed('always', 'ontario'), false],
])('a game %s is offered: %#', async (_, fields, isOffered) => {
  const facts = { countryByIp: 'CA', regionOfAction: 'CA:ON', countryOfRegistration: undefined };
  const kept = await filterGamesRestrictions([game(1, fields), game(2)], facts, 'ontario', 'CA');
  expect(kept.map(({ id }) => id)).toEqual(isOffered ? [1, 2] : [2]);
});

test('a game stands at its place in the country, else in the rest of the world, else last', () => {
  const games = [game(1), game(2, { positions: { CA: 5, ROW: 1 } }), game(3, { positions: { ROW: 3 } })];
  const order = (...args: [string, 'DESC'?]) => sortGamesByPosition(games, ...args).map(({ id }) => id);
  expect(order('CA')).toEqual([3, 2, 1]);
  expect(order('ca')).toEqual([3, 2, 1]);
  expect(order('FI')).toEqual([2, 3, 1]);
  expect(order('FI', 'DESC')).toEqual([3, 2, 1]);
});

test('games played last are chosen by category or tag, written as numbers or as texts', () => {
  const played = [{ categories: [12] }, { tags: ['7'] }, { categories: ['13'], tags: [8] }];
  const filter = { categoryIdsFilters: ['12'], tagsFilter: [7] };
  expect(filterLastPlayedGames(filter, played)).toEqual(played.slice(0, 2));
});

test('localised pictures replace the others, but no game loses its thumbnail', () => {
  const thumbnail = { src: '/a.jpg' };
  const meta = { thumbnail, sticker: { src: '/new.png' } };
  const localisation = {
    en_CA: { name: 'Eh', meta: { animatedThumbnail: { src: '/b.gif' } } },
    fi_FI: { name: 'Moi' },
  };
  const localise = (locale: string) => processGamesLocalisation([game(1, { meta, localisation })], locale)[0];
  expect(localise('en_CA')).toMatchObject({
    name: 'Eh',
    meta: { thumbnail, animatedThumbnail: { src: '/b.gif' } },
  });
  expect(localise('en_CA')?.meta?.sticker).toBeUndefined();
  expect(localise('fi_FI')).toMatchObject({ name: 'Moi', meta });
  expect(localise('sv_SE')).toMatchObject({ name: 'Game 1', meta });
});

test('equal questions get the identical answer until the catalogue is replaced', () => {
  expect(selectGamesByIds([1])).toEqual([]);
  const provider = { name: 'Copper Fox' };
  const games = [game(3, { provider }), game(4), game(5, { provider })];
  setGames(games);
  const found = selectGamesByIds([3, 9, '3']);
  expect(found).toEqual([games[0], games[0]]);
  expect(selectGameById('4')).toBe(games[1]);
  expect(selectAllGamesMapByVendor().get('Copper Fox')).toEqual([games[0], games[2]]);

  for (let id = 0; id < 49; id += 1) selectGamesByIds([id]);
  expect(selectGamesByIds([3, 9, 3])).toBe(found);
  setGames([...games]);
  expect(selectGamesByIds([3, 9, 3])).not.toBe(found);
});
