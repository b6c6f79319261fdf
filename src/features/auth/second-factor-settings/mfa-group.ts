import { type ComponentType, lazy } from 'react';

/** Loaded when first opened; the account stack shows its loader meanwhile. */
const screen = (load: () => Promise<ComponentType<never>>) =>
  lazy(async () => ({ default: (await load()) as ComponentType }));

/** The screens that the account stack declares for the second factor; titles are translation keys. */
export const accountStackSettingsMFAGroup = [
  {
    name: 'MFAMainModal',
    title: 'settings.authenticationTitle',
    component: screen(async () => (await import('./MfaScreen')).MfaScreen),
  },
  {
    name: 'OtpAuthFormModal',
    title: 'account.settingsOtpAuthMenu',
    component: screen(async () => (await import('./OtpAuthFormScreen')).OtpAuthFormScreen),
  },
  {
    name: 'VerifyOtpCodeModal',
    title: 'multiFactorAuth.otpAuthTitle',
    component: screen(async () => (await import('./VerifyOtpCodeScreen')).VerifyOtpCodeScreen),
  },
  {
    name: 'OtpAuthErrorModal',
    title: 'account.settingsOtpAuthMenu',
    component: screen(async () => (await import('./OtpAuthErrorScreen')).OtpAuthErrorScreen),
  },
  {
    name: 'VerifyAppCodeModal',
    title: 'account.settingsAppAuthMenu',
    component: screen(async () => (await import('./VerifyAppCodeScreen')).VerifyAppCodeScreen),
  },
];
