import type { AccountRoutes } from '#/core/navigation/routes';
import { accountStackKYCGroup } from '#/features/kyc/entry';
import { navigationHeaderShadow } from '#/ui/navigation/header-shadow';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { accountStackSettingsGroup } from './settings/settings-group';
import { accountStackTransactionsGroup } from './transactions/transactions-group';

/** A feature's screens stand here as the group that its `entry.ts` hands in; each is loaded when it is opened. */
const AccountStack: StackScreens<AccountRoutes> = {
  AccountMenuModal: {
    title: 'navigation.myaccount',
    screen: lazyScreen(async () => (await import('./menu/AccountMenuScreen')).AccountMenuScreen),
  },
  ProfileModal: {
    title: 'account.personalInfoMenu',
    screen: lazyScreen(async () => (await import('./profile/ProfileScreen')).ProfileScreen),
  },
  ...accountStackSettingsGroup,
  ...accountStackKYCGroup,
  ...accountStackTransactionsGroup,
  BonusesModal: {
    title: 'account.bonusesMenu',
    screen: lazyScreen(async () => (await import('./bonuses/BonusesScreen')).BonusesScreen),
  },
};

/** Everything about the player's own account. */
export const AccountStackNavigator = () => (
  <ScreenStack screens={AccountStack} headerOptions={navigationHeaderShadow()} />
);
