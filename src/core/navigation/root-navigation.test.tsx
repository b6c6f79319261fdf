import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { setInitialRedirect } from '#/core/app-slice/slice';
import { getState, getStore } from '#/core/store/store';
import { navigationRef, RootNavigation } from './root-navigation';
import type { NavigationTarget } from './routes';

const Stack = createNativeStackNavigator();
const Account = createNativeStackNavigator();
const Empty = () => null;
const AccountStack = () => (
  <Account.Navigator>
    <Account.Screen name="AccountMenuModal" component={Empty} />
    <Account.Screen name="ProfileModal" component={Empty} />
  </Account.Navigator>
);

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test('stored redirects wait for the container, open in their order, and the root closes them all', async () => {
  const stored: NavigationTarget[] = [
    { screen: 'TncModal' },
    { screen: 'AccountStack', params: { screen: 'ProfileModal' } },
  ];
  getStore().dispatch(setInitialRedirect(stored));
  expect(await RootNavigation.initialRedirect()).toBe(false);
  expect(getState().app.initialRedirect).toEqual(stored);

  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['TabStack', 'TncModal', 'RegistrationModal'].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
        <Stack.Screen name="AccountStack" component={AccountStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => RootNavigation.initialRedirect());
  expect(openRoutes()).toEqual(['TabStack', 'TncModal', 'AccountStack']);
  expect(navigationRef.getCurrentRoute()?.name).toBe('ProfileModal');
  expect(getState().app.initialRedirect).toBeNull();

  for (const name of ['RegistrationModal', 'TncModal', 'RegistrationModal'] as const) {
    act(() => RootNavigation.navigate(name));
  }
  expect(openRoutes()).toEqual(['TabStack', 'TncModal', 'AccountStack', 'RegistrationModal']);

  act(() => RootNavigation.navigate('TabStack', { screen: 'CasinoTab' }));
  expect(openRoutes()).toEqual(['TabStack']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ screen: 'CasinoTab', initial: false });
});
