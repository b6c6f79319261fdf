/*
 * Drives the app's own endpoints, hooks and store against a sandbox server that runs in the same
 * process on a free local port. One world, one server, one store and one log of requests are
 * shared by the tests, and the world, the log and the login are set back before each of them. A
 * test usually enters as a named player, dispatches an endpoint as the app would, and compares the
 * answer with the world or with the log. Refusals are read from the error of the result, so they
 * do not throw unless a helper unwraps them.
 */
import { setImmediate } from 'node:timers';
import { act, renderHook, waitFor } from '@testing-library/react';
import fastify from 'fastify';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { httpConfigService } from '#/api/config/http-config-service';
import { gamesApi } from '#/api/platform-layer/games';
import { gamificationApi } from '#/api/platform-layer/gamification';
import { playerDataApi } from '#/api/platform-layer/player-data';
import { promotionsApi } from '#/api/platform-layer/promotions';
import { registrationApi, validateField } from '#/api/platform-layer/registration';
import { rewardsApi } from '#/api/platform-layer/rewards';
import { sessionsApi } from '#/api/platform-layer/sessions';
import { termsApi } from '#/api/platform-layer/terms';
import { useGetPrizeLists } from '#/api/platform-layer/use-gamification';
import { useDashboard } from '#/api/platform-layer/use-promotions';
import { startApi } from '#/api/start';
import { authCleared, setAccessToken, setAuth } from '#/core/auth/slice';
import type { AuthData } from '#/core/auth/types';
import { eventManager } from '#/core/events/event-manager';
import { getUserLocalisationPayload } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { setRemoteConfig } from '#/core/remote-config/slice';
import { coreBackOfficeApi, coreClientApi } from '#/core/requests/core-endpoints';
import type { UserLocalisationPayload } from '#/core/requests/records';
import { provideService } from '#/core/services';
import { getStore } from '#/core/store/store';
import { readSettings } from '../../tools/seal';
import { totp } from '../platform-layer/totp';
import { World } from '../world/world';
import { serveBackOffice } from './back-office';
import { serveControl } from './control';
import { servePlatformLayer } from './platform-layer';

jest.mock('axios', () => jest.requireActual('../../src/api/testing/node-axios'));
jest.mock('#/core/utils/timing', () => ({
  ...jest.requireActual('#/core/utils/timing'),
  // Pauses made through this function end at once, while the rest of the timing module stays real.
  // Code that waits between attempts therefore runs at full speed here.
  sleep: async () => {},
}));

const world = new World(readSettings('sandbox'));
/**
 * Without forceCloseConnections, closing the server could wait for connections that the client
 * keeps alive.
 */
const server = fastify({ forceCloseConnections: true });
/**
 * Filled by the onRequest hook in the order of arrival. It is emptied in place, since the hook
 * holds on to this very array.
 */
const requests: string[] = [];
const store = getStore();
const { dispatch } = store;
const locale = { lang: 'en', license: 'curacao' };
const password = 'Sandbox1!';

/**
 * Plays the part of the user service when a token has run out. It makes the new token known to the
 * world before putting it into the store, so that a repeated request is recognised. The token
 * leads to player 100001 whoever was logged in before, so it suits only tests about that player.
 * The count of calls is not cleared in beforeEach.
 */
const refreshToken = jest.fn(async () => {
  const player = world.players.find(({ id }) => id === '100001');
  world.logins.set('renewed', player?.id ?? '');
  dispatch(setAccessToken('renewed'));
  return { accessToken: 'renewed', refreshToken: 'next' };
});

/**
 * Gives back the result with either data or error, so that a refused login can be examined. With
 * track off, the store keeps no record of the mutation.
 */
const logIn = (name: string, typed = password) =>
  dispatch(
    sessionsApi.endpoints.login.initiate({ email: `${name}@example.com`, password: typed }, { track: false }),
  );

/**
 * Throws if the login is refused, so it is meant for players who get an answer with data, be it
 * only a request for a second factor.
 */
const authDataOf = async (name: string) => (await logIn(name).unwrap()).data as AuthData;

/** The configuration is ready again once the market of the present player is known. */
const localise = (payload: UserLocalisationPayload) =>
  dispatch(
    coreClientApi.util.upsertQueryData('getUserLocalisation', payload, { market: 'en', license: 'curacao' }),
  );

/**
 * The order matters: setAuth puts the login into the store first, so that the profile asked for
 * next is that player's. The profile then supplies the market for the localisation entry, and
 * without that entry the configuration would not be ready.
 */
async function enter(name: string) {
  const authData = await authDataOf(name);
  dispatch(setAuth(authData));
  const profile = await dispatch(coreBackOfficeApi.endpoints.userProfile.initiate()).unwrap();
  await localise(getUserLocalisationPayload(profile));
  return authData;
}

beforeAll(async () => {
  // Jest's jsdom environment has no global setImmediate, which Node code running in the same
  // process may call.
  Object.assign(globalThis, { setImmediate });
  server.addHook('onRequest', async ({ method, url }) => {
    // Requests to the platform layer are noted without their common prefix, so GET
    // /api/dovezodud-middleware/faqs becomes "GET /faqs". Others keep their whole path.
    requests.push(`${method} ${url.replace('/api/dovezodud-middleware', '')}`);
  });
  serveControl(server, world);
  serveBackOffice(server, world);
  servePlatformLayer(server, world);
  // Port 0 lets the system pick a free port, so the address is known only once the server listens.
  // It has to be set before the first request goes out.
  httpConfigService.apiBaseUrl = `${await server.listen({ port: 0, host: '127.0.0.1' })}/api/`;
  startApi();
  provideService('user', { refreshToken, logout: async () => {} });
  jest.spyOn(getLogger(), 'error').mockImplementation();
  dispatch(setRemoteConfig({ staticConfig: { lang: 'en' } }));
  // No player is logged in yet, so an empty payload stands for the market.
  await localise({});
});
afterAll(() => server.close());

// Resets the back office cache but not that of the client API, where the localisation entry is
// kept.
beforeEach(() => {
  world.reset();
  requests.length = 0;
  dispatch(authCleared());
  dispatch(coreBackOfficeApi.util.resetApiState());
});

const { getRewards, claimReward } = rewardsApi.endpoints;
/**
 * Without forceRefetch a second reading could come from the cache and would not show what a claim
 * has changed. A failed request gives undefined, not an empty list.
 */
const readRewards = async () =>
  (await dispatch(getRewards.initiate(locale, { forceRefetch: true }))).data?.map(({ bonusId }) => bonusId);
const readBonus = async () =>
  (await dispatch(coreBackOfficeApi.endpoints.getBalance.initiate(undefined, { forceRefetch: true }))).data
    ?.crpBalance;

// The offer value of 5 raises the bonus balance from 0 to 500. The second claim of the same bonus
// is refused with 70002 and must leave the 500 as they are.
test('a claimed reward is in the balance and gone from the list', async () => {
  await enter('mia');
  expect(await readRewards()).toContain('7002');
  expect(await readBonus()).toBe(0);

  const claim = () => dispatch(claimReward.initiate({ ...locale, bonusId: '7002', offerValue: 5 }));
  expect((await claim()).error).toBeUndefined();
  expect(await readBonus()).toBe(500);
  expect(await readRewards()).not.toContain('7002');

  expect((await claim()).error).toMatchObject({ data: { data: { errorCode: 70002 } } });
  expect(await readBonus()).toBe(500);
});

test('a claim whose answer fails is not sent again, a list is', async () => {
  await enter('mia');
  // Entering has already left requests in the log, and only those from the claim onwards count
  // here.
  requests.length = 0;
  world.trouble.add({ path: '/reward', status: 503 });
  await dispatch(claimReward.initiate({ ...locale, bonusId: '7002' }));
  // What has become of the claim is looked up instead.
  const isClaim = (request: string) => request.startsWith('POST');
  // One POST followed by five other requests. A claim sent again would put a second true into this
  // list.
  expect(requests.map(isClaim)).toEqual([true, false, false, false, false, false]);
});

// The last two rows type the usual password, so their refusal rests on the account and not on what
// was typed. The code may be a number or a word, but the status is 400 in all four.
test.each([
  ['nobody', password, 100166],
  ['mia', 'wrong', 100161],
  ['lars', password, 11003],
  ['sofia', password, 'CLOSED_FOR_NATIONAL_SE_REGISTER'],
])('no login for %s with %s', async (name, typed, errorCode) => {
  expect((await logIn(name, typed)).error).toMatchObject({ status: 400, data: { data: { errorCode } } });
});

test('a second factor is asked for, and accepted once', async () => {
  const { verifyMultiFactorAuthToken } = sessionsApi.endpoints;
  // The code is worked out from the secret that the world holds, just as the player's
  // authenticator app would do it.
  const key = world.findByEmail('ada@example.com')?.secondFactor?.secret ?? '';
  for (const [name, type, code] of [
    ['otto', 'OTP', '123456'],
    ['ada', 'APP', totp(key)],
  ] as const) {
    // The token of this first answer only serves to verify the code, which is why it is passed on
    // by hand and never put into the store.
    const { accessToken, mfa, ...rest } = await authDataOf(name);
    expect({ mfa, type: rest.type }).toEqual({ mfa: true, type });
    const verify = (token: string) => dispatch(verifyMultiFactorAuthToken.initiate({ token, accessToken }));
    // A wrong code does not use up the token, for the right one is accepted with it straight
    // afterwards.
    expect((await verify('000000')).error).toMatchObject({
      data: { data: { message: ['error.otp.token-invalid'] } },
    });
    expect((await verify(code)).data?.data.userInfo?.user?.id).toBe(
      world.findByEmail(`${name}@example.com`)?.id,
    );
    // The same token and code again: once accepted, they are spent.
    expect((await verify(code)).error).toMatchObject({ status: 401 });
  }
  // The example of RFC 6238, of which codes here show the last six digits.
  expect(totp('GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ', 59_000)).toBe('287082');
});

test('an authenticator app is set up with a secret, a picture of it and a first code', async () => {
  await enter('mia');
  const { enableMultiFactorAuth, completeMultiFactorAuth } = sessionsApi.endpoints;
  const enrolment = (await dispatch(enableMultiFactorAuth.initiate({ type: 'APP' }))).data?.data;
  expect(enrolment?.qr).toMatch(/^data:image\/png;base64,/);
  // The first code is computed from the secret just handed out, so this step shows that both sides
  // derive the same codes from it.
  await dispatch(completeMultiFactorAuth.initiate({ token: totp(enrolment?.secret ?? '') }));
  const profile = await dispatch(playerDataApi.endpoints.getOstrixProfileData.initiate());
  expect(profile.data?.data).toEqual({ authenticatorType: 'APP', enableTwoFactorAuthentication: true });
});

test('the player does not notice that a token has run out', async () => {
  await enter('mia');
  // The token in the store is now unknown to the world, so the next request is refused as
  // unauthorized. The list can only arrive if the token is renewed and the request repeated.
  world.logins.clear();
  expect(await readRewards()).toContain('7002');
  expect(refreshToken).toHaveBeenCalledTimes(1);
});

test('a slug stays one segment of the path', async () => {
  // Nobody enters here, so the game is launched as a demo. Without a reg the query names ROW as
  // the market.
  const launch = (slug: string, reg?: string) =>
    dispatch(gamesApi.endpoints.getOstrixGame.initiate({ ...locale, slug, reg }));
  expect((await launch('book-one')).data).toMatchObject({ name: 'Book One' });
  expect(requests[0]).toMatch(
    /^GET \/games\/pragmatic\/demo\/book-one\?iso2=en&market=ROW&license=curacao&redirect=/,
  );

  // The slashes are sent as %2F, so the server sees one odd slug and answers 404 rather than
  // serving the profile.
  expect((await launch('../../player/profile')).error).toMatchObject({ status: 404 });
  expect(requests[1]).toContain('/games/pragmatic/demo/..%2F..%2Fplayer%2Fprofile?');
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  // Two dots survive percent-encoding, and a URL parser would take them as a step up. This slug
  // must therefore fail before anything is sent, and the log stays at two requests.
  expect((await launch('..')).error).toBeDefined();
  expect(requests).toHaveLength(2);
});

test('games played last come once, the latest first, by kind', async () => {
  await enter('mia');
  const { getOstrixGame, getLastPlayedGames, getLiveCasinoLastPlayedGames } = gamesApi.endpoints;
  // Each launch is awaited, so the order of play is certain. moss-king is both first and last, and
  // must appear once, at the top.
  for (const slug of ['moss-king', 'pier-seven-blackjack', 'book-one', 'moss-king']) {
    await dispatch(getOstrixGame.initiate({ ...locale, slug, reg: 'FI' }));
  }
  const slugs = (answer: { data?: { slug: string }[] }) => answer.data?.map(({ slug }) => slug);
  expect(slugs(await dispatch(getLastPlayedGames.initiate(locale)))).toEqual([
    'moss-king',
    'book-one',
    'pier-seven-blackjack',
  ]);
  expect(slugs(await dispatch(getLiveCasinoLastPlayedGames.initiate(locale)))).toEqual([
    'pier-seven-blackjack',
  ]);
});

test('terms are acknowledged once, tournaments joined', async () => {
  await enter('tim');
  const { getTnc, getTncStatus, acknowledgeTnc } = termsApi.endpoints;
  const tnc = (await dispatch(getTnc.initiate(locale))).data?.id ?? '';
  // Read twice: before the player agrees there is no record and the answer is 404, afterwards ack
  // is true.
  const readStatus = () => dispatch(getTncStatus.initiate({ tnc, license: 'curacao' }));
  expect((await readStatus()).error).toMatchObject({ status: 404 });
  await dispatch(acknowledgeTnc.initiate({ tnc }));
  expect((await readStatus()).data?.data.ack).toBe(true);

  const { tournamentOptIn, getTournamentRanking } = gamificationApi.endpoints;
  await dispatch(tournamentOptIn.initiate({ ...locale, tournamentId: '301' }));
  const ranking = await dispatch(getTournamentRanking.initiate({ tournamentId: '301' }));
  // Whoever has just joined stands at the end of the ranking, here at place 13.
  expect(ranking.data?.payload?.at(-1)).toMatchObject({ initials: 'TF', position: 13 });
});

test('nothing that is typed into the form stays in the store', async () => {
  // A refused value rejects the promise and an accepted one resolves it. Both ways are tried, as
  // either could leave the value behind.
  const check = (fieldName: string, value: string) =>
    dispatch(validateField({ ...locale, payload: { fieldName, value } }));
  await expect(check('password', 'lowercase1')).rejects.toMatchObject({
    data: {
      data: { meta: { password: [{ key: 'registration.password.should-contain-uppercase-letters' }] } },
    },
  });
  await check('password', 'Correct1horse');
  await check('firstName', 'Quentina');
  // RTK Query normally keeps the arguments of a request in its cache entry, so the whole state is
  // searched as text and not just one slice.
  expect(JSON.stringify(store.getState())).not.toMatch(/lowercase1|Correct1horse|Quentina/);
});

test('whoever registers is logged in', async () => {
  const data = {
    emailID: 'new@example.com',
    password: 'Sandbox1!',
    firstName: 'New',
    lastName: 'Comer',
    countryCode: 'FI',
    dob: '1990-01-01',
    phoneNumber: '409876543',
    address1: 'Esplanadi 2',
    zip: '00130',
    city: 'Helsinki',
  };
  // Called twice with the same data: the first call creates the player, the second meets an
  // address that is taken.
  const register = () =>
    dispatch(
      registrationApi.endpoints.ostrixRegistration.initiate({
        ...locale,
        payload: { type: 'DEFAULT', data },
      }),
    );
  const accessToken = (await register()).data?.data.accessToken ?? '';
  expect(world.findByToken(accessToken)?.email).toBe('new@example.com');
  expect((await register()).error).toMatchObject({ data: { data: { code: 3, errorCode: 10027 } } });
});

/**
 * Hooks read from the same store that the tests dispatch to, so a change of login reaches them.
 * createElement is used because a .ts file cannot hold JSX.
 */
const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children });

test('the dashboard rests and shows nothing while nobody is logged in', async () => {
  await enter('mia');
  const { result } = renderHook(() => useDashboard(), { wrapper });
  await waitFor(() => expect(result.current.data?.resources).toHaveLength(13));
  // Empty auth data means that nobody is logged in. The hook must then drop the 13 resources it
  // has already shown.
  act(() => dispatch(setAuth({})));
  await waitFor(() => expect(result.current.data).toBeUndefined());
});

test('a rank offers the prizes of this brand only', async () => {
  const { result } = renderHook(() => useGetPrizeLists('351'), { wrapper });
  await waitFor(() => expect(result.current.data.data).toHaveLength(1));
  // The keys are compared as a whole, so a prize under any further key would fail the test.
  expect(Object.keys(result.current.data.data[0]?.positions?.[1] ?? {})).toEqual(['a']);
});

test('the next player does not meet the dashboard of the last one, who would', async () => {
  const authData = await enter('mia');
  const { getDashboard } = promotionsApi.endpoints;
  await dispatch(getDashboard.initiate(locale));
  // Looks into the cache without sending a request, so asking does not bring the entry back.
  const isKept = () => getDashboard.select(locale)(store.getState()).isSuccess;

  eventManager.emit('onAfterLogin', { authData });
  expect(isKept()).toBe(true);
  // setAuth is not called for noah, so it is the auth data in the event that tells of another
  // player. The same event with mia's own data has just left the entry in place.
  eventManager.emit('onAfterLogin', { authData: await authDataOf('noah') });
  expect(isKept()).toBe(false);
});
