import { httpConfigService } from '#/api/config/http-config-service';
import { type ScriptedAnswer, startScriptedServer } from '#/api/testing/scripted-server';
import { setRemoteConfig } from '#/core/remote-config/slice';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { coreClientApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { platformLayerBaseQuery } from './base-query';
import { rewardsApi } from './rewards';
import { sessionsApi } from './sessions';
import { withdrawalsApi } from './withdrawals';

jest.mock('axios', () => jest.requireActual('../testing/node-axios'));
jest.mock('#/core/utils/timing', () => ({
  ...jest.requireActual('#/core/utils/timing'),
  sleep: async () => {},
}));

const { dispatch } = getStore();
const locale = { lang: 'en', license: 'curacao' };
const refusal = { status: 'Error', data: { message: 'no' } };
const webPage = '<html>Log in to this network</html>';
let server: Awaited<ReturnType<typeof startScriptedServer>>;

beforeAll(async () => {
  server = await startScriptedServer();
  jest.spyOn(httpConfigService, 'getBaseApiUrl').mockResolvedValue(server.url);
  bindBaseQuery(ostrixlayerApi, platformLayerBaseQuery);
  dispatch(setRemoteConfig({ staticConfig: { lang: 'en' } }));
  await dispatch(
    coreClientApi.util.upsertQueryData('getUserLocalisation', {}, { market: 'en', license: 'curacao' }),
  );
});
afterAll(() => server.stop());

test('a refusal hidden in a success fails the call, unless its caller reads the status', async () => {
  server.answerWith(() => ({ body: refusal }));
  const { completeMultiFactorAuth } = sessionsApi.endpoints;
  expect((await dispatch(completeMultiFactorAuth.initiate({ token: '000000' }))).error).toEqual({
    status: 400,
    data: refusal,
  });
  const login = sessionsApi.endpoints.verifyMultiFactorAuthToken.initiate({ token: '0', accessToken: '' });
  expect((await dispatch(login)).data).toEqual(refusal);
  const claim = rewardsApi.endpoints.claimReward.initiate({ ...locale, bonusId: '1' });
  expect((await dispatch(claim)).error).toMatchObject({ status: 400 });
});

test.each([7002, '7002'])('the id %p of a bonus goes back as it came', async (bonusId) => {
  const offers = [{ id: 1, bonusId, campaignId: bonusId }];
  server.answerWith(() => ({ body: { status: 'Success', data: offers } }));
  const { getRewards, getCashback, claimReward, claimCashback } = rewardsApi.endpoints;
  const anew = { forceRefetch: true, subscribe: false };
  const market = { ...locale, lang: 'fi' };
  for (const { givenIds } of await dispatch(getRewards.initiate(market, anew)).unwrap())
    await dispatch(claimReward.initiate({ ...market, bonusId: givenIds.bonusId }));
  for (const offer of await dispatch(getCashback.initiate(market, anew)).unwrap())
    await dispatch(claimCashback.initiate({ ...market, ...offer }));
  const claims = server.received
    .filter(({ method }) => method === 'POST')
    .map(({ body }) => JSON.parse(body));
  expect(claims).toEqual([{ bonusId }, { bonusId, campaignId: bonusId }]);
});

test('a web page is no answer: data is asked for again, a code is not sent twice', async () => {
  server.answerWith(() => ({
    body: server.received.length < 3 ? webPage : { status: 'Success', data: [] },
  }));
  expect((await dispatch(rewardsApi.endpoints.getRewards.initiate(locale))).data).toEqual([]);
  expect(server.received).toHaveLength(3);

  server.answerWith(() => ({ body: webPage }));
  const { completeMultiFactorAuth } = sessionsApi.endpoints;
  expect((await dispatch(completeMultiFactorAuth.initiate({ token: '1' }))).error).toMatchObject({
    status: 0,
  });
  expect(server.received).toHaveLength(1);
});

const pending = (...ids: string[]) => ({
  body: { status: 'Success', data: ids.map((transactionId) => ({ transactionId })) },
});

/** What the player has got back since the withdrawal, in cents; nothing where nobody tells. */
test.each<[string, ScriptedAnswer, ScriptedAnswer, number[] | undefined, number | undefined]>([
  ['refused', { body: refusal }, pending(), [], 400],
  ['lost, and the money is back', { status: 504 }, pending('8'), [900, 500], undefined],
  ['lost, and the money was paid out', { status: 504 }, pending('8'), [900], 409],
  ['lost, and nobody tells where the money is', { status: 504 }, pending('8'), undefined, 0],
  ['lost, and the list still holds it', { status: 504 }, pending('7', '8'), [], 409],
  ['lost, and so is the list', { status: 504 }, { status: 500 }, [], 0],
])('the end of a withdrawal taken back: %s', async (_, answer, list, returned, status) => {
  server.answerWith(({ url }) => (url.includes('/cancel') ? answer : list));
  bindBaseQuery(vedidavurEvorurodiBoApi, async () => {
    if (!returned) return { error: { status: 0 } };
    const transactionHistoryData = returned.map((transactionAmount) => ({
      transactionType: 'REAL_CASH_CASHOUT_REVERSAL',
      transactionTime: 1,
      transactionAmount,
    }));
    return { data: { transactionHistoryData } };
  });
  const withdrawal = {
    amount: 5,
    transactionCurrency: 'EUR',
    transactionId: '7',
    timestamp: 1,
    provider: 'PIQ' as const,
  };
  const { error } = await dispatch(
    withdrawalsApi.endpoints.cancelPendingWithdrawal.initiate({ ...locale, ...withdrawal }),
  );
  expect((error as { status: number } | undefined)?.status).toBe(status);
  expect(server.received.filter(({ url }) => url.includes('/cancel'))).toHaveLength(1);
});
