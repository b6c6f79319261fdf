import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { GameRecord } from '#/api/platform-layer/games';
import type { Legislation } from '#/constants/legislations';
import { getLogger } from '#/core/logger/logger';
import { MMKVGamesStorage } from '#/core/storage/stores';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { gamesState } from './games-state';
import { useGamesBootstrap } from './use-games-bootstrap';

jest.mock('axios', () => jest.requireActual('../../../api/testing/node-axios'));
jest.mock('#/api/pipeline/retry', () => ({ withRetryInterceptor: (client: unknown) => client }));

const game = (id: number, licence: string): GameRecord => ({
  id,
  slug: `game-${id}`,
  name: `Game ${id}`,
  mobileGameId: `m${id}`,
  restrictions: [],
  licenses: [{ key: licence }],
});

const index = { etag: 'E1', type: 'application/json; charset=utf-8', body: '' };
const requests: string[] = [];
const server = createServer((request: IncomingMessage, response: ServerResponse) => {
  requests.push(`${request.method} ${request.url}`);
  response.writeHead(200, { 'content-type': index.type, ...(index.etag && { etag: index.etag }) });
  response.end(request.method === 'HEAD' ? undefined : index.body);
});
let assetsOrigin = '';

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  assetsOrigin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.close();
  server.closeAllConnections();
});
beforeEach(() => {
  Object.assign(index, {
    type: 'application/json; charset=utf-8',
    body: JSON.stringify([game(1, 'ontario'), game(2, 'curacao')]),
  });
  requests.length = 0;
});

const inMarket = (license: Legislation, country = 'CA') =>
  givenAnswers({
    localisation: { market: 'en', license },
    staticConfig: { country, countryRegion: 'on', middlewareConfig: { assetsOrigin } },
  });
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={getStore()}>{children}</Provider>;
const start = () => renderHook(() => useGamesBootstrap(), { wrapper });
const offered = () => gamesState.gamesList?.map(({ id }) => id);
const HEAD = 'HEAD /games/index.json?v=1';
const GET = 'GET /games/index.json?v=1';

test('the index is fetched once for each version, and each licence gets its own games', async () => {
  index.etag = 'E1';
  await inMarket('ontario');
  const first = start();
  expect(first.result.current).toBe(false);
  await waitFor(() => expect(first.result.current).toBe(true));
  expect(requests).toEqual([HEAD, GET]);
  expect(offered()).toEqual([1]);
  const key = 'games-E1-CA-CA:ON-undefined-ontario-en_EN';
  await waitFor(() => expect(MMKVGamesStorage.getAllKeys()).toEqual([key]));

  const states: [boolean, unknown][] = [];
  const watched = renderHook(() => states.push([useGamesBootstrap(), offered()]), { wrapper });
  await waitFor(() => expect(states.at(-1)?.[0]).toBe(true));
  expect(requests).toEqual([HEAD, GET, HEAD]);
  await act(() => inMarket('curacao'));
  await waitFor(() => expect(offered()).toEqual([2]));
  await waitFor(() => expect(states.at(-1)?.[0]).toBe(true));
  watched.unmount();
  first.unmount();

  index.etag = 'E2';
  const later = start();
  await waitFor(() => expect(later.result.current).toBe(true));
  expect(MMKVGamesStorage.getAllKeys().some((name) => name.startsWith('games-E1'))).toBe(false);
  later.unmount();
});

test.each([
  ['text/plain', '[]', 'Request failed with status 200'],
  ['application/json', '', 'The games index is empty'],
])('an answer of %s with the body "%s" is a failure, told once', async (type, body, cause) => {
  Object.assign(index, { etag: `${type}${body.length}`.replace('/', ''), type, body });
  const log = jest.spyOn(getLogger(), 'error').mockImplementation();
  await inMarket('ontario');
  const { result, unmount } = start();
  await waitFor(() => expect(log).toHaveBeenCalled());
  expect(log.mock.calls).toHaveLength(1);
  expect(log.mock.calls[0]?.[0]).toMatchObject({ message: 'Games fetching error', name: 'NetworkError' });
  expect(JSON.stringify(log.mock.calls[0]?.[0]?.cause)).toContain(cause);
  expect(result.current).toBe(false);
  unmount();
  log.mockRestore();
});

test('a spoilt stored catalogue is made again', async () => {
  index.etag = 'E7';
  const key = 'games-E7-FI-FI:ON-undefined-ontario-en_EN';
  await inMarket('ontario', 'FI');
  MMKVGamesStorage.set(key, '[]');
  const log = jest.spyOn(getLogger(), 'error').mockImplementation();
  const { result, unmount } = start();
  await waitFor(() => expect(result.current).toBe(true));
  expect(log.mock.calls.map(([error]) => error?.message)).toEqual([
    'MMKVGamesStorage cachedGames not an array',
  ]);
  await waitFor(() => expect(MMKVGamesStorage.getString(key)).toContain('Game 1'));
  unmount();
  log.mockRestore();
});
