import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { verificationApi } from '#/api/back-office/verification';
import { setAuth } from '#/core/auth/slice';
import { beginPayment } from '#/core/navigation/open-payments';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { setAppConfig } from '#/core/remote-config/slice';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { CashierRouterScreen } from './CashierRouterScreen';
import { withCashierAvailabilityCheck } from './with-cashier-availability-check';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const QuickDeposit = withCashierAvailabilityCheck(Empty);
const OPEN = 'BriteCashierModal';
const CLOSED = 'CashierUnavailableModal';
const screens = ['TabStack', 'PromotionModal', OPEN, CLOSED, 'CashierExternalProviderModal'];
const routes = () =>
  navigationRef
    .getRootState()
    ?.routes.slice(1)
    .map(({ name }) => name);
/** In steps, between which the screens draw. */
async function wait(time: number) {
  for (let passed = 0; passed < time; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
}

let answer: object;
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
beforeEach(async () => {
  bindBaseQuery(ostrixlayerApi, async () => ({ data: { status: 'Success', data: [] } }));
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url }) => {
    if (!url.endsWith('getUserTags')) return { data: {} };
    await new Promise((resolve) => setTimeout(resolve, 300));
    return { data: { status: 'SUCCESS', ...answer } };
  });
  await givenAnswers({
    profile: { ecrExternalID: '7', countryCode: 'FI' },
    localisation: { market: 'fi', license: 'finland' },
    staticConfig: {
      lang: 'fi',
      country: 'fi',
      authFlows: { default: { login: 'brite' } },
    },
  });
  getStore().dispatch(setAppConfig({ cashier_disabled_by_tags: { enabled: true, tags: ['BLOCKED'] } }));
  getStore().dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: { ecrExternalId: '7' } }));
  render(
    <Provider store={getStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          {screens.map((name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ))}
          <Stack.Screen name="CashierRouterModal" component={CashierRouterScreen} />
          <Stack.Screen name="QuickDepositModal" component={QuickDeposit} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

test.each<[string, string[], object, string]>([
  ['has been blocked since', [], { tag: ['BLOCKED'] }, CLOSED],
  ['is not blocked any more', ['BLOCKED'], { tag: [] }, OPEN],
  ['has no tags', [], { tag: null }, OPEN],
])(
  'a player who %s gets the right cashier, whatever the last answer was',
  async (_, before, now, expected) => {
    answer = { tag: before };
    // As the buttons that lead to the cashier do.
    getStore().dispatch(verificationApi.endpoints.getUserTags.initiate({ ecrExternalId: '7' }));
    await wait(500);
    jest.setSystemTime(Date.now() + 300_000);
    answer = now;
    act(() => RootNavigation.navigate('CashierRouterModal'));
    await wait(100);
    expect(routes()).toEqual(['CashierRouterModal']);
    await wait(1000);
    expect(routes()).toEqual([expected]);
  },
);

test('a quick deposit from which the player has gone on to pay stays', async () => {
  answer = { tag: ['BLOCKED'] };
  act(() => RootNavigation.navigate('QuickDepositModal'));
  const ends: (() => void)[] = [];
  act(() => void ends.push(beginPayment('cashier'), beginPayment('provider')));
  await wait(1000);
  expect(routes()).toEqual(['QuickDepositModal']);
  act(() => {
    for (const end of ends) end();
  });
  await wait(100);
  expect(routes()).toEqual(['QuickDepositModal']);
});
