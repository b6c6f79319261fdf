import { setImmediate } from 'node:timers';
import { act, configure, renderHook, waitFor } from '@testing-library/react';
import fastify from 'fastify';
import { Provider } from 'react-redux';
import { serveSockets } from '#/../sandbox/sockets/sockets';
import { World } from '#/../sandbox/world/world';
import { readSettings } from '#/../tools/seal';
import { gamificationApi } from '#/api/platform-layer/gamification';
import type { HallOfFame, HallOfFameLeader } from '#/api/platform-layer/gamification-records';
import { setAccessToken, setAuth } from '#/core/auth/slice';
import { eventBus } from '#/core/events/event-bus';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { showBonusMoneyUsedNotificationSignal } from '#/core/events/signals';
import { getLogger } from '#/core/logger/logger';
import { setRemoteConfig } from '#/core/remote-config/slice';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { coreBackOfficeApi, coreClientApi } from '#/core/requests/core-endpoints';
import { provideService } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { setUiVisible } from '#/core/store/thrill-tech';
import { usePSWebsocket } from './back-office/use-ps-websocket';
import { useOstrixWebsocket } from './platform-layer/use-ostrix-websocket';

/** Functions that wait longer than a moment run when a test says so. */
const mockDelayed: (() => void)[] = [];
jest.mock('#/core/utils/timing', () => ({
  ...jest.requireActual('#/core/utils/timing'),
  nextTick: (run: () => void, delay = 0) => (delay ? mockDelayed.push(run) : setTimeout(run)),
}));
configure({ asyncUtilTimeout: 5000 });
const SOON = { interval: 2 };

const world = new World(readSettings('sandbox'));
const server = fastify({ forceCloseConnections: true });
const { dispatch } = getStore();
const locale = { lang: 'en', license: 'curacao' };
const mia = () => world.players[0] ?? world.addPlayer({});
const logout = jest.fn(async () => {});
const showHallOfFameNotification = jest.fn();
const askPlatformLayer = jest.fn(() => ({ data: { status: 'Success', data: [] } }));
const warned = jest.spyOn(getLogger(), 'warn').mockImplementation();
const logged = jest.spyOn(getLogger(), 'error').mockImplementation();

let url: string;
let app: ReturnType<typeof startChannels>;
/** Emits to the app and waits until whatever was sent before has arrived. */
const push = async (event: string, payload: object) => {
  world.events.emit('push', event, payload, mia());
  await roundTrip();
};

const startChannels = () =>
  renderHook(() => ({ backOffice: usePSWebsocket(), platformLayer: useOstrixWebsocket() }), {
    wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider>,
  });

function logIn(session: string): void {
  world.logins.set(`token-${session}`, mia().id);
  world.sessions.set(session, mia().id);
  dispatch(
    setAuth({
      accessToken: `token-${session}`,
      refreshToken: 'R',
      userInfo: { pragmaticUrl: url, pragmaticSessionId: session },
    }),
  );
}

const setUp = () =>
  dispatch(
    setRemoteConfig({
      staticConfig: {
        lang: 'en',
        psPartnerId: '7',
        middlewareConfig: { wsUrl: url },
        sessionInactivity: { en: { enabled: true } },
      },
    }),
  );

/** Both channels are joined to the player's pushes: a probe on each comes back. */
async function roundTrip(): Promise<void> {
  const { backOffice, platformLayer } = app.result.current;
  const probe = `probe-${Math.random()}`;
  const arrived = jest.fn();
  await waitFor(() => {
    for (const { transport } of [backOffice, platformLayer]) {
      if (!transport?.socket.connected) throw new Error('not connected');
    }
  }, SOON);
  backOffice.transport?.socket.once(probe, () => arrived('back office'));
  platformLayer.transport?.socket.once(probe, () => arrived('platform layer'));
  await waitFor(() => {
    world.events.emit('push', probe, {}, mia());
    expect(arrived).toHaveBeenCalledTimes(2);
  }, SOON);
}

beforeAll(async () => {
  Object.assign(globalThis, { setImmediate });
  serveSockets(server, world);
  url = await server.listen({ port: 0, host: '127.0.0.1' });
  bindBaseQuery(ostrixlayerApi, askPlatformLayer);
  provideService('user', { refreshToken: () => Promise.reject(), logout });
  provideService('hallOfFame', { showHallOfFameNotification });
  await dispatch(
    coreClientApi.util.upsertQueryData('getUserLocalisation', {}, { market: 'en', license: 'curacao' }),
  );
});
afterAll(() => server.close());

beforeEach(async () => {
  jest.clearAllMocks();
  setUp();
  logIn('first');
  app = startChannels();
  await roundTrip();
});
afterEach(() => {
  act(() => {
    dispatch(setAuth({}));
  });
  app.unmount();
});

test('a deposit changes the cached balance, then tells the app', async () => {
  const balance = { realCashBalance: 0, crpBalance: 0, wrpBalance: 0, drpBalance: 0, ecrCurrency: 'EUR' };
  await dispatch(coreBackOfficeApi.util.upsertQueryData('getBalance', undefined, balance));
  const cached = () => coreBackOfficeApi.endpoints.getBalance.select()(getState()).data;

  const events: unknown[] = [];
  const removers = [
    eventBus.on('balanceUpdate', () => events.push('balanceUpdate')),
    eventManager.on(AppEventsList.afterDeposit, () =>
      events.push(['onAfterDeposit', cached()?.realCashBalance]),
    ),
    eventBus.on('deposit_success', () => events.push('deposit_success')),
  ];
  Object.assign(mia(), { cash: 1999, bonus: 300 });
  world.events.emit('balance', mia(), 'REAL_CASH_DEPOSIT');
  await roundTrip();
  for (const remove of removers) remove();

  expect(events).toEqual(['balanceUpdate', ['onAfterDeposit', 1999], 'deposit_success']);
  expect(cached()).toEqual({
    realCashBalance: 1999,
    crpBalance: 300,
    wrpBalance: 0,
    drpBalance: 0,
    rrpBalance: 0,
    balanceAvailableForGame: 2299,
    ecrCurrency: 'EUR',
  });

  await push('message', { messageName: 'PushRealBalance', crpBalance: 5 });
  expect(cached()?.crpBalance).toBe(300);
  expect(logged.mock.calls.map(([error]) => error?.name)).toEqual(['BalanceUpdateError']);
});

test.each([
  // jackpots shown, transaction, bonus before, bonus after, notice
  [true, 'CASINO_BUYIN', 300, 200, true],
  [true, 'CASINO_BUYIN', 300, 300, false],
  [true, 'CASINO_BUYIN', 0, 200, false],
  [true, 'CASINO_FREESPIN_BUYIN', 0, 0, true],
  [false, 'CASINO_FREESPIN_BUYIN', 0, 0, false],
])('jackpots shown %p, %s, bonus %p then %p: notice %p', async (isShown, type, before, after, isNoticed) => {
  showBonusMoneyUsedNotificationSignal.value = false;
  dispatch(setUiVisible(isShown));
  const balance = {
    realCashBalance: 0,
    crpBalance: before,
    wrpBalance: 0,
    drpBalance: 0,
    ecrCurrency: 'EUR',
  };
  await dispatch(coreBackOfficeApi.util.upsertQueryData('getBalance', undefined, balance));
  mia().bonus = after;
  world.events.emit('balance', mia(), type);
  await roundTrip();
  expect(showBonusMoneyUsedNotificationSignal.value).toBe(isNoticed);
});

test('a terminated session is logged out a little later, unless the player is in a new one by then', async () => {
  const terminate = () => push('message', { messageName: 'SessionTerminated' });
  const wait = () => {
    for (const run of mockDelayed.splice(0)) run();
  };
  await terminate();
  expect(logout).not.toHaveBeenCalled();
  wait();
  expect(logout).toHaveBeenCalledTimes(1);

  await terminate();
  act(() => logIn('second'));
  wait();
  expect(logout).toHaveBeenCalledTimes(1);

  // The other channel was quicker.
  await terminate();
  act(() => void getStore().dispatch(setAuth({})));
  wait();
  expect(logout).toHaveBeenCalledTimes(1);
});

test('the next player, come at once, gets channels of their own', async () => {
  const { backOffice, platformLayer } = app.result.current;
  const channels = [backOffice.transport, platformLayer.transport];
  act(() => logIn('second'));
  expect(channels.map((transport) => transport?.socket.active)).toEqual([false, false]);
  await roundTrip();
});

test('a login elsewhere ends this one at once, inactivity only where it counts', async () => {
  await push('user.authentication.login', {});
  expect(logout).toHaveBeenCalledTimes(1);
  await push('user.session.inactive', {});
  expect(logout).toHaveBeenCalledTimes(2);
  act(() => {
    dispatch(setRemoteConfig({ staticConfig: { lang: 'en' } }));
  });
  await push('user.session.inactive', {});
  expect(logout).toHaveBeenCalledTimes(2);
});

test('however often the inputs change, each push is heard once', async () => {
  act(() => {
    setUp();
  });
  act(() => {
    setUp();
  });
  await roundTrip();
  const heard = jest.fn();
  const remove = eventBus.on('balanceUpdate', heard);
  world.events.emit('balance', mia(), 'CASINO_WIN');
  await roundTrip();
  remove();
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a refreshed token leaves the socket open and is used when it reconnects', async () => {
  const { transport } = app.result.current.platformLayer;
  const id = transport?.socket.id;
  world.logins.set('refreshed', mia().id);
  act(() => {
    dispatch(setAccessToken('refreshed'));
  });
  world.logins.delete('token-first');
  expect(transport?.socket.id).toBe(id);

  transport?.socket.io.reconnectionDelay(1);
  transport?.socket.io.engine.close();
  await waitFor(() => expect(transport?.socket.connected).toBe(false), SOON);
  await waitFor(() => expect(transport?.socket.connected).toBe(true), SOON);
  expect(app.result.current.platformLayer.transport).toBe(transport);
  await push('user.authentication.login', {});
  expect(logout).toHaveBeenCalledTimes(1);
});

test('money that changed while a channel was away is asked for again, and a push outlasts an older answer', async () => {
  let answerBalance = (_: number) => {};
  const askForBalance = jest.fn(
    () =>
      new Promise<{ data: object }>((resolve) => {
        answerBalance = (realCashBalance) => resolve({ data: { realCashBalance, ecrCurrency: 'EUR' } });
      }),
  );
  bindBaseQuery(vedidavurEvorurodiBoApi, askForBalance);
  const { getBalance } = coreBackOfficeApi.endpoints;
  const shown = dispatch(getBalance.initiate(undefined, { forceRefetch: true }));
  answerBalance(100);
  await shown;
  expect(askForBalance).toHaveBeenCalledTimes(1);

  const { transport } = app.result.current.backOffice;
  transport?.socket.io.reconnectionDelay(1);
  transport?.socket.io.engine.close();
  await waitFor(() => expect(askForBalance).toHaveBeenCalledTimes(2), SOON);

  await roundTrip();
  mia().cash = 300;
  world.events.emit('balance', mia(), 'CASINO_WIN');
  await roundTrip();
  answerBalance(200);
  await waitFor(() => expect(askForBalance).toHaveBeenCalledTimes(3), SOON);
  answerBalance(300);
  await waitFor(() => expect(getBalance.select()(getState()).data?.realCashBalance).toBe(300), SOON);
  shown.unsubscribe();
});

test('pings are acknowledged while connected, dropped while not', async () => {
  const { platformLayer } = app.result.current;
  const acknowledge = jest.fn();
  platformLayer.emitUserSessionPing({ playerId: '1' }, acknowledge);
  await waitFor(() => expect(acknowledge).toHaveBeenCalledWith(null, {}));
  act(() => {
    dispatch(setAuth({}));
  });
  expect(platformLayer.isActive).toBe(false);
  platformLayer.emitUserSessionPing({ playerId: '1' }, acknowledge);
  expect(platformLayer.subscribeToRaffleUpdate(jest.fn())).toBeUndefined();
  expect(acknowledge).toHaveBeenCalledTimes(1);
});

test('a game that runs is told to each new connection, one that has ended is not', async () => {
  const { platformLayer } = app.result.current;
  const { play } = mia();
  play.length = 0;
  const reconnect = async () => {
    platformLayer.transport?.socket.io.reconnectionDelay(1);
    platformLayer.transport?.socket.io.engine.close();
    await waitFor(() => expect(platformLayer.transport?.socket.connected).toBe(false), SOON);
    await roundTrip();
  };
  const session = { playerId: mia().id, gameId: 'a' };
  platformLayer.emitGameplaySessionStart(session);
  await roundTrip();
  expect(play).toHaveLength(1);
  await reconnect();
  expect(play).toHaveLength(2);
  platformLayer.emitGameplaySessionEnd(session);
  await reconnect();
  expect(play).toHaveLength(2);
});

describe('hall of fame and tournaments', () => {
  const leader = (externalUserId: string, position: number): HallOfFameLeader => ({
    externalUserId,
    position,
    highestWinAt: '',
    highestWinAmount: 1,
    userInitials: externalUserId,
  });
  const cached = () => gamificationApi.endpoints.getHallOfFame.select(locale)(getState()).data;
  const leaderboard = () => cached()?.[0]?.tiers?.[0]?.leaderboard;
  const leaders = () => leaderboard()?.map(({ externalUserId }) => externalUserId);
  const update = (userId: string, newPosition: number) =>
    push('gamification.hall_of_fame.update', {
      hallOfFame: { tierId: 't' },
      user: { userId },
      props: { newPosition, winMultiplier: 2.346, winAmount: 9 },
    });

  beforeEach(async () => {
    const leaderboard = [...'abcdefghij'].map((id, index) => leader(id, index + 1));
    const hall: HallOfFame = {
      id: '1',
      active: false,
      startsAt: '',
      expiresAt: '',
      tiers: [{ id: 't', localisation: { DEFAULT: { name: 'Gold' } }, leaderboard }],
    };
    dispatch(ostrixlayerApi.util.resetApiState());
    // The player has just changed the language.
    await dispatch(gamificationApi.util.upsertQueryData('getHallOfFame', { ...locale, lang: 'fr' }, []));
    await dispatch(gamificationApi.util.upsertQueryData('getHallOfFame', locale, [hall]));
  });

  test('a new leader enters the ten with a notice, a known one only moves', async () => {
    await update('new', 3);
    expect(leaders()?.join(' ')).toBe('a b new c d e f g h i');
    expect(leaderboard()?.[2]?.highestWinMultiplier).toBe(2.35);
    expect(showHallOfFameNotification).toHaveBeenCalledWith(
      expect.objectContaining({ externalUserId: 'new', tierName: 'Gold', highestWinAmount: 9 }),
    );

    await update('e', 2);
    expect(leaders()?.join(' ')).toBe('a e b new c d f g h i');
    expect(leaderboard()?.[1]?.userInitials).toBeUndefined();
    expect(showHallOfFameNotification).toHaveBeenCalledTimes(1);
  });

  test('one that has started is opened, or fetched when unknown; malformed news only warns', async () => {
    await push('gamification.hall_of_fame.started', { args: { id: 1 } });
    expect(cached()?.[0]?.active).toBe(true);
    askPlatformLayer.mockClear();
    await push('gamification.hall_of_fame.ended', { args: { id: 2 } });
    expect(askPlatformLayer).not.toHaveBeenCalled();
    await push('gamification.hall_of_fame.started', { args: { id: 2 } });
    expect(askPlatformLayer).toHaveBeenCalledTimes(1);

    warned.mockClear();
    await push('gamification.hall_of_fame.started', {});
    await push('gamification.tournament.start', { tournamentId: 1 });
    await push('gamification.tournament.rank.change', { tournament: { id: 1 } });
    await push('gamification.raffle.optin', {});
    expect(warned.mock.calls.map(([text]) => text)).toEqual([
      '[HallOfFame] - Invalid HallOfFameStarted payload data',
      '[Tournaments] - Could not update TournamentStarted, invalid args',
      '[Tournaments] - Invalid TournamentRankChange payload data',
      'Invalid RaffleOptIn event',
    ]);
  });

  test('what moved while the channel was away is asked for again', async () => {
    const shown = dispatch(gamificationApi.endpoints.getHallOfFame.initiate(locale));
    askPlatformLayer.mockClear();
    const { transport } = app.result.current.platformLayer;
    transport?.socket.io.reconnectionDelay(1);
    transport?.socket.io.engine.close();
    await waitFor(() => expect(askPlatformLayer).toHaveBeenCalledTimes(1), SOON);
    shown.unsubscribe();
  });

  test('a ranking takes in who enters it and moves who is in it', async () => {
    const of = { tournamentId: '5' };
    await dispatch(gamificationApi.util.upsertQueryData('getTournamentRanking', of, { payload: [] }));
    const change = (userId: string, before: number | null, after: number) =>
      push('gamification.tournament.rank.change', {
        tournament: { id: 5 },
        user: { userId },
        props: { points: 1, before, after },
      });
    await change('a', null, 1);
    await change('b', null, 1);
    await change('a', 2, 1);
    await change('stranger', 2, 1);
    // The list was fetched after the newcomer had entered it.
    await change('b', null, 2);
    const ranking = gamificationApi.endpoints.getTournamentRanking.select(of)(getState()).data?.payload;
    expect(ranking?.map(({ externalUserId, campaignId }) => [externalUserId, campaignId])).toEqual([
      ['a', '0'],
      ['b', '0'],
    ]);
  });
});
