import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { lazyScreen } from './lazy-screen';

export interface ModalRoute {
  name: string;
  /** The login state in which the route exists; in both without it. */
  gate?: 'in' | 'out';
  /** Absent until the screen is there: the route then opens as a plain page that can be left. */
  screen?: (props: never) => ReactNode;
  /** A translation key; without it the title comes from the route's params. */
  title?: string;
  options?: NativeStackNavigationOptions;
}

const noHeader = { headerShown: false } as const;
const transparent = { headerShown: false, presentation: 'transparentModal' } as const;
const fadingOverlay = { ...transparent, animation: 'fade' } as const;
const instantOverlay = { ...transparent, animation: 'none' } as const;
const noBack = { headerBackVisible: false, headerLeft: undefined } as const;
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
  { name: 'RegistrationModal', gate: 'out', options: noHeader },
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
  { name: 'AccountStack', gate: 'in', options: noHeader },
  { name: 'PreferencesModal', title: 'navigation.preferences' },
  { name: 'CashierRouterModal', gate: 'in', options: fadingOverlay },
  { name: 'CashierUnavailableModal', gate: 'in', title: 'generic.pendingReview' },
  { name: 'BriteCashierModal', gate: 'in', title: 'wallet.modalHeader' },
  { name: 'OstrixCashierStack', gate: 'in', options: noHeader },
  { name: 'QuickDepositModal', gate: 'in', options: fadingOverlay },
  { name: 'BriteQuickDepositModal', gate: 'in', options: fadingOverlay },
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
  { name: 'HtmlModal' },
  { name: 'CashierExternalProviderModal', gate: 'in', options: { title: '' } },
  { name: 'AllSectionGamesModal' },
  { name: 'GamesModal' },
  { name: 'GamePreviewScreen', gate: 'out', options: transparent },
  { name: 'FAQStack', options: noHeader },
  { name: 'PromotionsStack', title: 'navigation.promotions', options: noHeader },
  {
    name: 'ErrorModal',
    screen: lazyScreen(async () => (await import('#/ui/errors/ErrorModal')).ErrorModal),
    options: noHeader,
  },
  { name: 'RaffleInfoModal', gate: 'in' },
  { name: 'PendingTransactionModal', title: 'transaction.pendingTitle', options: noBack },
  { name: 'CustomFlowModal', gate: 'in', title: 'user.confirmDetails', options: noHeader },
  { name: 'GamesSearchModal', options: fadingOverlay },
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
  { name: 'SplashGameModal', options: noHeader },
  { name: 'BottomSheetLanguageSelectionModal', gate: 'out', options: instantOverlay },
  { name: 'PDFReaderModal', options: noHeader },
  // The bank's page runs on beneath the provider's page that it opens.
  { name: 'BriteModal', options: { ...noHeader, freezeOnBlur: false } },
  { name: 'BriteExternalProviderModal', options: transparent },
  { name: 'BritePostLoginModal', gate: 'in', title: 'generic.loggedIn' },
  { name: 'BritePostLoginProtectedModal', gate: 'in', options: fadingOverlay },
  { name: 'BriteReceiptModal', gate: 'in', title: 'navigation.wallet' },
  { name: 'QuickDepositReceiptModal', gate: 'in', options: fadingOverlay },
  { name: 'BriteMissingInfoModal', gate: 'in', title: 'brite.finishSignUp', options: noBack },
  { name: 'ConfirmDetailsModal', gate: 'in', title: 'user.confirmDetails', options: noBack },
  {
    name: 'PostRegistrationOptOutModal',
    gate: 'in',
    title: 'communicationOptIn.modalTitle',
    options: { ...noBack, ...noSwipe },
  },
  { name: 'HallOfFameModal', gate: 'in', title: 'navigation.hallOfFame' },
  {
    name: 'InfoModal',
    screen: lazyScreen(async () => (await import('#/features/info-screen/InfoScreen')).InfoScreen),
    options: fadingOverlay,
  },
];
