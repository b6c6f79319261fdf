import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { AppColors } from '#/ui/theme/colors';
import { TopTabBar } from './TopTabBar';

/** Makes a tab navigator one of a single screen: its tabs stand above, and "back" leaves the screen. */
export const TOP_TABS = {
  tabBar: (bar: BottomTabBarProps) => <TopTabBar {...bar} />,
  backBehavior: 'none',
  screenOptions: {
    headerShown: false,
    tabBarPosition: 'top',
    sceneStyle: { backgroundColor: AppColors.background },
  } satisfies BottomTabNavigationOptions,
} as const;
