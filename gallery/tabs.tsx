import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedControl } from '#/ui/tabs/SegmentedControl';
import { Tabs } from '#/ui/tabs/Tabs';
import { TopTabBar } from '#/ui/tabs/TopTabBar';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Tabs';
export const group = 'Controls';
export const caption = 'Tabs to swipe between, and segments';

const kinds = ['All games', 'Slots', 'Live casino', 'Table games', 'Jackpots'].map((name) => ({
  title: name,
}));
const cashier = [{ title: 'Deposit' }, { title: 'Withdraw' }];
const periods = ['Day', 'Week', 'Month'].map((label) => ({ key: label, label }));

const Tab = createBottomTabNavigator();
const Page = () => <View style={styles.page} />;

export function Example() {
  const [kind, setKind] = useState(0);
  const [way, setWay] = useState(0);
  const [period, setPeriod] = useState('Week');
  return (
    <View style={styles.screen}>
      <Tabs tabs={kinds} activeTab={kind} onChange={setKind} style={styles.inset} />
      <View style={styles.dark}>
        <Tabs tabs={cashier} activeTab={way} onChange={setWay} variant="stretched" style={styles.cashier} />
      </View>
      <SegmentedControl options={periods} selectedOption={period} onOptionPress={setPeriod} />
      <View style={styles.inset}>
        <SegmentedControl
          options={periods}
          selectedOption={period}
          onOptionPress={setPeriod}
          expandToFullWidth
          containerBackground={AppColors.lightGray}
          activeTabOverlayBackground={AppColors.primary}
          containerStyle={styles.full}
        />
      </View>
      <Text style={styles.caption}>The tab bar of a navigator</Text>
      <NavigationContainer>
        <Tab.Navigator
          tabBar={(bar) => <TopTabBar {...bar} showBottomDivider dividerStyle={styles.divider} />}
          screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
        >
          <Tab.Screen name="Bets" component={Page} />
          <Tab.Screen name="Payments" component={Page} />
          <Tab.Screen name="Sessions" component={Page} />
        </Tab.Navigator>
      </NavigationContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: scale(12), paddingTop: scale(20), backgroundColor: AppColors.background },
  inset: { paddingHorizontal: scale(15) },
  dark: { backgroundColor: AppColors.card },
  cashier: { marginTop: 8, paddingHorizontal: scale(7) },
  full: { marginTop: 0, marginLeft: 0 },
  caption: { paddingHorizontal: scale(15), fontSize: scale(12), color: AppColors.darkGray },
  divider: { borderBottomWidth: 1, borderColor: AppColors.border },
  page: { flex: 1, backgroundColor: AppColors.background },
});
