import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { getDefaultNavigationProps } from './header-options';

const Main = createNativeStackNavigator();
const Account = createNativeStackNavigator();
const Page = () => null;

const AccountStack = () => (
  <Account.Navigator screenOptions={getDefaultNavigationProps}>
    <Account.Screen name="AccountMenuModal" component={Page} />
    <Account.Screen name="ProfileModal" component={Page} />
    <Account.Screen name="PasswordModal" component={Page} />
  </Account.Navigator>
);

const current = () => navigationRef.getCurrentRoute()?.name;
jest.useFakeTimers();
const press = (testID: string) =>
  act(async () => {
    fireEvent.click(screen.getAllByTestId(testID).at(-1)!);
    await jest.advanceTimersByTimeAsync(5);
  });

test('in a nested stack "back" goes one step, "close" leaves it from every screen but the first', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Main.Navigator screenOptions={{ headerShown: false }}>
        <Main.Screen name="TabStack" component={Page} />
        <Main.Screen name="GamePreviewScreen" component={Page} />
        <Main.Screen name="AccountStack" component={AccountStack} />
      </Main.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.dispatch(CommonActions.navigate('GamePreviewScreen', { game: 'foxglove' })));
  act(() => RootNavigation.navigate('AccountStack', { screen: 'AccountMenuModal' }));
  expect(screen.queryByTestId('Header-close-button')).toBeNull();

  const closeSideEffect = jest.fn();
  act(() => RootNavigation.navigate('AccountStack', { screen: 'ProfileModal' }));
  act(() => navigationRef.dispatch(CommonActions.navigate('PasswordModal', { closeSideEffect })));
  await press('Header-back-button');
  expect(current()).toBe('ProfileModal');

  act(() => navigationRef.dispatch(CommonActions.navigate('PasswordModal', { closeSideEffect })));
  await press('Header-close-button');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'GamePreviewScreen',
    params: { game: 'foxglove' },
  });
  expect(closeSideEffect).toHaveBeenCalledTimes(1);
});
