import { NAVIGATION_ITEMS } from '#/constants/markets';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { ELEMENT_ID } from '#/constants/tracking';

export interface MenuRow {
  /** Part of the test id. */
  id: string;
  icon: string;
  /** False for the picture of that name in place of the glyph. */
  preferFontIcon?: boolean;
  /** A translation key. */
  label: string;
  trackId?: string;
  screen: string;
  params?: object;
  /** What of the cashier has to be open to the player. */
  cashierMode?: CashierMode;
}

/** What can stand in the side menu, by its key in the operator's configuration. */
export const MENU_ROWS: Readonly<Record<string, MenuRow>> = {
  [NAVIGATION_ITEMS.LOGIN]: {
    id: 'login',
    icon: 'Enter',
    label: 'navigation.login',
    trackId: ELEMENT_ID.LOGIN_BUTTON,
    screen: 'LoginModal',
  },
  [NAVIGATION_ITEMS.SIGNUP]: {
    id: 'signup',
    icon: 'Person-Add',
    label: 'navigation.signup',
    trackId: ELEMENT_ID.REGISTER_BUTTON,
    screen: 'RegistrationModal',
  },
  [NAVIGATION_ITEMS.USERDASHBOARD]: {
    id: 'dashboard',
    icon: 'House',
    label: 'navigation.home',
    trackId: ELEMENT_ID.DASHBOARD,
    screen: 'TabStack',
    params: { screen: 'HomeTab' },
  },
  [NAVIGATION_ITEMS.DEPOSIT]: {
    id: 'deposit',
    icon: 'Card-Deposit',
    label: 'navigation.deposit',
    trackId: NAVIGATION_ITEMS.DEPOSIT,
    screen: 'CashierRouterModal',
    cashierMode: CASHIER_MODE.DEPOSIT,
    params: { offerBonusSelectionModal: true },
  },
  [NAVIGATION_ITEMS.WITHDRAWAL]: {
    id: 'withdrawal',
    icon: 'Card-Withdraw',
    label: 'navigation.withdrawal',
    trackId: NAVIGATION_ITEMS.WITHDRAWAL,
    screen: 'CashierRouterModal',
    cashierMode: CASHIER_MODE.WITHDRAWAL,
    params: { method: CASHIER_MODE.WITHDRAWAL },
  },
  [NAVIGATION_ITEMS.CASINO]: {
    id: 'casino',
    icon: 'Cherries',
    label: 'navigation.casino',
    trackId: ELEMENT_ID.CASINO,
    screen: 'TabStack',
    params: { screen: 'CasinoTab' },
  },
  [NAVIGATION_ITEMS.LIVECASINO]: {
    id: 'livecasino',
    icon: 'Cards',
    label: 'navigation.livecasino',
    trackId: ELEMENT_ID.LIVE_CASINO,
    screen: 'TabStack',
    params: { screen: 'LiveCasinoTab' },
  },
  [NAVIGATION_ITEMS.PROMOTIONS]: {
    id: 'promotions',
    icon: 'Megaphone',
    label: 'navigation.promotions',
    trackId: ELEMENT_ID.PROMOTIONS,
    screen: 'PromotionsStack',
  },
  [NAVIGATION_ITEMS.PREFERENCES]: {
    id: 'preferences',
    icon: 'Slider',
    preferFontIcon: false,
    label: 'navigation.preferences',
    trackId: ELEMENT_ID.PREFERENCES,
    screen: 'PreferencesModal',
  },
  [NAVIGATION_ITEMS.HELP]: {
    id: 'help',
    icon: 'Help',
    label: 'navigation.help',
    trackId: ELEMENT_ID.HELP,
    screen: 'FAQStack',
    params: { screen: 'FAQCategoriesModal' },
  },
  [NAVIGATION_ITEMS.CRASH_GAMES]: {
    id: 'crashgames',
    icon: 'TrendUp',
    label: 'navigation.crashgames',
    trackId: ELEMENT_ID.CRASH_GAMES,
    screen: 'TabStack',
    params: { screen: 'CrashGamesTab' },
  },
};
