import { NAVIGATION_ITEMS } from '#/constants/markets';
import { lookup } from '#/constants/table';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectStaticRegionMobileNavConfig } from '#/core/remote-config/selectors';
import type { BottomNavEntry } from '#/core/remote-config/types';
import { useAppSelector } from '#/core/store/hooks';
import { MENU_ITEMS, type Tab } from './tabs';

export interface BottomNavItem {
  tab: Tab;
  isButton?: boolean;
  buttonType?: string;
  hideIcon?: boolean;
}

interface BottomNavItems {
  items: BottomNavItem[];
  hasButtonItem: boolean;
}

/** The tabs that the operator configured for the login state; nothing while there is no list. */
export function useGetBottomNavItems(isBottomNavWithButtons: boolean): BottomNavItems | undefined {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const region = useAppSelector(selectStaticRegionMobileNavConfig);
  const withButtons = useAppSelector(selectMobileAppConfig)?.navMenuWithButtons;

  const visitorList = (isBottomNavWithButtons && withButtons?.loggedOut) || region?.loggedOut;
  const list = isLoggedIn ? region?.loggedIn : visitorList;
  return list && getBottomNavItems(list, isLoggedIn);
}

export function getBottomNavItems(list: readonly BottomNavEntry[], isLoggedIn: boolean): BottomNavItems {
  const loginState = isLoggedIn ? 'in' : 'out';
  const entries = list.map((entry) => (typeof entry === 'string' ? { item: entry } : entry));
  // By route, because the navigator refuses to hold one twice.
  const items = new Map<string, BottomNavItem>();
  for (const { item, isButton, ...look } of entries) {
    const tab = lookup(MENU_ITEMS, item);
    if (!tab || items.has(tab.name) || (tab.gate && tab.gate !== loginState)) continue;
    items.set(tab.name, { tab, isButton: isButton && item !== NAVIGATION_ITEMS.MOREMENU, ...look });
  }
  return {
    items: [...items.values()],
    hasButtonItem: entries.some(({ isButton }) => isButton === true),
  };
}
