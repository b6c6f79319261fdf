import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { gamesApi } from './games';
import { gamificationApi } from './gamification';
import { withdrawalsApi } from './withdrawals';

const { dispatch } = getStore();
const locale = { lang: 'en', license: 'curacao' };
const answerWith = (data: unknown) =>
  bindBaseQuery(ostrixlayerApi, async () => ({ data: { status: 'Success', data } }));

test('an entry that cannot be read costs only itself', async () => {
  const quiz = { id: '252', name: 'The harbour quiz' };
  answerWith([null, { name: 'No id' }, quiz]);
  const { getEligibleSplashGames } = gamificationApi.endpoints;
  expect((await dispatch(getEligibleSplashGames.initiate(locale))).data).toEqual([quiz]);

  const game = { id: 7, tags: ['new'] };
  answerWith({ payload: [null, { slug: 'no-id' }, game] });
  expect((await dispatch(gamesApi.endpoints.getLastPlayedGames.initiate(locale))).data).toEqual([game]);

  const withdrawal = { transactionId: '7', amount: 5, userCurrency: 'EUR', timestamp: 1 };
  answerWith([null, { transactionId: '8' }, withdrawal]);
  const pending = withdrawalsApi.endpoints.getPendingWithdrawals.initiate({ ...locale, provider: 'PIQ' });
  expect((await dispatch(pending)).data).toEqual([withdrawal]);
});

test('a player outside a tournament has no rank in it', async () => {
  answerWith(null);
  const { getUserTournamentRank } = gamificationApi.endpoints;
  const { data } = await dispatch(getUserTournamentRank.initiate({ tournamentId: '301' }));
  expect(data?.data).toBeUndefined();
});
