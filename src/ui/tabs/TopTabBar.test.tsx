import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { TopTabBar } from './TopTabBar';

const Tab = createBottomTabNavigator();
const Bets = () => <Text>All bets</Text>;
const Payments = () => <Text>All payments</Text>;

test('a press opens the tab, also between equal labels, unless a listener cancels it', () => {
  const onPress = jest.fn();
  render(
    <NavigationContainer>
      <Tab.Navigator
        tabBar={(bar) => <TopTabBar {...bar} />}
        screenOptions={{ title: 'History', headerShown: false }}
      >
        <Tab.Screen name="Bets" component={Bets} listeners={{ tabPress: onPress }} />
        <Tab.Screen name="Payments" component={Payments} />
        <Tab.Screen
          name="Closed"
          component={Payments}
          listeners={{ tabPress: (event) => event.preventDefault() }}
        />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  const tabs = () => screen.getAllByRole('tab', { name: 'History' });
  const selected = () => tabs().findIndex((tab) => tab.getAttribute('aria-selected') === 'true');
  const press = (index: number) => fireEvent.click(tabs()[index] as HTMLElement);

  press(0);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(selected()).toBe(0);
  press(1);
  expect(selected()).toBe(1);
  press(2);
  expect(selected()).toBe(1);
  press(0);
  expect(selected()).toBe(0);
});
