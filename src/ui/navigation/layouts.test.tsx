import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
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
