import type { ValueOf } from './table';

/** Names by which configuration lists the entries of the bottom bar and the side menu. */
export const NAVIGATION_ITEMS = {
  SIGNUP: 'signup',
  LIVECASINO: 'livecasino',
  CASINO: 'casino',
  LOGIN: 'login',
  LOGOUT: 'logout',
  MOREMENU: 'more',
  PROMOTIONS: 'promotions',
  DEPOSIT: 'deposit',
  QUICK_DEPOSIT: 'quick-deposit',
  WALLET: 'wallet',
  WITHDRAWAL: 'withdrawal',
  HOME: 'home',
  BONUS: 'bonus',
  INFO: 'info',
  CHAT: 'chat',
  SETTINGS: 'settings',
  BALANCE: 'balance',
  HELP: 'help',
  REWARDS: 'rewards',
  CASHIER: 'cashier',
  MYACCOUNT: 'myaccount',
  BEGINNERGUIDE: 'beginnerguide',
  INSTANTBONUS: 'instantBonus',
  USERDASHBOARD: 'userDashboard',
  SEARCH: 'search',
  PENDING_TRANSACTIONS: 'pending-transactions',
  BACK: 'back',
  DOCK: 'dock',
  CRASH_GAMES: 'crashgames',
  VIP_CLUB: 'vipclub',
  MY_REWARDS: 'myRewards',
  FASTRACK_REWARDS: 'fastTrackRewards',
  THRILLTECH_SIDEBAR: 'thrilltech',
} as const;

export const EXTERNAL_NAVIGATION_ITEMS = { HELP_DROPDOWN: 'helpDropdown' } as const;

export const LAYOUT = { DESKTOP: 'desktop', MOBILE: 'mobile', TABLET: 'tablet' } as const;
export type Layout = ValueOf<typeof LAYOUT>;

/** Where the currency symbol stands in an amount. */
export const CURRENCY_POSITION = { PREFIX: 'prefix', SUFFIX: 'suffix' } as const;
export type CurrencyPosition = ValueOf<typeof CURRENCY_POSITION>;
