import type { AccountRoutes } from '#/core/navigation/routes';
import { accountStackSettingsMFAGroup } from '#/features/auth/entry';
import {
  accountStackSettingsGamblingLimitsGroup,
  accountStackSettingsGamblingPausesGroup,
} from '#/features/limits/entry';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import type { StackScreens } from '#/ui/navigation/ScreenStack';

/** The settings, with the groups that other features hand in. */
export const accountStackSettingsGroup = {
  SettingsMenuModal: {
    title: 'account.settingsMenu',
    screen: lazyScreen(async () => (await import('./SettingsMenuScreen')).SettingsMenuScreen),
  },
  CommunicationModal: {
    title: 'settings.communicationTitle',
    screen: lazyScreen(async () => (await import('./CommunicationScreen')).CommunicationScreen),
  },
  ...accountStackSettingsMFAGroup,
  PasswordModal: {
    title: 'settings.passwordTitle',
    screen: lazyScreen(async () => (await import('./PasswordChangeScreen')).PasswordChangeScreen),
  },
  ...accountStackSettingsGamblingLimitsGroup,
  ...accountStackSettingsGamblingPausesGroup,
} satisfies Partial<StackScreens<AccountRoutes>>;
