/*
 * Runs the lobby endpoint through the real base query against a local HTTP server, and checks the
 * sorting of games by itself. The tests share one store, one cache and one server, and their order
 * counts: the first one needs the configuration to be missing at its start and then sets it, and
 * the second relies on it being there.
 */
import { setAuth } from '#/core/auth/slice';
import { setRemoteConfig } from '#/core/remote-config/slice';
import { bindBaseQuery, s3Api } from '#/core/requests/caches';
import { coreClientApi } from '#/core/requests/core-endpoints';
import { provideService } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { startScriptedServer } from '../testing/scripted-server';
import { dynamicBaseQuery } from './base-query';
import { featureFilesApi } from './endpoints';
import { sortGamesByPosition } from './game-order';

// Swaps in the Node build of axios with its HTTP adapter, so that the requests really reach the
// local server with their headers.
jest.mock('axios', () => jest.requireActual('../testing/node-axios'));

const { dispatch } = getStore();
const { getLobbyConfig } = featureFilesApi.endpoints;
const request = { lobbyName: 'casino', lang: 'fr-ca', countryByIp: 'CA' };

let server: Awaited<ReturnType<typeof startScriptedServer>>;
beforeAll(async () => {
  server = await startScriptedServer();
  bindBaseQuery(s3Api, dynamicBaseQuery);
  // Puts the market into the cache without a request, so that the server's list holds nothing but
  // file requests.
  await dispatch(
    coreClientApi.util.upsertQueryData('getUserLocalisation', {}, { market: 'en', license: 'curacao' }),
  );
  // Logged in from the start, so that there is a token which could wrongly go along.
  dispatch(setAuth({ accessToken: 'token' }));
});
afterAll(() => server.stop());

test('a lobby file is asked for in public and arrives in order, once the configuration is there', async () => {
  const game = (id: number, positions?: Record<string, number>) => ({ id, positions });
  server.answerWith(() => ({
    body: {
      sections: [
        { id: 'b', name: 'B', order: 3, games: [] },
        { id: 'a', name: 'A', order: 1, games: [game(1), game(2, { ROW: 5 }), game(3, { CA: 2, ROW: 9 })] },
      ],
    },
  }));

  // Without a configuration the base query answers by itself with status 0, and the server hears
  // nothing.
  const early = await dispatch(getLobbyConfig.initiate(request));
  expect(early.error).toEqual({ status: 0, data: null });
  expect(server.received).toEqual([]);

  const middlewareConfig = { assetsOrigin: server.url };
  dispatch(setRemoteConfig({ staticConfig: { lang: 'en', middlewareConfig } }));
  const { data } = await dispatch(getLobbyConfig.initiate(request, { forceRefetch: true }));
  // Section "a" has order 1 and precedes "b" with 3. For CA, game 3 ranks 2 by its own entry, not
  // 9 by ROW; game 2 falls back to ROW with 5; game 1 has no position and ends last. The numeric
  // ids arrive as text.
  expect(data?.sections?.map(({ id, games }) => [id, games.map((one) => one.id)])).toEqual([
    ['a', ['3', '2', '1']],
    ['b', []],
  ]);

  const [{ url, headers }] = server.received as [(typeof server.received)[0]];
  // The request names no parameters of its own, so the interceptor adds `v=1`.
  expect(url).toBe('/lobby/casino_fr_CA.json?v=1');
  expect(headers).toMatchObject({ accept: 'application/json', 'cache-control': 'must-revalidate' });
  for (const name of ['cookie', 'x-authorization', 'authorization', 'x-auth-token']) {
    expect(headers).not.toHaveProperty(name);
  }
});

test('the host of the files neither gets the token nor ends the login nor names the session', async () => {
  // Both would succeed if they were called, so that a refresh or logout set off by the file host
  // shows up in the counts below.
  const user = {
    refreshToken: jest.fn(async () => ({ accessToken: 'new', refreshToken: 'new' })),
    logout: jest.fn(async () => {}),
  };
  provideService('user', user);
  dispatch(setAuth({ accessToken: 'token', userInfo: { ecrExternalId: '1' } }));
  // The first test left this lobby in the cache; without a forced refetch it would be answered
  // from there.
  const load = () => dispatch(getLobbyConfig.initiate(request, { forceRefetch: true }));

  // A 401 from this host has to reach the caller as a plain error, although the same status might
  // mean an expired login elsewhere.
  server.answerWith(() => ({ status: 401, headers: { 'x-ci_session': 'theirs' } }));
  expect((await load()).error).toMatchObject({ status: 401 });
  server.answerWith(() => ({ headers: { 'x-ci_session': 'theirs' }, body: { sections: [] } }));
  expect((await load()).data).toEqual({ sections: [] });

  expect(server.received.filter(({ headers }) => headers['x-authorization'])).toEqual([]);
  expect(user.refreshToken).not.toHaveBeenCalled();
  expect(user.logout).not.toHaveBeenCalled();
  expect(getState().auth.ci_session).toBeNull();
});

test('games without a position come last in both orders', () => {
  // FI has no entry of its own, so ROW counts. Descending, the ranks 1 and 2 become -1 and -2,
  // while a missing position keeps the highest rank in both directions; games 0 and 3 tie and stay
  // in their given order.
  const games = [{ id: 0 }, { id: 1, positions: { ROW: 1 } }, { id: 2, positions: { ROW: 2 } }, { id: 3 }];
  const ids = (order: 'ASC' | 'DESC') => sortGamesByPosition(games, 'FI', order).map(({ id }) => id);
  expect([ids('ASC'), ids('DESC')]).toEqual([
    [1, 2, 0, 3],
    [2, 1, 0, 3],
  ]);
});
