import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { dutiesFound, setAppStatus } from '#/core/app-slice/slice';
import { setAuth, setPendingRegulatorySteps } from '#/core/auth/slice';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { getStore } from '#/core/store/store';
import { AfterDuties } from './AfterDuties';

const Stack = createNativeStackNavigator();
const { dispatch } = getStore();
const Empty = () => null;
const Cashier = () => <Text>Pay</Text>;
const step = { stepName: 'OcrCheckStepModal', representation: 'modal' } as never;
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(async () => {
  jest.useFakeTimers();
  dispatch(setAppStatus('LOADING'));
  dispatch(setAppStatus('READY'));
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  dispatch(setPendingRegulatorySteps([]));
  render(
    <Provider store={getStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="TabStack" component={Empty} />
          <Stack.Screen
            name="BriteCashierModal"
            component={Cashier}
            layout={({ children }) => <AfterDuties>{children}</AfterDuties>}
          />
          <Stack.Screen name="CustomFlowModal" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => RootNavigation.navigate('BriteCashierModal', {} as never));
  await wait(5000);
  expect(routes()).toEqual(['TabStack', 'BriteCashierModal']);
  expect(screen.queryByText('Pay')).toBeNull();
});
afterEach(() => jest.useRealTimers());

test('a cashier opened right after the start comes once nothing is asked of the player, and stays', async () => {
  act(() => void dispatch(dutiesFound()));
  expect(screen.queryByText('Pay')).toBeTruthy();
  act(() => void dispatch(setPendingRegulatorySteps([step])));
  await wait(5000);
  expect(screen.queryByText('Pay')).toBeTruthy();
});

test.each([
  ['waits beneath the steps of the regulator and comes after them', [], ['TabStack', 'BriteCashierModal']],
  ['goes when they are put off', [step], ['TabStack']],
])('it %s', async (_, left, expected) => {
  act(() => {
    dispatch(setPendingRegulatorySteps([step]));
    dispatch(dutiesFound());
    RootNavigation.navigate('CustomFlowModal');
  });
  await wait(5000);
  expect(routes()).toEqual(['TabStack', 'BriteCashierModal', 'CustomFlowModal']);
  act(() => {
    dispatch(setPendingRegulatorySteps(left));
    navigationRef.goBack();
  });
  await wait(5000);
  expect(routes()).toEqual(expected);
  expect(Boolean(screen.queryByText('Pay'))).toBe(left.length === 0);
});
