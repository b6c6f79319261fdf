import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigationRef, RootNavigation } from './root-navigation';
import type { Routes } from './routes';
import { useNavigation } from './use-navigation';

type Own = ReturnType<typeof useNavigation>;

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Account = createNativeStackNavigator();
const screens: Record<string, Own> = {};
function Screen({ route }: { route: { name: string } }) {
  screens[route.name] = useNavigation();
  return null;
}
const Empty = () => null;
const TabStack = () => (
  <Tabs.Navigator backBehavior="history">
    <Tabs.Screen name="HomeTab" component={Empty} />
    <Tabs.Screen name="CasinoTab" component={Empty} />
    <Tabs.Screen name="GameScreen" component={Screen} />
  </Tabs.Navigator>
);
const AccountStack = () => (
  <Account.Navigator>
    <Account.Screen name="AccountMenuModal" component={Screen} />
    <Account.Screen name="ProfileModal" component={Empty} />
  </Account.Navigator>
);

/** What lies open, from the bottom, with what is chosen inside. */
const open = () =>
  navigationRef.getRootState()?.routes.map(({ name, state }) => {
    const inner = state?.routes[state.index ?? 0]?.name;
    return inner ? `${name}/${inner}` : name;
  });
const go = (name: keyof Routes, params?: object) =>
  act(() => RootNavigation.navigate(name as 'TabStack', params as never));
const own = (name: string, act_: (navigation: Own) => void) => {
  const navigation = screens[name];
  if (!navigation) throw new Error(`${name} was not drawn`);
  act(() => act_(navigation));
};

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="TabStack" component={TabStack} />
        <Root.Screen name="TncModal" component={Screen} />
        <Root.Screen name="AccountStack" component={AccountStack} />
        <Root.Screen name="BriteCashierModal" component={Empty} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

test('a screen leaves from beneath what has opened over it, once', () => {
  go('TncModal');
  go('BriteCashierModal');
  own('TncModal', (terms) => terms.goBack());
  expect(open()).toEqual(['TabStack/HomeTab', 'BriteCashierModal']);
  own('TncModal', (terms) => {
    terms.goBack();
    terms.replace({ screen: 'AccountStack' });
  });
  expect(open()).toEqual(['TabStack/HomeTab', 'BriteCashierModal']);
});

test('another screen takes its place beneath, and nobody is led on from there', () => {
  go('TncModal');
  go('BriteCashierModal');
  own('TncModal', (terms) => terms.navigate('PrivacyPolicyModal'));
  own('TncModal', (terms) => terms.replace({ screen: 'AccountStack' }));
  expect(open()?.[2]).toBe('BriteCashierModal');
  expect(open()?.[1]).toMatch('AccountStack');
});

test('the first screen of a stack goes alone where the player went on, else with its stack', () => {
  go('AccountStack', { screen: 'AccountMenuModal' });
  go('AccountStack', { screen: 'ProfileModal' });
  own('AccountMenuModal', (menu) => menu.goBack());
  expect(open()).toEqual(['TabStack/HomeTab', 'AccountStack/ProfileModal']);
  expect(navigationRef.getRootState()?.routes[1]?.state?.routes).toHaveLength(1);
  act(() => {
    RootNavigation.goBack();
  });
  go('AccountStack', { screen: 'AccountMenuModal' });
  own('AccountMenuModal', (menu) => menu.goBack());
  expect(open()).toEqual(['TabStack/HomeTab']);
});

test.each<[string, (game: Own) => void, string]>([
  ['back', (game) => game.goBack(), 'TabStack/HomeTab'],
  [
    'to its lobby',
    (game) => game.replace({ screen: 'TabStack', params: { screen: 'CasinoTab' } }),
    'TabStack/CasinoTab',
  ],
])('a game that goes %s by itself leaves the payment above it', (_, leave, tabs) => {
  go('TabStack', { screen: 'GameScreen' });
  go('BriteCashierModal');
  own('GameScreen', leave);
  expect(open()).toEqual([tabs, 'BriteCashierModal']);
});
