import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { getLogger } from '#/core/logger/logger';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { provideService } from '#/core/services';
import { withBaseLayout, withRenderDelay, withUnmountOnNavigateAwayLayout } from './layouts';

const Main = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Page = () => null;

const mounted = new Set<string>();
const page = (name: string) => () => {
  useEffect(() => {
    mounted.add(name);
    return () => void mounted.delete(name);
  }, []);
  return null;
};
const Casino = page('casino');
const Game = page('game');

const TabStack = () => (
  <Tabs.Navigator screenLayout={withUnmountOnNavigateAwayLayout} screenOptions={{ freezeOnBlur: false }}>
    <Tabs.Screen name="CasinoTab" component={Casino} layout={withBaseLayout} />
    <Tabs.Screen name="GameScreen" component={Game} />
  </Tabs.Navigator>
);
const go = (name: string) => act(async () => navigationRef.dispatch(CommonActions.navigate(name)));

test('a game runs on under a modal and ends when the player goes to another tab; the casino stays', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Main.Navigator>
        <Main.Screen name="TabStack" component={TabStack} />
        <Main.Screen name="CashierRouterModal" component={Page} />
      </Main.Navigator>
    </NavigationContainer>,
  );
  await go('GameScreen');
  await go('CashierRouterModal');
  expect([...mounted]).toEqual(['casino', 'game']);

  await act(() => RootNavigation.goBack());
  expect([...mounted]).toEqual(['casino', 'game']);

  await go('CasinoTab');
  expect([...mounted]).toEqual(['casino']);

  await go('CashierRouterModal');
  expect([...mounted]).toEqual(['casino']);
});

let isBroken = true;
const Broken = () => {
  if (isBroken) throw new Error('broken');
  return <Text>whole</Text>;
};
const BrokenTabs = () => (
  <Tabs.Navigator screenLayout={withUnmountOnNavigateAwayLayout}>
    <Tabs.Screen name="HomeTab" component={Broken} />
  </Tabs.Navigator>
);

test('a modal that breaks is left, a tab that breaks is tried again', async () => {
  jest.spyOn(getLogger(), 'error').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const { findByText, getByText, queryByText } = render(
    <NavigationContainer ref={navigationRef}>
      <Main.Navigator screenLayout={withBaseLayout}>
        <Main.Screen name="TabStack" component={BrokenTabs} />
        <Main.Screen name="CashierRouterModal" component={Broken} />
      </Main.Navigator>
    </NavigationContainer>,
  );
  await go('CashierRouterModal');
  provideService('navigation', RootNavigation);
  await act(async () => getByText('Go back').click());
  expect(queryByText('Go back')).toBeNull();

  isBroken = false;
  await act(async () => getByText('errors.reloadPage').click());
  await findByText('whole');
});

test('a delayed screen that is closed in time is never drawn', () => {
  jest.useFakeTimers();
  const draw = jest.fn(() => null);
  const Delayed = withRenderDelay(draw, 100, 0);
  render(<Delayed />).unmount();
  jest.advanceTimersByTime(200);
  expect(draw).not.toHaveBeenCalled();

  render(<Delayed />);
  act(() => jest.advanceTimersByTime(100));
  expect(draw).toHaveBeenCalled();
  jest.useRealTimers();
});
