import type { ReactNode } from 'react';
import { NAVIGATION_ITEMS } from '#/constants/markets';
import { CASHIER_MODE } from '#/constants/payments';
import { ELEMENT_ID } from '#/constants/tracking';
import type { TranslationKey } from '#/constants/translation-keys';
import { drawerController } from '#/core/navigation/drawer-controller';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { TabRoutes } from '#/core/navigation/routes';
import { UserDashboardScreen } from '#/features/dashboard/UserDashboardScreen';
import { HomeScreen } from '#/features/home/HomeScreen';
import { CasinoScreen, CrashGamesScreen, LiveCasinoScreen } from '#/features/lobby/lobby-screens';
import { withBaseLayout } from '#/ui/navigation/layouts';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { VoidComponent } from '../VoidComponent';

declare global {
  namespace ReactNavigation {
    interface TabRoutes {
      /** A link can name a section to open it at. */
      HomeTab: { scrollToSectionKey?: string } | undefined;
      /** These open something above the tabs and are never shown themselves. */
      LoginTab: undefined;
      SignupTab: undefined;
      DepositTab: undefined;
      SearchTab: undefined;
      SideBarTab: undefined;
    }
  }
}

export interface Tab {
  name: keyof TabRoutes;
  component: (props: never) => ReactNode;
  title: TranslationKey;
  iconName: string;
  /** The login state in which the tab exists; in both without it. */
  gate?: 'in' | 'out';
  trackId?: string;
  /** Of a tab that opens something above the tabs and is never selected itself. */
  action?: () => void;
  /** Replaces the rule that a tab's content goes when the player leaves it. */
  layout?: typeof withBaseLayout;
}

/** What configuration can put into the tab bar, by its key there. */
export const MENU_ITEMS: Readonly<Record<string, Tab>> = {
  [NAVIGATION_ITEMS.LOGIN]: {
    name: 'LoginTab',
    gate: 'out',
    component: VoidComponent,
    title: 'navigation.login',
    iconName: 'Enter',
    trackId: ELEMENT_ID.LOGIN_BUTTON,
    action: () => RootNavigation.navigate('LoginModal'),
  },
  [NAVIGATION_ITEMS.SIGNUP]: {
    name: 'SignupTab',
    gate: 'out',
    component: VoidComponent,
    title: 'navigation.signup',
    iconName: 'Person-Add',
    trackId: ELEMENT_ID.REGISTER_BUTTON,
    action: () => RootNavigation.navigate('RegistrationModal'),
  },
  [NAVIGATION_ITEMS.HOME]: {
    name: 'HomeTab',
    gate: 'in',
    component: UserDashboardScreen,
    title: 'navigation.home',
    iconName: 'House',
    trackId: ELEMENT_ID.DASHBOARD,
    layout: withBaseLayout,
  },
  [NAVIGATION_ITEMS.WALLET]: {
    name: 'DepositTab',
    gate: 'in',
    component: VoidComponent,
    title: 'navigation.deposit',
    iconName: 'Card-Add',
    trackId: ELEMENT_ID.DEPOSIT,
    action: () =>
      RootNavigation.navigate('CashierRouterModal', {
        method: CASHIER_MODE.DEPOSIT,
        offerBonusSelectionModal: true,
      }),
  },
  [NAVIGATION_ITEMS.CASINO]: {
    name: 'CasinoTab',
    component: CasinoScreen,
    title: 'navigation.casino',
    iconName: 'Cherries',
    trackId: ELEMENT_ID.CASINO,
    layout: withBaseLayout,
  },
  [NAVIGATION_ITEMS.LIVECASINO]: {
    name: 'LiveCasinoTab',
    component: LiveCasinoScreen,
    title: 'navigation.livecasino',
    iconName: 'Cards',
    trackId: ELEMENT_ID.LIVE_CASINO,
    layout: withBaseLayout,
  },
  [NAVIGATION_ITEMS.SEARCH]: {
    name: 'SearchTab',
    component: VoidComponent,
    title: 'navigation.search',
    iconName: 'Magnifying-Glass',
    trackId: ELEMENT_ID.SEARCH,
    action: () => RootNavigation.navigate('GamesSearchModal'),
  },
  [NAVIGATION_ITEMS.MOREMENU]: {
    name: 'SideBarTab',
    component: VoidComponent,
    title: 'navigation.more',
    iconName: 'Hamburger',
    trackId: ELEMENT_ID.MORE,
    action: drawerController.toggle,
  },
};

/** The start of a visitor without a login, who has no dashboard. */
export const VISITOR_HOME: Tab = {
  name: 'HomeTab',
  gate: 'out',
  component: HomeScreen,
  title: 'navigation.home',
  iconName: 'House',
};

/** Reached from other screens and by links, never from the bar. */
export const BUTTONLESS_TABS: readonly Tab[] = [
  {
    name: 'GameScreen',
    component: lazyScreen(async () => (await import('#/features/games/play-screens')).GameScreen),
    title: 'navigation.games',
    iconName: 'Cherries',
  },
  { name: 'CrashGamesTab', component: CrashGamesScreen, title: 'navigation.crashgames', iconName: 'TrendUp' },
];
