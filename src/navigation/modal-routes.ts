import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { TranslationKey } from '#/constants/translation-keys';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { withBriteAuthCheck } from '#/features/brite/with-brite-auth-check';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { LoginByAuthFlow } from './LoginByAuthFlow';

export type ModalName = Exclude<keyof Routes, 'TabStack'>;

export interface ModalRoute<Params> {
  /** The login state in which the route exists; in both without it. */
  gate?: 'in' | 'out';
  screen: (props: ScreenProps<Params>) => ReactNode;
  /** Draws a heavy screen only after the transition that opens it. */
  isDelayed?: boolean;
  /** Opened with another subject, it is another screen. */
  hasSubject?: boolean;
  /** The player has to get through it before anything else. */
  isDuty?: boolean;
  /** Only tells something: it may also lie over what comes first, and opens while the app is closed. */
  opensAnywhere?: boolean;
  /** Opens at once, but shows nothing to pay with before the player is through with what comes first. */
  isPayment?: boolean;
  /** Without it the title comes from the route's params. */
  title?: TranslationKey;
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
export const MODAL_ROUTES: { readonly [Name in ModalName]: ModalRoute<Routes[Name]> } = {
  VerifyProfileModal: {
    isDuty: true,
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/profile-verification/ProfileVerificationStackNavigator'))
          .ProfileVerificationStackNavigator,
    ),
    title: 'labels.verifyAccount',
    options: { ...noHeader, ...noSwipe },
  },
  LoginModal: {
    gate: 'out',
    isDelayed: true,
    screen: LoginByAuthFlow,
    title: 'login.modalHeader',
  },
  BottomSheetLoginModal: {
    gate: 'out',
    screen: lazyScreen(
      async () => (await import('#/features/auth/login/BottomSheetLoginScreen')).BottomSheetLoginScreen,
    ),
    options: instantOverlay,
  },
  RegistrationModal: {
    gate: 'out',
    isDelayed: true,
    screen: lazyScreen(
      async () => (await import('#/features/registration/RegistrationScreen')).RegistrationScreen,
    ),
    options: noHeader,
  },
  ForgottenPasswordModal: {
    gate: 'out',
    screen: lazyScreen(
      async () =>
        (await import('#/features/auth/forgotten-password/ForgotPasswordStackNavigator'))
          .ForgotPasswordStackNavigator,
    ),
    title: 'login.forgotPassword',
    options: noHeader,
  },
  AccountStack: {
    gate: 'in',
    screen: lazyScreen(
      async () => (await import('#/features/account/AccountStackNavigator')).AccountStackNavigator,
    ),
    options: noHeader,
  },
  PreferencesModal: {
    screen: lazyScreen(
      async () => (await import('#/features/account/language/PreferencesScreen')).PreferencesScreen,
    ),
    title: 'navigation.preferences',
  },
  CashierRouterModal: {
    isPayment: true,
    gate: 'in',
    screen: lazyScreen(
      async () => (await import('#/features/cashier/routing/CashierRouterScreen')).CashierRouterScreen,
    ),
    options: fadingOverlay,
  },
  CashierUnavailableModal: {
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/routing/CashierUnavailableScreen')).CashierUnavailableScreen,
    ),
    title: 'generic.pendingReview',
  },
  BriteCashierModal: {
    isPayment: true,
    gate: 'in',
    screen: lazyScreen(
      async () => (await import('#/features/brite/cashier/BriteCashierScreen')).BriteCashierScreen,
    ),
    title: 'wallet.modalHeader',
  },
  OstrixCashierStack: {
    isPayment: true,
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/routing/OstrixCashierStackNavigator')).OstrixCashierStackNavigator,
    ),
    options: runningPayment,
  },
  QuickDepositModal: {
    isPayment: true,
    gate: 'in',
    isDelayed: true,
    screen: lazyScreen(
      async () => (await import('#/features/cashier/routing/QuickDepositScreen')).QuickDepositScreen,
    ),
    options: { ...fadingOverlay, ...runningPayment },
  },
  BriteQuickDepositModal: {
    isPayment: true,
    gate: 'in',
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(
        async () =>
          (await import('#/features/brite/quick-deposit/BriteQuickDepositScreen')).BriteQuickDepositScreen,
      ),
    ),
    options: fadingOverlay,
  },
  PostRegisterModal: {
    gate: 'in',
    screen: lazyScreen(
      async () => (await import('#/features/registration/after/PostRegisterScreen')).PostRegisterScreen,
    ),
    title: 'postRegister.modalHeader',
  },
  TncModal: {
    opensAnywhere: true,
    screen: lazyScreen(async () => (await import('#/features/documents/TncScreen')).TncScreen),
    title: 'generic.termsAndConditions',
  },
  TncAckModal: {
    isDuty: true,
    gate: 'in',
    screen: lazyScreen(async () => (await import('#/features/documents/TncAckScreen')).TncAckScreen),
    title: 'generic.termsAndConditionsProfile',
    options: { ...noBack, ...noSwipe },
  },
  PrivacyPolicyModal: {
    opensAnywhere: true,
    screen: lazyScreen(async () => (await import('#/features/documents/policies')).PrivacyPolicyScreen),
    title: 'navigation.privacyPolicy',
  },
  BonusPolicyModal: {
    opensAnywhere: true,
    screen: lazyScreen(async () => (await import('#/features/documents/policies')).BonusPolicyScreen),
    title: 'navigation.bonusPolicy',
  },
  ResponsibleGamblingModal: {
    opensAnywhere: true,
    screen: lazyScreen(async () => (await import('#/features/documents/policies')).ResponsibleGamblingScreen),
    title: 'generic.responsibleGaming',
  },
  ThrillTechTermsModal: {
    opensAnywhere: true,
    screen: lazyScreen(
      async () => (await import('#/features/jackpots/ThrillTechTermsScreen')).ThrillTechTermsScreen,
    ),
    title: 'generic.termsAndConditions',
  },
  HtmlModal: {
    hasSubject: true,
    opensAnywhere: true,
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/features/content/HtmlModalScreen')).HtmlModalScreen),
  },
  CashierExternalProviderModal: {
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/external-provider/CashierExternalProviderScreen'))
          .CashierExternalProviderScreen,
    ),
    options: { title: '' },
  },
  AllSectionGamesModal: {
    hasSubject: true,
    isDelayed: true,
    screen: lazyScreen(
      async () => (await import('#/features/lobby/lists/AllSectionGamesScreen')).AllSectionGamesScreen,
    ),
  },
  GamesModal: {
    hasSubject: true,
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/features/lobby/lists/GamesScreen')).GamesScreen),
  },
  GamePreviewScreen: {
    gate: 'out',
    screen: lazyScreen(
      async () => (await import('#/features/lobby/preview/GamePreviewScreen')).GamePreviewScreen,
    ),
    options: transparent,
  },
  FAQStack: {
    opensAnywhere: true,
    screen: lazyScreen(async () => (await import('#/features/faq/FAQStackNavigator')).FAQStackNavigator),
    title: 'navigation.help',
    options: noHeader,
  },
  PromotionsStack: {
    screen: lazyScreen(
      async () => (await import('#/features/promotions/PromotionsStackNavigator')).PromotionsStackNavigator,
    ),
    title: 'navigation.promotions',
    options: noHeader,
  },
  ErrorModal: {
    opensAnywhere: true,
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/ui/errors/ErrorModal')).ErrorModal),
    options: noHeader,
  },
  RaffleInfoModal: {
    hasSubject: true,
    gate: 'in',
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/features/raffles/RaffleInfoScreen')).RaffleInfoScreen),
  },
  PendingTransactionModal: {
    opensAnywhere: true,
    isDelayed: true,
    screen: lazyScreen(
      async () =>
        (await import('#/features/cashier/pending-withdrawals/PendingTransactionScreen'))
          .PendingTransactionScreen,
    ),
    title: 'transaction.pendingTitle',
    options: noBack,
  },
  CustomFlowModal: {
    isDuty: true,
    gate: 'in',
    screen: lazyScreen(
      async () => (await import('#/features/regulatory-flow/RegulatoryFlowScreen')).RegulatoryFlowScreen,
    ),
    title: 'user.confirmDetails',
  },
  GamesSearchModal: {
    screen: lazyScreen(async () => (await import('#/features/lobby/search/SearchScreen')).SearchScreen),
    options: fadingOverlay,
  },
  UpdaterModal: {
    opensAnywhere: true,
    screen: lazyScreen(
      async () => (await import('#/features/app-update/updater/UpdaterScreen')).UpdaterScreen,
    ),
    options: { ...noHeader, ...noSwipe, title: 'Application Updating' },
  },
  VerifyOtpCodeOnLoginModal: {
    screen: lazyScreen(
      async () =>
        (await import('#/features/auth/second-factor/VerifyOtpCodeOnLoginScreen')).VerifyOtpCodeOnLoginScreen,
    ),
    title: 'multiFactorAuth.approveSignInRequest',
  },
  VerifyAppCodeOnLoginModal: {
    screen: lazyScreen(
      async () =>
        (await import('#/features/auth/second-factor/VerifyAppCodeOnLoginScreen')).VerifyAppCodeOnLoginScreen,
    ),
    title: 'multiFactorAuth.approveSignInRequest',
  },
  SplashGameModal: {
    hasSubject: true,
    screen: lazyScreen(async () => (await import('#/features/games/play-screens')).SplashGameScreen),
    options: noHeader,
  },
  BottomSheetLanguageSelectionModal: {
    gate: 'out',
    screen: lazyScreen(
      async () =>
        (await import('#/features/account/language/BottomSheetLanguageSelectionScreen'))
          .BottomSheetLanguageSelectionScreen,
    ),
    options: instantOverlay,
  },
  PDFReaderModal: {
    hasSubject: true,
    opensAnywhere: true,
    isDelayed: true,
    screen: lazyScreen(async () => (await import('#/features/documents/PDFReaderScreen')).PDFReaderScreen),
    options: noHeader,
  },
  BriteModal: {
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(async () => (await import('#/features/brite/page/BriteScreen')).BriteScreen),
    ),
    options: runningPayment,
  },
  BriteExternalProviderModal: {
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(
        async () =>
          (await import('#/features/brite/page/BriteExternalProviderScreen')).BriteExternalProviderScreen,
      ),
    ),
    options: transparent,
  },
  BritePostLoginModal: {
    gate: 'in',
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(
        async () => (await import('#/features/brite/post-login/BritePostLoginScreen')).BritePostLoginScreen,
      ),
    ),
    title: 'generic.loggedIn',
  },
  BritePostLoginProtectedModal: {
    gate: 'in',
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(
        async () =>
          (await import('#/features/brite/post-login/BritePostLoginProtectedScreen'))
            .BritePostLoginProtectedScreen,
      ),
    ),
    options: fadingOverlay,
  },
  BriteReceiptModal: {
    gate: 'in',
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(async () => (await import('#/features/brite/receipts/BriteReceipt')).BriteReceipt),
    ),
    title: 'navigation.wallet',
  },
  QuickDepositReceiptModal: {
    gate: 'in',
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(
        async () => (await import('#/features/brite/receipts/QuickDepositReceipt')).QuickDepositReceipt,
      ),
    ),
    options: fadingOverlay,
  },
  BriteMissingInfoModal: {
    isDuty: true,
    gate: 'in',
    isDelayed: true,
    screen: withBriteAuthCheck(
      lazyScreen(
        async () =>
          (await import('#/features/brite/missing-info/BriteMissingInfoScreen')).BriteMissingInfoScreen,
      ),
    ),
    title: 'brite.finishSignUp',
    options: { ...noBack, ...noSwipe },
  },
  ConfirmDetailsModal: {
    isDuty: true,
    gate: 'in',
    isDelayed: true,
    screen: lazyScreen(
      async () => (await import('#/features/confirm-details/ConfirmDetailsScreen')).ConfirmDetailsScreen,
    ),
    title: 'user.confirmDetails',
    options: { ...noBack, ...noSwipe },
  },
  PostRegistrationOptOutModal: {
    gate: 'in',
    screen: lazyScreen(
      async () =>
        (await import('#/features/registration/after/PostRegistrationOptOutScreen'))
          .PostRegistrationOptOutScreen,
    ),
    title: 'communicationOptIn.modalTitle',
    options: { ...noBack, ...noSwipe },
  },
  HallOfFameModal: {
    gate: 'in',
    isDelayed: true,
    screen: lazyScreen(
      async () => (await import('#/features/hall-of-fame/HallOfFameScreen')).HallOfFameScreen,
    ),
    title: 'navigation.hallOfFame',
  },
  InfoModal: {
    opensAnywhere: true,
    screen: lazyScreen(async () => (await import('#/features/info-screen/InfoScreen')).InfoScreen),
    options: fadingOverlay,
  },
};
