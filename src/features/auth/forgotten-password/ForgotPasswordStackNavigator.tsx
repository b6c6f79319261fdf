import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { translate } from '#/core/translation/i18n';
import { getDefaultNavigationProps } from '#/ui/navigation/header-options';
import { ForgotPasswordStep1 } from './ForgotPasswordStep1';
import { ForgotPasswordStep2 } from './ForgotPasswordStep2';

const Stack = createNativeStackNavigator();

/** The new password itself is set outside the app, through the link that the player gets. */
export const ForgotPasswordStackNavigator = () => (
  <Stack.Navigator screenOptions={getDefaultNavigationProps}>
    <Stack.Screen
      name="ForgotPasswordStep1"
      component={ForgotPasswordStep1 as ComponentType}
      options={{ title: translate('login.forgotPassword') }}
    />
    <Stack.Screen
      name="ForgotPasswordStep2"
      component={ForgotPasswordStep2 as ComponentType}
      options={{ title: translate('recoverPassword.emailStepSuccessHeader') }}
    />
  </Stack.Navigator>
);
