import { scale } from '#/ui/theme/sizes';

/** What the operator can put into the bar under a game. */
export const BottomNavigationItem = {
  Back: 'back',
  QuickDeposit: 'quick-deposit',
  Dock: 'dock',
  Search: 'search',
  More: 'more',
  ThrillTech: 'thrilltech',
} as const;

export const FALLBACK_GAME_SCREEN_MENU_CONFIG: readonly string[] = [
  BottomNavigationItem.Back,
  BottomNavigationItem.ThrillTech,
  BottomNavigationItem.QuickDeposit,
  BottomNavigationItem.Dock,
  BottomNavigationItem.More,
];

export const FAB_WIDTH = scale(50);
export const FAB_HEIGHT = scale(50);
