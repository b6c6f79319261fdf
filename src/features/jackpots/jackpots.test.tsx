import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ThrillTechJackpot, ThrillTechWin } from 'connect-fe-thrilltech';
import { Provider } from 'react-redux';
import { showJackpotNotificationOnInitSignal, showJackpotWinNotificationSignal } from '#/core/events/signals';
import { beginPayment } from '#/core/navigation/open-payments';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import * as thrillTech from '#/core/store/thrill-tech';
import { Toast } from '#/core/toast';
import { getMultiplier } from './AmountOption';
import { getTickCount } from './count-up';
import { addUpWins, filterRecentWinners, getAnonymousInitials } from './dashboard/winners';
import { createEngineEventHandler } from './engine-events';
import { usePotAmount, usePotIds } from './pots';
import { useJackpotNotices } from './use-jackpot-notices';
import { findDefaultContribution } from './use-thrill-tech';
import { winOverlay } from './win-overlay';

const { dispatch } = getStore();
const toast = jest.spyOn(Toast, 'show').mockImplementation();
const celebrate = jest.fn();
winOverlay.mount({ current: { show: celebrate, hide() {} } });

const win = (change: Partial<ThrillTechWin> = {}): ThrillTechWin => ({
  timestamp: Date.now(),
  userId: 'other',
  brandId: 'B',
  amount: 12.5,
  currency: 'EUR',
  jackpotInstanceId: 'J',
  potId: 'minor',
  userConvertedData: { value: 12.5, currency: 'EUR' },
  ...change,
});
const receive = (change?: Partial<ThrillTechWin>) =>
  act(() => {
    showJackpotWinNotificationSignal.value = true;
    dispatch(thrillTech.setLastWin(win(change)));
  });
const optIn = (optedIn: boolean) => dispatch(thrillTech.setOptInState({ J: { optedIn } }));

/** As in the app, several screens may hold a host at once. */
const showHosts = () =>
  renderHook(() => [useJackpotNotices(), useJackpotNotices()], {
    wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider>,
  });

beforeEach(async () => {
  await givenAnswers({ profile: { ecrExternalID: '100001' } });
  dispatch(thrillTech.resetThrillTech());
  dispatch(thrillTech.setUiVisible(true));
  dispatch(
    thrillTech.setJackpotUpdate({
      id: 'J',
      status: 'Running',
      currency: 'EUR',
      pots: [],
      jackpotType: 'Jackpot',
      lastFetched: 0,
      dataSource: 'ws',
    }),
  );
  showJackpotNotificationOnInitSignal.value = false;
  jest.clearAllMocks();
});

test('a player’s own win is celebrated once; somebody else’s is told in passing', () => {
  optIn(true);
  showHosts();
  receive();
  expect(toast).toHaveBeenCalledTimes(1);
  expect(celebrate).not.toHaveBeenCalled();
  receive({ userId: '100001', potId: 'mega' });
  expect(toast).toHaveBeenCalledTimes(1);
  expect(celebrate.mock.calls).toEqual([[{ amount: 12.5, currencySymbol: '', pot: 'mega' }]]);
});

test('a win that the player had no part in is not told later either', () => {
  optIn(false);
  showHosts();
  receive({ userId: '100001' });
  act(() => void optIn(true));
  receive({ jackpotInstanceId: 'another' });
  expect([toast.mock.calls, celebrate.mock.calls]).toEqual([[], []]);
});

test('a win waits until a payment is through', () => {
  optIn(true);
  const endPayment = beginPayment('QuickDepositModal-1');
  showHosts();
  receive({ userId: '100001' });
  expect(celebrate).not.toHaveBeenCalled();
  act(endPayment);
  expect(celebrate).toHaveBeenCalledTimes(1);
});

test('after a login a player hears once that they take part', () => {
  showJackpotNotificationOnInitSignal.value = true;
  showHosts();
  expect(toast).not.toHaveBeenCalled();
  act(() => void optIn(true));
  expect(toast).toHaveBeenCalledTimes(1);
});

test('a growing pot moves only who shows it, once a second; after an outage at once', () => {
  jest.useFakeTimers();
  const { handle } = createEngineEventHandler();
  const jackpot = (value: number): ThrillTechJackpot => ({
    id: 'J',
    status: 'Running',
    currency: 'EUR',
    pots: [
      { id: 'mini', currentValue: value, isProgressive: true, userConvertedData: { value, currency: 'EUR' } },
    ],
    jackpotType: 'Jackpot',
    lastFetched: value,
    dataSource: 'ws',
  });
  handle({ event: 'JACKPOT_UPDATE', data: jackpot(1) });
  const toldToAll = jest.fn();
  const stop = getStore().subscribe(toldToAll);
  const drawn = jest.fn();
  const { result } = renderHook(
    () => {
      drawn();
      return usePotAmount(usePotIds()[0])?.value;
    },
    {
      wrapper: ({ children }) => (
        <Provider store={getStore()}>
          <NavigationContainer>{children}</NavigationContainer>
        </Provider>
      ),
    },
  );
  expect(result.current).toBe(1);
  drawn.mockClear();
  for (const value of [2, 3, 4]) act(() => handle({ event: 'JACKPOT_UPDATE', data: jackpot(value) }));
  expect([drawn.mock.calls.length, toldToAll.mock.calls.length]).toEqual([0, 0]);
  act(() => void jest.advanceTimersByTime(1000));
  expect([result.current, drawn.mock.calls.length]).toEqual([4, 1]);
  stop();

  act(() => {
    handle({ event: 'JACKPOT_TICKERS_UPDATE', data: { jackpots: { J: jackpot(5) } } });
    handle({ event: 'WS_STATE_CHANGE', data: { connected: true, lastAttempt: 0, error: '' } });
  });
  expect(result.current).toBe(5);
  jest.useRealTimers();
});

test('amounts count up longer for larger wins, but never for longer than twenty seconds', () => {
  expect([0.5, 10, 100, 1000, 1_000_000].map(getTickCount)).toEqual([1, 6, 40, 313, 313]);
});

test('the operator’s stakes: which is the usual one, and how often it counts', () => {
  const items = (count: number) => Array.from({ length: count }, (_, value) => ({ key: 'a_1', value }));
  expect([1, 3, 4].map((count) => findDefaultContribution(items(count))?.value)).toEqual([0, 1, 2]);
  expect(findDefaultContribution([...items(3), { key: 'a_5', value: 9, default: true }])?.value).toBe(9);
  expect(['stake_5', 'stake', 'stake_x', 'stake_0'].map(getMultiplier)).toEqual([5, 1, 1, 1]);
});

test('winners: who is recent, what they won together, and their letters', () => {
  const winner = (value: number, currency: string, timestamp: number) => ({
    winPotId: 'mini',
    winAmount: value,
    jackpotCurrency: currency,
    userId: '27',
    timestamp,
    brandId: 'B',
    userConvertedData: { value, currency },
  });
  const winners = [winner(10, 'CAD', 10 * 86_400_000), winner(5, 'SEK', 1), winner(2, 'CAD', 0)];
  expect(addUpWins(winners)).toEqual({ value: 12, currency: 'CAD' });
  expect(filterRecentWinners(winners, 7, 11 * 86_400_000)).toHaveLength(1);
  expect(filterRecentWinners(winners, 0, 11 * 86_400_000)).toHaveLength(3);
  expect(['27', '700', '0', 'x'].map(getAnonymousInitials)).toEqual(['BB', 'YA', 'AA', 'AA']);
});
