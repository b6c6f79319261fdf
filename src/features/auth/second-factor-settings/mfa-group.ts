import type { AccountRoutes } from '#/core/navigation/routes';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import type { StackScreens } from '#/ui/navigation/ScreenStack';

/** The screens that the account stack declares for the second factor. */
export const accountStackSettingsMFAGroup = {
  MFAMainModal: {
    title: 'settings.authenticationTitle',
    screen: lazyScreen(async () => (await import('./MfaScreen')).MfaScreen),
  },
  OtpAuthFormModal: {
    title: 'account.settingsOtpAuthMenu',
    screen: lazyScreen(async () => (await import('./OtpAuthFormScreen')).OtpAuthFormScreen),
  },
  VerifyOtpCodeModal: {
    title: 'multiFactorAuth.otpAuthTitle',
    screen: lazyScreen(async () => (await import('./VerifyOtpCodeScreen')).VerifyOtpCodeScreen),
  },
  OtpAuthErrorModal: {
    title: 'account.settingsOtpAuthMenu',
    screen: lazyScreen(async () => (await import('./OtpAuthErrorScreen')).OtpAuthErrorScreen),
  },
  VerifyAppCodeModal: {
    title: 'account.settingsAppAuthMenu',
    screen: lazyScreen(async () => (await import('./VerifyAppCodeScreen')).VerifyAppCodeScreen),
  },
} satisfies Partial<StackScreens<AccountRoutes>>;
