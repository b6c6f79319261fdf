import type { AccountRoutes } from '#/core/navigation/routes';
import { accountStackSettingsMFAGroup } from '#/features/auth/entry';
import { UnavailablePage } from '#/ui/errors/UnavailablePage';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { SettingsMenuScreen } from './settings/SettingsMenuScreen';

const SCREENS: StackScreens<AccountRoutes> = {
  // Until there is a menu of the whole account, its way leads to the settings.
  AccountMenuModal: { title: 'account.settingsMenu', screen: SettingsMenuScreen },
  ProfileModal: { title: 'account.personalInfoMenu', screen: UnavailablePage },
  SettingsMenuModal: { title: 'account.settingsMenu', screen: SettingsMenuScreen },
  CommunicationModal: { title: 'settings.communicationTitle', screen: UnavailablePage },
  ...accountStackSettingsMFAGroup,
  PasswordModal: { title: 'settings.passwordTitle', screen: UnavailablePage },
  GamblingLimitsInitialModal: { title: 'account.gamblingSettings', screen: UnavailablePage },
  GamblingPausesInfoModal: { title: 'account.gamblingPause', screen: UnavailablePage },
  KYCVerificationModal: { title: 'account.identityVerification', screen: UnavailablePage },
  KYCUploadingModal: { title: 'account.identityVerification', screen: UnavailablePage },
  TransactionsCategoriesModal: { title: 'account.transactionsMenu', screen: UnavailablePage },
  BonusesModal: { title: 'account.bonusesMenu', screen: UnavailablePage },
};

/** Everything about the player's own account. Features hand in the groups of screens that are theirs. */
export const AccountStackNavigator = () => <ScreenStack screens={SCREENS} />;
