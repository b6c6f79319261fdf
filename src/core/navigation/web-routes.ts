import type { AccountRoutes, InnerRoute, NavigationTarget } from './routes';

const tab = (screen: 'HomeTab' | 'CasinoTab' | 'LiveCasinoTab' | 'CrashGamesTab') =>
  ({ screen: 'TabStack', params: { screen } }) as const;
const account = (inner: InnerRoute<AccountRoutes>) => ({ screen: 'AccountStack', params: inner }) as const;
const upload = (method: string) => account({ screen: 'KYCUploadingModal', params: { method } });

/** Where the pages of the website are in the app. */
export const WEB_MOBILE_ROUTES_MAP = {
  MAIN_ROUTE: tab('HomeTab'),
  LOGIN_ROUTE: { screen: 'LoginModal' },
  REGISTER_ROUTE: { screen: 'RegistrationModal' },
  CASHIER_ROUTE: { screen: 'CashierRouterModal' },
  DEPOSIT_ROUTE: { screen: 'CashierRouterModal', params: { offerBonusSelectionModal: true } },
  CASINO_LOBBY_ROUTE: tab('CasinoTab'),
  LIVE_CASINO_LOBBY_ROUTE: tab('LiveCasinoTab'),
  CRASH_GAMES_LOBBY_ROUTE: tab('CrashGamesTab'),
  PROMOTION_LOBBY_ROUTE: { screen: 'PromotionsStack' },
  TNC_ROUTE: { screen: 'TncModal' },
  ACCOUNT_ROUTE: account({ screen: 'AccountMenuModal' }),
  SETTINGS_ROUTE: account({ screen: 'SettingsMenuModal' }),
  COMMUNICATION_ROUTE: account({ screen: 'CommunicationModal' }),
  GAMBLING_LIMITS_ROUTE: account({ screen: 'GamblingLimitsInitialModal' }),
  GAMBLING_PAUSES_ROUTE: account({ screen: 'GamblingPausesInfoModal' }),
  MFA_ROUTE: account({ screen: 'MFAMainModal' }),
  PASSWORD_ROUTE: account({ screen: 'PasswordModal' }),
  PROFILE_ROUTE: account({ screen: 'ProfileModal' }),
  TRANSACTIONS_ROUTE: account({ screen: 'TransactionsCategoriesModal' }),
  BONUSES_ROUTE: account({ screen: 'BonusesModal' }),
  VERIFICATION_ROUTE: account({ screen: 'KYCVerificationModal' }),
  SOURCE_OF_INCOME_ROUTE: upload('sourceOfIncome'),
  PAYMENT_ROUTE: upload('paymentInstrument'),
  ADDRESS_ROUTE: upload('address'),
  IDENTITY_ROUTE: upload('identity'),
  PRIVACY_POLICY_ROUTE: { screen: 'PrivacyPolicyModal' },
  BONUS_POLICY_ROUTE: { screen: 'BonusPolicyModal' },
  RESPONSIBLE_GAMBLING_ROUTE: { screen: 'ResponsibleGamblingModal' },
  FAQ_ROUTE: { screen: 'FAQStack', params: { screen: 'FAQCategoriesModal' } },
} satisfies Record<string, NavigationTarget>;

const routes = WEB_MOBILE_ROUTES_MAP;

interface WebRoute {
  /** How an address of the website ends. No ending is the end of another. */
  web: string;
  /** Absent for what no screen shows. */
  mobile?: NavigationTarget;
}

export const ROUTING_ARRAY: readonly WebRoute[] = [
  { web: '?cashier', mobile: routes.CASHIER_ROUTE },
  { web: '?login=true', mobile: routes.LOGIN_ROUTE },
  { web: '/login', mobile: routes.LOGIN_ROUTE },
  { web: '?privacy=true', mobile: routes.PRIVACY_POLICY_ROUTE },
  { web: '/privacy-policy', mobile: routes.PRIVACY_POLICY_ROUTE },
  { web: '?bonus=true', mobile: routes.BONUS_POLICY_ROUTE },
  { web: '/bonus-policy', mobile: routes.BONUS_POLICY_ROUTE },
  { web: '?terms=true', mobile: routes.TNC_ROUTE },
  { web: '/terms-and-conditions', mobile: routes.TNC_ROUTE },
  { web: '/responsible-gambling', mobile: routes.RESPONSIBLE_GAMBLING_ROUTE },
  { web: '/register', mobile: routes.REGISTER_ROUTE },
  { web: '/casino', mobile: routes.CASINO_LOBBY_ROUTE },
  { web: '/live-casino', mobile: routes.LIVE_CASINO_LOBBY_ROUTE },
  { web: '/promotions', mobile: routes.PROMOTION_LOBBY_ROUTE },
  { web: '/communication', mobile: routes.COMMUNICATION_ROUTE },
  { web: '/gambling-pause', mobile: routes.GAMBLING_PAUSES_ROUTE },
  { web: '/gambling-settings', mobile: routes.GAMBLING_LIMITS_ROUTE },
  { web: '/mfa', mobile: routes.MFA_ROUTE },
  { web: '/password', mobile: routes.PASSWORD_ROUTE },
  { web: '/account/settings', mobile: routes.SETTINGS_ROUTE },
  { web: '/account/my-profile', mobile: routes.PROFILE_ROUTE },
  { web: '/account/transactions', mobile: routes.TRANSACTIONS_ROUTE },
  { web: '/account/bonuses', mobile: routes.BONUSES_ROUTE },
  { web: '/account/verification', mobile: routes.VERIFICATION_ROUTE },
  { web: '/account/verification/source-of-income', mobile: routes.SOURCE_OF_INCOME_ROUTE },
  { web: '/account/verification/payment', mobile: routes.PAYMENT_ROUTE },
  { web: '/account/verification/address', mobile: routes.ADDRESS_ROUTE },
  { web: '/account/verification/identity', mobile: routes.IDENTITY_ROUTE },
  { web: '/account', mobile: routes.ACCOUNT_ROUTE },
  { web: '/faq', mobile: routes.FAQ_ROUTE },
  { web: '/help', mobile: routes.FAQ_ROUTE },
  { web: '/my-space', mobile: routes.MAIN_ROUTE },
  { web: '/chat' },
];
