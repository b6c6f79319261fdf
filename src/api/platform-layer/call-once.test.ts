import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { gamificationApi } from './gamification';
import { rewardsApi } from './rewards';

const lost = { error: { status: 0, data: null } };
const refused = { error: { status: 400, data: { message: 'Not yours' } } };
const answer = (data: unknown) => ({ data: { status: 'Success', data } });
const list = (hasOptedIn: boolean) => answer([{ id: 7, name: 'Lanterns', hasOptedIn }]);

/** Answers in the order in which they are asked for; `status` of the outcome, or nothing for a player who is in. */
test.each<[string, boolean, object[], string[], number | undefined]>([
  ['an accepted one', false, [answer({ optin: true })], ['POST'], undefined],
  ['a refusal in a success', false, [answer({ optin: false })], ['POST'], 409],
  ['a refusal', false, [refused], ['POST'], 400],
  ['a lost answer of one who is in', false, [lost, list(true)], ['POST', 'GET'], undefined],
  ['a lost answer of one who is not', false, [lost, list(false)], ['POST', 'GET'], 409],
  ['a lost answer that cannot be looked up', false, [lost, lost], ['POST', 'GET'], 0],
  ['a second try of one who is in', true, [list(true)], ['GET'], undefined],
  ['a second try that still cannot tell', true, [lost], ['GET'], 0],
  [
    'a second try of one who is not',
    true,
    [list(false), answer({ optin: true })],
    ['GET', 'POST'],
    undefined,
  ],
])('joining a raffle: %s', async (_, isInDoubt, answers, asked, status) => {
  const calls: unknown[] = [];
  bindBaseQuery(ostrixlayerApi, async ({ method }) => {
    calls.push(method);
    return answers[calls.length - 1] as { data: unknown };
  });
  const joining = { lang: 'en', license: 'curacao', raffleId: '7', isInDoubt };
  const { error } = await getStore().dispatch(gamificationApi.endpoints.raffleOptIn.initiate(joining));
  expect(calls).toEqual(asked);
  expect(error && 'status' in error ? error.status : undefined).toBe(status);
});

test('a cashback whose claim is in doubt is not claimed again when its offer is gone', async () => {
  const answers = [lost, lost, answer([])];
  const calls: unknown[] = [];
  bindBaseQuery(ostrixlayerApi, async ({ method }) => {
    calls.push(method);
    return answers[calls.length - 1] as { data: unknown };
  });
  const claim = (isInDoubt: boolean) =>
    getStore().dispatch(
      rewardsApi.endpoints.claimCashback.initiate({
        lang: 'en',
        license: 'curacao',
        bonusId: '7',
        campaignId: '8',
        isInDoubt,
      }),
    );
  expect((await claim(false)).error).toEqual({ status: 0, data: null });
  expect((await claim(true)).error).toBeUndefined();
  expect(calls).toEqual(['POST', 'GET', 'GET']);
});
