import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { gamificationApi } from './gamification';

const answerWith = (data: unknown) =>
  bindBaseQuery(ostrixlayerApi, async () => ({ data: { status: 'Success', data } }));

test('a player outside a tournament has no rank in it', async () => {
  const { getUserTournamentRank } = gamificationApi.endpoints;
  answerWith(null);
  const { data } = await getStore().dispatch(getUserTournamentRank.initiate({ tournamentId: 301 }));
  expect(data?.data).toBeUndefined();
});

test('a splash game that cannot be read costs only itself', async () => {
  const { getEligibleSplashGames } = gamificationApi.endpoints;
  const quiz = { id: 252, name: 'The harbour quiz' };
  answerWith([null, { name: 'No id' }, quiz]);
  const { data } = await getStore().dispatch(
    getEligibleSplashGames.initiate({ lang: 'en', license: 'curacao' }),
  );
  expect(data).toEqual([quiz]);
});
