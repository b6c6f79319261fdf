import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { setInitialRedirect } from '#/core/app-slice/slice';
import { getState, getStore } from '#/core/store/store';
import { navigationRef, RootNavigation } from './root-navigation';

const Stack = createNativeStackNavigator();
const Account = createNativeStackNavigator();
const Empty = () => null;
const AccountStack = () => (
  <Account.Navigator>
    <Account.Screen name="Menu" component={Empty} />
    <Account.Screen name="Limits" component={Empty} />
  </Account.Navigator>
);

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test('stored redirects wait for the container, open in their order, and the root closes them all', async () => {
  const stored = [{ screen: 'First' }, { screen: 'AccountStack', params: { screen: 'Limits' } }];
  getStore().dispatch(setInitialRedirect(stored));
  expect(await RootNavigation.initialRedirect()).toBe(false);
  expect(getState().app.initialRedirect).toEqual(stored);

  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['TabStack', 'First'].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
        <Stack.Screen name="AccountStack" component={AccountStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => RootNavigation.initialRedirect());
  expect(openRoutes()).toEqual(['TabStack', 'First', 'AccountStack']);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Limits');
  expect(getState().app.initialRedirect).toBeNull();

  act(() => RootNavigation.navigate('TabStack', { screen: 'CasinoTab' }));
  expect(openRoutes()).toEqual(['TabStack']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ screen: 'CasinoTab' });
});
