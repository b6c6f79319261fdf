/*
 * Checks the splash game handlers against the real store, with only the logger, the navigation and
 * the base query replaced. The cases cover the mapping from prize to screen, the signal that
 * survives a useless prize, the backup request with and without a waiting caller, and the
 * participant count in the cached list.
 */
import { gamificationApi } from '#/api/platform-layer/gamification';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { setGames } from '../catalogue/games-state';
import {
  callNavigationBackup,
  getSplashGameNavigationTarget,
  splashGameNavigationSignal,
} from './navigation-target';
import { handleSplashGameNavigationWSEvent, handleSplashGameStartWSEvent } from './socket-events';

const game = { id: 1, slug: 'book-one', name: 'Book One' };
const event = (payload: unknown) => ({ payload, eventType: '', timestamp: 0 });
const warn = jest.spyOn(getLogger(), 'warn').mockImplementation();
/**
 * Replaced so that followTarget can be observed by its calls without a mounted navigator.
 */
const open = jest.spyOn(RootNavigation, 'open').mockImplementation();

// A null screen stands for no target at all. The deposit row expects an undefined bonus because no
// rewards have been loaded, so id '4' finds nothing.
test.each([
  [{ bonusType: 'FREE_SPINS', gameSlug: 'book-one' }, 'TabStack', { screen: 'GameScreen', params: { game } }],
  [{ bonusType: 'DEPOSIT', bonusId: '4' }, 'CashierRouterModal', { bonus: undefined }],
  [{ bonusType: 'NON_DEPOSIT' }, 'TabStack', { screen: 'HomeTab' }],
  [{ bonusType: 'FREE_SPINS', gameSlug: 'gone' }, null, undefined],
  [{ bonusType: 'CAKE' }, null, undefined],
])('the prize %j leads to %s', (prize, screen, params) => {
  setGames([game]);
  expect(getSplashGameNavigationTarget(prize)).toEqual(screen ? { screen, params } : undefined);
});

test('a prize that leads nowhere leaves the one before', () => {
  handleSplashGameNavigationWSEvent(event({ bonusType: 'NON_DEPOSIT' }));
  const target = splashGameNavigationSignal.peek();
  // Neither payload yields a target: 'CAKE' is an unknown type and null is read as an empty prize.
  for (const payload of [{ bonusType: 'CAKE' }, null]) handleSplashGameNavigationWSEvent(event(payload));
  expect(splashGameNavigationSignal.peek()).toBe(target);
  // Guards the comparison above, which would also pass if the first event had set nothing and both
  // values were undefined.
  expect(target?.screen).toBe('TabStack');
});

test('the way to a prize is for who still waits for it', async () => {
  // followTarget opens the screen from a timeout, so the test has to run that timer itself.
  jest.useFakeTimers();
  const prize = { status: 'Success', data: { bonusType: 'NON_DEPOSIT' } };
  // The outer data is what a base query returns; the inner status and data are the body of the
  // response.
  bindBaseQuery(ostrixlayerApi, async () => ({ data: prize }));
  for (const isWanted of [false, true]) {
    open.mockClear();
    await callNavigationBackup('7', () => isWanted);
    jest.runOnlyPendingTimers();
    // Number turns the flag into the expected count: 0 calls when nobody waits, 1 when somebody
    // does.
    expect(open).toHaveBeenCalledTimes(Number(isWanted));
  }
  jest.useRealTimers();
});

test('a started game counts its players', async () => {
  const { dispatch, getState } = getStore();
  // Must equal the locale that the handler builds, since it is the cache key; with another one the
  // handler would miss this entry.
  const locale = { lang: selectAppLang(getState()), license: selectLegislation(getState()) ?? '' };
  const entry = { id: '7', name: 'Wheel', participants: 1 };
  await dispatch(gamificationApi.util.upsertQueryData('getEligibleSplashGames', locale, [entry]));
  const read = () => gamificationApi.endpoints.getEligibleSplashGames.select(locale)(getState()).data;

  // Game 8 isn't in the list, so the entry has to stay as it was.
  handleSplashGameStartWSEvent(event({ game: { id: 8 }, participating: 5 }));
  expect(read()).toEqual([entry]);
  // The payload carries the number 7 and the entry the string '7', and they have to match although
  // the handler compares strictly.
  handleSplashGameStartWSEvent(event({ game: { id: 7 }, participating: 5 }));
  expect(read()?.[0]?.participants).toBe(5);
  warn.mockClear();
  handleSplashGameStartWSEvent(event({ game: {} }));
  expect(warn).toHaveBeenCalledWith('Invalid splash game start event', expect.anything());
});
