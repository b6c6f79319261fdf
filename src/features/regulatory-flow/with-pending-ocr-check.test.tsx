import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { CUSTOM_FLOW_STEPS_MAP } from '#/constants/regulatory-steps';
import { setAuth, setPendingRegulatorySteps } from '#/core/auth/slice';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { getStore } from '#/core/store/store';
import { withPendingOcrCheck } from './with-pending-ocr-check';

jest.mock('#/ui/navigation/lazy-screen', () => ({ lazyScreen: () => () => null }));

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Empty = () => null;
const TabStack = withPendingOcrCheck(() => (
  <Tabs.Navigator initialRouteName="HomeTab" backBehavior="history">
    <Tabs.Screen name="HomeTab" component={Empty} />
    <Tabs.Screen name="GameScreen" component={Empty} />
  </Tabs.Navigator>
));

test('a game chosen while the document check is due opens after it, with a way back to home', async () => {
  const { dispatch } = getStore();
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  dispatch(setPendingRegulatorySteps([CUSTOM_FLOW_STEPS_MAP.ocrCheckStep]));
  render(
    <Provider store={getStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="TabStack" component={TabStack} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => RootNavigation.navigate('TabStack', { screen: 'GameScreen' }));
  await act(async () => {
    dispatch(setPendingRegulatorySteps([]));
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe('GameScreen');
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeTab');
});
