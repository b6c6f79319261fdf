import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { lazyScreen } from '#/ui/navigation/lazy-screen';

export interface ModalRoute {
  name: string;
  /** The login state in which the route exists; in both without it. */
  gate?: 'in' | 'out';
  /** Absent until the screen is there: the route then opens a page that says so and can be left. */
  screen?: (props: never) => ReactNode;
  /** Draws a heavy screen only after the transition that opens it. */
  isDelayed?: boolean;
  /** A translation key; without it the title comes from the route's params. */
  title?: string;
  options?: NativeStackNavigationOptions;
}

const noHeader = { headerShown: false } as const;
const transparent = { headerShown: false, presentation: 'transparentModal' } as const;
const fadingOverlay = { ...transparent, animation: 'fade' } as const;
const instantOverlay = { ...transparent, animation: 'none' } as const;
const noBack = { headerBackVisible: false, headerLeft: () => null } as const;
/** A payment page runs on beneath the provider's page that it opens. */
const runningPayment = { ...noHeader, freezeOnBlur: false } as const;
const noSwipe = { gestureEnabled: false } as const;

/** Everything that opens above the tabs, in the order in which the main stack declares it. */
export const MODAL_ROUTES: readonly ModalRoute[] = [
  {
    name: 'VerifyProfileModal',
    gate: 'in',
    title: 'labels.verifyAccount',
    options: { ...noHeader, ...noSwipe },
  },
  {
    name: 'LoginModal',
    gate: 'out',
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/features/auth/login/LoginScreen')).LoginScreen),
    title: 'login.modalHeader',
  },
  {
    name: 'BottomSheetLoginModal',
    gate: 'out',
    screen: lazyScreen(
      async () => (await import('#/features/auth/login/BottomSheetLoginScreen')).BottomSheetLoginScreen,
    ),
    options: instantOverlay,
  },
  { name: 'RegistrationModal', gate: 'out', isDelayed: true, options: noHeader },
  {
    name: 'ForgottenPasswordModal',
    gate: 'out',
    screen: lazyScreen(
      async () =>
        (await import('#/features/auth/forgotten-password/ForgotPasswordStackNavigator'))
          .ForgotPasswordStackNavigator,
    ),
    title: 'login.forgotPassword',
    options: noHeader,
  },
  {
    name: 'AccountStack',
    gate: 'in',
    screen: lazyScreen(
      async () => (await import('#/features/account/AccountStackNavigator')).AccountStackNavigator,
    ),
    options: noHeader,
  },
  { name: 'PreferencesModal', title: 'navigation.preferences' },
  {
    name: 'CashierRouterModal',
    gate: 'in',
    screen: lazyScreen(
      async () => (await import('#/features/cashier/routing/CashierRouterScreen')).CashierRouterScreen,
    ),
    options: fadingOverlay,
  },
  {
    name: 'CashierUnavailableModal',
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/routing/CashierUnavailableScreen')).CashierUnavailableScreen,
    ),
    title: 'generic.pendingReview',
  },
  { name: 'BriteCashierModal', gate: 'in', title: 'wallet.modalHeader' },
  {
    name: 'OstrixCashierStack',
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/routing/OstrixCashierStackNavigator')).OstrixCashierStackNavigator,
    ),
    options: runningPayment,
  },
  {
    name: 'QuickDepositModal',
    gate: 'in',
    isDelayed: true,
    screen: lazyScreen(
      async () => (await import('#/features/cashier/routing/QuickDepositScreen')).QuickDepositScreen,
    ),
    options: { ...fadingOverlay, ...runningPayment },
  },
  { name: 'BriteQuickDepositModal', gate: 'in', isDelayed: true, options: fadingOverlay },
  { name: 'PostRegisterModal', gate: 'in', title: 'postRegister.modalHeader' },
  { name: 'TncModal', title: 'generic.termsAndConditions' },
  {
    name: 'TncAckModal',
    gate: 'in',
    title: 'generic.termsAndConditionsProfile',
    options: { ...noBack, ...noSwipe },
  },
  { name: 'PrivacyPolicyModal', title: 'navigation.privacyPolicy' },
  { name: 'BonusPolicyModal', title: 'navigation.bonusPolicy' },
  { name: 'ResponsibleGamblingModal', title: 'generic.responsibleGaming' },
  { name: 'ThrillTechTermsModal', title: 'generic.termsAndConditions' },
  {
    name: 'HtmlModal',
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/features/content/HtmlModalScreen')).HtmlModalScreen),
  },
  {
    name: 'CashierExternalProviderModal',
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/external-provider/CashierExternalProviderScreen'))
          .CashierExternalProviderScreen,
    ),
    options: { title: '' },
  },
  {
    name: 'AllSectionGamesModal',
    isDelayed: true,
    screen: lazyScreen(
      async () => (await import('#/features/lobby/lists/AllSectionGamesScreen')).AllSectionGamesScreen,
    ),
  },
  {
    name: 'GamesModal',
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/features/lobby/lists/GamesScreen')).GamesScreen),
  },
  {
    name: 'GamePreviewScreen',
    gate: 'out',
    screen: lazyScreen(
      async () => (await import('#/features/lobby/preview/GamePreviewScreen')).GamePreviewScreen,
    ),
    options: transparent,
  },
  { name: 'FAQStack', options: noHeader },
  {
    name: 'PromotionsStack',
    screen: lazyScreen(
      async () => (await import('#/features/promotions/PromotionsStackNavigator')).PromotionsStackNavigator,
    ),
    title: 'navigation.promotions',
    options: noHeader,
  },
  {
    name: 'ErrorModal',
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/ui/errors/ErrorModal')).ErrorModal),
    options: noHeader,
  },
  { name: 'RaffleInfoModal', isDelayed: true, gate: 'in' },
  {
    name: 'PendingTransactionModal',
    isDelayed: true,
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/pending-withdrawals/PendingTransactionScreen'))
          .PendingTransactionScreen,
    ),
    title: 'transaction.pendingTitle',
    options: noBack,
  },
  { name: 'CustomFlowModal', gate: 'in', title: 'user.confirmDetails', options: noHeader },
  {
    name: 'GamesSearchModal',
    screen: lazyScreen(async () => (await import('#/features/lobby/search/SearchScreen')).SearchScreen),
    options: fadingOverlay,
  },
  {
    name: 'UpdaterModal',
    screen: lazyScreen(
      async () => (await import('#/features/app-update/updater/UpdaterScreen')).UpdaterScreen,
    ),
    options: { ...noHeader, ...noSwipe, title: 'Application Updating' },
  },
  {
    name: 'VerifyOtpCodeOnLoginModal',
    screen: lazyScreen(
      async () =>
        (await import('#/features/auth/second-factor/VerifyOtpCodeOnLoginScreen')).VerifyOtpCodeOnLoginScreen,
    ),
    title: 'multiFactorAuth.approveSignInRequest',
  },
  {
    name: 'VerifyAppCodeOnLoginModal',
    screen: lazyScreen(
      async () =>
        (await import('#/features/auth/second-factor/VerifyAppCodeOnLoginScreen')).VerifyAppCodeOnLoginScreen,
    ),
    title: 'multiFactorAuth.approveSignInRequest',
  },
  {
    name: 'SplashGameModal',
    screen: lazyScreen(
      async () => (await import('#/features/games/splash/SplashGameScreen')).SplashGameScreen,
    ),
    options: noHeader,
  },
  { name: 'BottomSheetLanguageSelectionModal', gate: 'out', options: instantOverlay },
  { name: 'PDFReaderModal', isDelayed: true, options: noHeader },
  { name: 'BriteModal', isDelayed: true, options: runningPayment },
  { name: 'BriteExternalProviderModal', isDelayed: true, options: transparent },
  { name: 'BritePostLoginModal', gate: 'in', isDelayed: true, title: 'generic.loggedIn' },
  { name: 'BritePostLoginProtectedModal', gate: 'in', isDelayed: true, options: fadingOverlay },
  { name: 'BriteReceiptModal', gate: 'in', isDelayed: true, title: 'navigation.wallet' },
  { name: 'QuickDepositReceiptModal', gate: 'in', isDelayed: true, options: fadingOverlay },
  {
    name: 'BriteMissingInfoModal',
    gate: 'in',
    isDelayed: true,
    title: 'brite.finishSignUp',
    options: noBack,
  },
  { name: 'ConfirmDetailsModal', gate: 'in', isDelayed: true, title: 'user.confirmDetails', options: noBack },
  {
    name: 'PostRegistrationOptOutModal',
    gate: 'in',
    title: 'communicationOptIn.modalTitle',
    options: { ...noBack, ...noSwipe },
  },
  { name: 'HallOfFameModal', gate: 'in', isDelayed: true, title: 'navigation.hallOfFame' },
  {
    name: 'InfoModal',
    screen: lazyScreen(async () => (await import('#/features/info-screen/InfoScreen')).InfoScreen),
    options: fadingOverlay,
  },
];
