import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import { setAuth } from '#/core/auth/slice';
import { type BaseQueryArgs, bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import type { UserLocalisation } from '#/core/requests/records';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { sleep } from '#/core/utils/timing';
import { RafflesList } from '#/features/raffles/entry';
import { PromoTournamentWidget, UserDashboardTournaments } from '#/features/tournaments/entry';
import { refreshPlayer } from './refresh';
import { UserDashboardRewards } from './rewards/UserDashboardRewards';

jest.mock('#/core/navigation/use-navigation', () => ({ useNavigation: () => ({ isFocused: () => true }) }));

const { dispatch } = getStore();
const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Phone = ({ children }: { children: ReactNode }) => (
  <Provider store={getStore()}>
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>{children}</NavigationContainer>
    </SafeAreaProvider>
  </Provider>
);

const success = (data: unknown) => ({ data: { status: 'Success', data } });
let answers: Record<string, () => unknown> = {};
let sent: string[] = [];
async function passTime(milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += 500) {
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
}
const press = async (element: HTMLElement) => {
  fireEvent.click(element);
  await passTime(500);
};

// The request caches keep timers of their own from one test to the next.
beforeAll(() => void jest.useFakeTimers());
beforeEach(async () => {
  jest.spyOn(Toast, 'error').mockImplementation();
  dispatch(setAuth({ accessToken: 'token' }));
  dispatch(setMobileAppConfig({ feature_flags: { active_cashback: true, tournaments: true } }));
  await givenAnswers({
    profile: { ecrExternalID: '1' },
    localisation: { market: 'en', license: 'curacao' } as UserLocalisation,
    staticConfig: { lang: 'en' },
  });
  dispatch(ostrixlayerApi.util.resetApiState());
  sent = [];
  bindBaseQuery(ostrixlayerApi, (async ({ url, method }: BaseQueryArgs) => {
    if (method === 'POST') sent.push(url);
    return answers[url]?.() ?? success(/promotions|ranking/.test(url) ? { payload: [] } : []);
  }) as never);
});
afterAll(() => void jest.useRealTimers());

test('a failed claim can be tried again after a pull', async () => {
  let isDown = true;
  answers = {
    '/reward': () => success([{ id: 5, bonusId: 5, type: 'RELOAD', qualification: 'INSTANT', name: 'Cash' }]),
    '/reward/claim': () => (isDown ? { error: { status: 400, data: null } } : success(null)),
  };
  render(<UserDashboardRewards />, { wrapper: Phone });
  await passTime(500);
  await press(screen.getByTestId('ClaimNowButton'));
  await press(screen.getByTestId('ClaimNowButton'));
  expect(sent).toEqual(['/reward/claim']);

  isDown = false;
  act(() => refreshPlayer(() => {}, false));
  await passTime(500);
  await press(screen.getByTestId('ClaimNowButton'));
  expect(sent).toEqual(['/reward/claim', '/reward/claim']);
  expect(screen.queryByTestId('ClaimNowButton')).toBeNull();
});

test('a claim whose outcome nobody could find out is looked up before it is sent again', async () => {
  const lost = () => ({ error: { status: 0, data: null } });
  answers = {
    '/reward': () => success([{ id: 5, bonusId: 5, type: 'RELOAD', qualification: 'INSTANT', name: 'Cash' }]),
    '/reward/claim': lost,
  };
  render(<UserDashboardRewards />, { wrapper: Phone });
  await passTime(500);
  answers = { ...answers, '/reward': lost };
  await press(screen.getByTestId('ClaimNowButton'));
  act(() => refreshPlayer(() => {}, false));
  await passTime(500);

  answers = { ...answers, '/reward': () => success([]) };
  await press(screen.getByTestId('ClaimNowButton'));
  expect(sent).toEqual(['/reward/claim']);
  expect(screen.queryByTestId('ClaimNowButton')).toBeNull();
});

test('rewards and a tournament stay before the player while what has failed beside them is asked again', async () => {
  const failed = () => ({ error: { status: 503, data: null } });
  const tournament = { id: 9, name: 'Lantern cup', active: true };
  answers = {
    '/cashback': failed,
    '/reward': () => success([{ id: 5, bonusId: 5, type: 'RELOAD', qualification: 'INSTANT', name: 'Cash' }]),
    '/gamification/tournaments/eligible': () => success([tournament]),
    '/gamification/tournaments/9/ranking': failed,
  };
  render(
    <>
      <UserDashboardRewards />
      <PromoTournamentWidget tournamentId={9} />
    </>,
    { wrapper: Phone },
  );
  await passTime(1000);
  const shown = () => [screen.getByTestId('ClaimNowButton'), screen.getByTestId('TournamentsWidget-root')];
  const before = shown();

  const hang = () => sleep(3000).then(failed);
  answers = { ...answers, '/cashback': hang, '/gamification/tournaments/9/ranking': hang };
  act(() => void dispatch(ostrixlayerApi.util.invalidateTags(['CASHBACK', 'TOURNAMENTS'])));
  await passTime(1000);
  expect(shown()).toEqual(before);
  await passTime(3000);
});

test('a cashback that was joined is not offered again while its list is on the way', async () => {
  const offer = { id: 1, bonusId: 1, campaignId: 2, name: 'Back', status: 'ACTIVE', optInRequired: true };
  answers = { '/cashback': () => success([offer]) };
  render(<UserDashboardRewards />, { wrapper: Phone });
  await passTime(500);
  answers = { '/cashback': () => sleep(5000).then(() => success([offer])) };
  await press(screen.getByText('cashback.activateCashback'));
  expect(sent).toEqual(['/cashback/optin']);
  expect(screen.queryByText('cashback.activateCashback')).toBeNull();
  expect(screen.getByText('Back')).toBeTruthy();
  await passTime(5000);
});

test('a draw and a tournament that end leave the home, even while their lists still name them', async () => {
  const end = Date.now() + 5000;
  const entry = { id: 9, active: true, expiresAt: new Date(end).toISOString() };
  const later = { ...entry, id: 8, expiresAt: new Date(end + 3_600_000).toISOString() };
  answers = {
    '/gamification/raffles/eligible': () => success([{ ...entry, name: 'Big draw' }]),
    '/gamification/tournaments/eligible': () =>
      success([
        { ...entry, name: 'Lantern cup' },
        { ...later, name: 'Comet cup' },
      ]),
  };
  render(
    <>
      <RafflesList />
      <UserDashboardTournaments childrenContent={{ items: [{ id: '8' }, { id: '9' }] }} />
    </>,
    { wrapper: Phone },
  );
  const shown = () => ['Big draw', 'Lantern cup', 'Comet cup'].filter((name) => screen.queryByText(name));
  await passTime(1000);
  expect(shown()).toEqual(['Big draw', 'Lantern cup', 'Comet cup']);
  await passTime(5000);
  expect(shown()).toEqual(['Comet cup']);
});
