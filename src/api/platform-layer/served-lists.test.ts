/*
 * Runs real endpoints against a store whose base query is replaced, to pin down how odd answers
 * are read: unreadable entries, null lists, missing data and null members. Each test binds its
 * answer first, then dispatches an endpoint and looks at the result or the cached state. The store
 * is shared, so a test that reuses another's endpoint with equal arguments could be served from
 * the cache.
 */
import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { gamesApi } from './games';
import { gamificationApi } from './gamification';
import { registrationApi } from './registration';
import { rewardsApi } from './rewards';
import { withdrawalsApi } from './withdrawals';

const { dispatch, getState } = getStore();
const locale = { lang: 'en', license: 'curacao' };
/**
 * The binding stays in force until the next one, so a test must bind before it dispatches.
 */
const answerWith = (data: unknown) =>
  bindBaseQuery(ostrixlayerApi, async () => ({ data: { status: 'Success', data } }));

test('an entry that cannot be read costs only itself', async () => {
  const quiz = { id: '252', name: 'The harbour quiz' };
  answerWith([null, { name: 'No id' }, quiz]);
  const { getEligibleSplashGames } = gamificationApi.endpoints;
  expect((await dispatch(getEligibleSplashGames.initiate(locale))).data).toEqual([quiz]);

  const game = { id: 7, tags: ['new'] };
  answerWith({ payload: [null, { slug: 'no-id' }, game] });
  // The numeric id 7 comes out as the text '7'.
  const found = { id: '7', tags: ['new'] };
  expect((await dispatch(gamesApi.endpoints.getLastPlayedGames.initiate(locale))).data).toEqual([found]);

  const withdrawal = { transactionId: '7', amount: 5, userCurrency: 'EUR', timestamp: 1 };
  answerWith([null, { transactionId: '8' }, withdrawal]);
  const pending = withdrawalsApi.endpoints.getPendingWithdrawals.initiate({ ...locale, provider: 'PIQ' });
  expect((await dispatch(pending)).data).toEqual([withdrawal]);
});

test('a list that is null is empty, and one that cannot be read is asked for again with its tag', async () => {
  // Handed out in order: the first request gets an object where a list belongs, the second gets
  // null.
  const answers = [{ text: 'odd' }, null];
  bindBaseQuery(ostrixlayerApi, async () => {
    return { data: { status: 'Success', data: answers.shift() } };
  });
  const { getRewards } = rewardsApi.endpoints;
  expect((await dispatch(getRewards.initiate(locale))).error).toMatchObject({ status: 0 });
  // The failed query is still subscribed and keeps its tag, so invalidating the tag starts a
  // second request.
  dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS']));
  // The refetch runs on its own, so the test has to wait for it before reading the state.
  await Promise.all(dispatch(ostrixlayerApi.util.getRunningQueriesThunk()));
  expect(getRewards.select(locale)(getState()).data).toEqual([]);
});

test('a player outside a tournament has no rank in it', async () => {
  answerWith(null);
  const { getUserTournamentRank } = gamificationApi.endpoints;
  const { data } = await dispatch(getUserTournamentRank.initiate({ tournamentId: '301' }));
  expect(data?.data).toBeUndefined();
});

test('a field of the registration form stays one where a back end writes that it is no group', async () => {
  const [city, zip] = ['city', 'zip'].map((providerFieldName) => ({ providerFieldName, type: 'text' }));
  const group = { isGroup: null, fields: [zip] };
  answerWith({ steps: [{ fields: [{ ...city, isGroup: null, fields: null }, group] }] });
  const { getRegistrationConfig } = registrationApi.endpoints;
  const { data } = await dispatch(getRegistrationConfig.initiate({ ...locale, type: 'DEFAULT' }));
  expect(data?.steps[0]?.fields).toMatchObject([city, group]);
  // Needed besides the match above, because `toMatchObject` lets extra members pass.
  expect(data?.steps[0]?.fields[0]).not.toHaveProperty('isGroup');
});
