import { lazyScreen } from '#/ui/navigation/lazy-screen';

/** The screens that the account stack declares for the second factor; titles are translation keys. */
export const accountStackSettingsMFAGroup = [
  {
    name: 'MFAMainModal',
    title: 'settings.authenticationTitle',
    component: lazyScreen(async () => (await import('./MfaScreen')).MfaScreen),
  },
  {
    name: 'OtpAuthFormModal',
    title: 'account.settingsOtpAuthMenu',
    component: lazyScreen(async () => (await import('./OtpAuthFormScreen')).OtpAuthFormScreen),
  },
  {
    name: 'VerifyOtpCodeModal',
    title: 'multiFactorAuth.otpAuthTitle',
    component: lazyScreen(async () => (await import('./VerifyOtpCodeScreen')).VerifyOtpCodeScreen),
  },
  {
    name: 'OtpAuthErrorModal',
    title: 'account.settingsOtpAuthMenu',
    component: lazyScreen(async () => (await import('./OtpAuthErrorScreen')).OtpAuthErrorScreen),
  },
  {
    name: 'VerifyAppCodeModal',
    title: 'account.settingsAppAuthMenu',
    component: lazyScreen(async () => (await import('./VerifyAppCodeScreen')).VerifyAppCodeScreen),
  },
];
