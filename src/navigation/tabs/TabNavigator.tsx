import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { afterInteractions, voidFn } from '#/core/utils/timing';
import { withPendingOcrCheck } from '#/features/regulatory-flow/entry';
import { withUnmountOnNavigateAwayLayout } from '#/ui/navigation/layouts';
import { AppColors, alpha } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useGetBottomNavItems } from './bottom-nav-items';
import { getTabScreen, TabBarButton } from './tab-screen';
import { BUTTONLESS_TABS, VISITOR_HOME } from './tabs';

const BottomTabNavigator = createBottomTabNavigator();

/** The app's places, as the operator's configuration orders them. */
export const TabNavigator = withPendingOcrCheck(() => {
  const isBottomNavWithButtons = Boolean(useFeatureFlags()?.bottom_nav_with_buttons);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const bottomNav = useGetBottomNavItems(isBottomNavWithButtons);
  const isNavMenuWithButtons = isBottomNavWithButtons && Boolean(bottomNav?.hasButtonItem);
  const bar = useBarOptions(isNavMenuWithButtons);
  useNextScreenAhead(isLoggedIn);
  if (!bottomNav) return null;

  const buttonless = (tab: typeof VISITOR_HOME) => ({ tab, hideIcon: true });
  const tabs = [
    ...(isLoggedIn ? [] : [buttonless(VISITOR_HOME)]),
    ...bottomNav.items,
    ...BUTTONLESS_TABS.map(buttonless),
  ];
  return (
    <BottomTabNavigator.Navigator
      initialRouteName="HomeTab"
      backBehavior="history"
      screenLayout={withUnmountOnNavigateAwayLayout}
      screenOptions={bar}
    >
      {tabs.map((item) => (
        <BottomTabNavigator.Screen key={item.tab.name} {...getTabScreen(item)} />
      ))}
    </BottomTabNavigator.Navigator>
  );
});

const loadPlayScreens = () => import('#/features/games/play-screens');
const loadLoginScreen = () => import('#/features/auth/login/LoginScreen');

/** Runs the code of what is most likely opened next while the player looks at the first tab. */
function useNextScreenAhead(isLoggedIn: boolean): void {
  useEffect(
    () =>
      afterInteractions(() => {
        const load = isLoggedIn ? loadPlayScreens : loadLoginScreen;
        load().catch(voidFn);
      }),
    [isLoggedIn],
  );
}

/** The bar lies over the screens; they end with a `TabBarOffset`. */
function useBarOptions(isNavMenuWithButtons: boolean): BottomTabNavigationOptions {
  const { bottom } = useSafeAreaInsets();
  const isPortrait = useOrientation() === 'PORTRAIT';
  const isHidden = useAppSelector(({ app }) => app.isTabBarHidden);
  const safeAreaBottomOffset = bottom ? bottom - scale(4) : 0;
  return {
    headerShown: false,
    animation: 'none',
    tabBarButton: TabBarButton,
    tabBarShowLabel: !isNavMenuWithButtons,
    tabBarLabelPosition: 'below-icon',
    tabBarActiveTintColor: AppColors.primary,
    tabBarInactiveTintColor: AppColors.primary,
    tabBarActiveBackgroundColor: AppColors.tabBarActiveItemBackground,
    tabBarInactiveBackgroundColor: 'transparent',
    tabBarItemStyle: isNavMenuWithButtons ? styles.buttonItem : styles.iconItem,
    tabBarLabel: ({ children }) => (
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.3}
        style={[styles.label, isPortrait && styles.wideLabel]}
      >
        {children}
      </Text>
    ),
    tabBarStyle: [
      styles.bar,
      { height: scale(60) + safeAreaBottomOffset, paddingBottom: safeAreaBottomOffset },
      isHidden && styles.hidden,
    ],
  };
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: scale(6),
    borderTopWidth: 0,
    elevation: 0,
    backgroundColor: AppColors.tabBarBackground,
  },
  hidden: { display: 'none' },
  iconItem: { height: scale(50), marginVertical: scale(5) },
  buttonItem: {
    height: scale(36),
    maxWidth: scale(50),
    marginHorizontal: scale(6),
    marginVertical: scale(12),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.white, 0.1),
  },
  label: {
    fontSize: scale(10),
    fontWeight: '700',
    color: AppColors.textSecondary,
  },
  wideLabel: { width: '100%', textAlign: 'center' },
});
