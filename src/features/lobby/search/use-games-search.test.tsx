import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { GameRecord } from '#/api/platform-layer/games';
import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
// biome-ignore lint/plugin: a test brings a catalogue of its own.
import { setGames } from '#/features/games/catalogue/games-state';
import { SearchContextProvider, useSearch } from './search-context';
import { useGamesSearch } from './use-games-search';

const game = (id: number, provider: string, isLiveGame = false): GameRecord => ({
  id,
  slug: `game-${id}`,
  name: `Game ${id}`,
  provider: { name: provider },
  isLiveGame,
});

const asked: string[] = [];
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={getStore()}>
    <SearchContextProvider>{children}</SearchContextProvider>
  </Provider>
);
const search = (term: string, searchVariant?: 'live') =>
  renderHook(({ term }) => ({ result: useGamesSearch(term, { searchVariant }), ...useSearch() }), {
    wrapper,
    initialProps: { term },
  });
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(async () => {
  asked.length = 0;
  await givenAnswers({ localisation: { market: 'en', license: 'curacao' } });
  setGames([game(1, 'Moss'), game(2, 'Copper Fox'), game(3, 'Copper Fox', true), game(4, 'Moss')]);
  // Every name is like game 4 and one that is closed to the player; "slow" takes two seconds, "moss k" fifteen.
  bindBaseQuery(ostrixlayerApi, async ({ params }) => {
    const term = String(params?.q);
    asked.push(term);
    if (term === 'slow') await new Promise((resolve) => setTimeout(resolve, 2000));
    if (term === 'moss k') await new Promise((resolve) => setTimeout(resolve, 15_000));
    if (term === 'copper') return { error: { status: 500, data: null } };
    return { data: { data: { payload: [{ id: '4' }, { id: 99 }] } } };
  });
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const ids = (hook: ReturnType<typeof search>) => hook.result.current.result?.games.map(({ id }) => id);

test('only the term that the player stopped at is searched, by name and by provider', async () => {
  const hook = search('mo');
  expect(hook.result.current.result?.type).toBe('popularSearch');
  hook.rerender({ term: 'mos' });
  expect(hook.result.current.loading).toBe(true);
  await pass(600);
  hook.rerender({ term: 'moss ' });
  await pass(699);
  expect(asked).toEqual([]);
  await pass(10);
  expect(asked).toEqual(['moss']);
  expect(ids(hook)).toEqual([4, 1, 4]);
  expect(hook.result.current.loading).toBe(false);
});

test('a late answer does not replace the games of the newer term', async () => {
  const hook = search('slow');
  await pass(800);
  hook.rerender({ term: 'moss' });
  await pass(5000);
  expect(ids(hook)).toEqual([4, 1, 4]);
});

test('without the server the provider is still found, and live search shows live games alone', async () => {
  const hook = search('copper', 'live');
  await pass(800);
  expect(ids(hook)).toEqual([3]);
});

test('the games of a provider do not wait for a server in trouble; what it finds after all joins them', async () => {
  const hook = search('moss k');
  await pass(5000);
  expect(ids(hook)).toEqual([1, 4]);
  expect(hook.result.current.loading).toBe(false);
  await pass(15_000);
  expect(ids(hook)).toEqual([4, 1, 4]);
});
