import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translate } from '#/core/translation/i18n';
import { accountStackSettingsMFAGroup } from '#/features/auth/entry';
import { UnavailablePage } from '#/ui/errors/UnavailablePage';
import { getDefaultNavigationProps } from '#/ui/navigation/header-options';
import { SettingsMenuScreen } from './settings/SettingsMenuScreen';

const Stack = createNativeStackNavigator();

const SCREENS = [
  { name: 'SettingsMenuModal', title: 'account.settingsMenu', component: SettingsMenuScreen },
  ...accountStackSettingsMFAGroup,
  { name: 'BonusesModal', title: 'account.bonusesMenu', component: UnavailablePage },
  { name: 'TransactionsCategoriesModal', title: 'account.transactionsMenu', component: UnavailablePage },
  { name: 'KYCVerificationModal', title: 'account.identityVerification', component: UnavailablePage },
];

/** Everything about the player's own account. */
export const AccountStackNavigator = () => (
  <Stack.Navigator screenOptions={getDefaultNavigationProps}>
    {SCREENS.map(({ name, title, component }) => (
      <Stack.Screen key={name} name={name} component={component} options={{ title: translate(title) }} />
    ))}
  </Stack.Navigator>
);
