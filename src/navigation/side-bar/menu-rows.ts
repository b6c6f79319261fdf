import { NAVIGATION_ITEMS } from '#/constants/markets';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { ELEMENT_ID } from '#/constants/tracking';
import type { TranslationKey } from '#/constants/translation-keys';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { service } from '#/core/services';
import { nextTick } from '#/core/utils/timing';

export interface MenuRow {
  /** Part of the test id. */
  id: string;
  icon: string;
  /** False for the picture of that name in place of the glyph. */
  preferFontIcon?: boolean;
  label: TranslationKey;
  trackId?: string;
  onPress: () => void;
  /** What of the cashier has to be open to the player. */
  cashierMode?: CashierMode;
}

const to = (target: NavigationTarget) => () => RootNavigation.open(target);

/** What can stand in the side menu, by its key in the operator's configuration. */
export const MENU_ROWS: Readonly<Record<string, MenuRow>> = {
  [NAVIGATION_ITEMS.LOGIN]: {
    id: 'login',
    icon: 'Enter',
    label: 'navigation.login',
    trackId: ELEMENT_ID.LOGIN_BUTTON,
    onPress: to({ screen: 'LoginModal' }),
  },
  [NAVIGATION_ITEMS.SIGNUP]: {
    id: 'signup',
    icon: 'Person-Add',
    label: 'navigation.signup',
    trackId: ELEMENT_ID.REGISTER_BUTTON,
    onPress: to({ screen: 'RegistrationModal' }),
  },
  [NAVIGATION_ITEMS.USERDASHBOARD]: {
    id: 'dashboard',
    icon: 'House',
    label: 'navigation.home',
    trackId: ELEMENT_ID.DASHBOARD,
    onPress: to({ screen: 'TabStack', params: { screen: 'HomeTab' } }),
  },
  [NAVIGATION_ITEMS.DEPOSIT]: {
    id: 'deposit',
    icon: 'Card-Deposit',
    label: 'navigation.deposit',
    trackId: NAVIGATION_ITEMS.DEPOSIT,
    cashierMode: CASHIER_MODE.DEPOSIT,
    onPress: to({ screen: 'CashierRouterModal', params: { offerBonusSelectionModal: true } }),
  },
  [NAVIGATION_ITEMS.WITHDRAWAL]: {
    id: 'withdrawal',
    icon: 'Card-Withdraw',
    label: 'navigation.withdrawal',
    trackId: NAVIGATION_ITEMS.WITHDRAWAL,
    cashierMode: CASHIER_MODE.WITHDRAWAL,
    onPress: to({ screen: 'CashierRouterModal', params: { method: CASHIER_MODE.WITHDRAWAL } }),
  },
  [NAVIGATION_ITEMS.CASINO]: {
    id: 'casino',
    icon: 'Cherries',
    label: 'navigation.casino',
    trackId: ELEMENT_ID.CASINO,
    onPress: to({ screen: 'TabStack', params: { screen: 'CasinoTab' } }),
  },
  [NAVIGATION_ITEMS.LIVECASINO]: {
    id: 'livecasino',
    icon: 'Cards',
    label: 'navigation.livecasino',
    trackId: ELEMENT_ID.LIVE_CASINO,
    onPress: to({ screen: 'TabStack', params: { screen: 'LiveCasinoTab' } }),
  },
  [NAVIGATION_ITEMS.PROMOTIONS]: {
    id: 'promotions',
    icon: 'Megaphone',
    label: 'navigation.promotions',
    trackId: ELEMENT_ID.PROMOTIONS,
    onPress: to({ screen: 'PromotionsStack' }),
  },
  [NAVIGATION_ITEMS.PREFERENCES]: {
    id: 'preferences',
    icon: 'Slider',
    preferFontIcon: false,
    label: 'navigation.preferences',
    trackId: ELEMENT_ID.PREFERENCES,
    onPress: to({ screen: 'PreferencesModal' }),
  },
  [NAVIGATION_ITEMS.CHAT]: {
    id: 'chat',
    icon: 'Chat',
    label: 'navigation.chat',
    // Not before the drawer has closed.
    onPress: () => nextTick(() => service('support')?.openChat(), 300),
  },
  [NAVIGATION_ITEMS.HELP]: {
    id: 'help',
    icon: 'Help',
    label: 'navigation.help',
    trackId: ELEMENT_ID.HELP,
    onPress: to({ screen: 'FAQStack', params: { screen: 'FAQCategoriesModal' } }),
  },
  [NAVIGATION_ITEMS.CRASH_GAMES]: {
    id: 'crashgames',
    icon: 'TrendUp',
    label: 'navigation.crashgames',
    trackId: ELEMENT_ID.CRASH_GAMES,
    onPress: to({ screen: 'TabStack', params: { screen: 'CrashGamesTab' } }),
  },
};
