import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { translate } from '#/core/translation/i18n';
import { getDefaultNavigationProps } from '#/ui/navigation/header-options';
import { BonusSelectionScreen } from '../bonuses/BonusSelectionScreen';
import { OstrixCashierScreen } from '../operator/OstrixCashierScreen';

const Stack = createNativeStackNavigator();

export const OstrixCashierStackNavigator = () => (
  <Stack.Navigator screenOptions={getDefaultNavigationProps}>
    <Stack.Screen
      name="BonusSelectionModal"
      component={BonusSelectionScreen as ComponentType}
      options={{ title: translate('wallet.modalHeader') }}
    />
    {/* The cashier page runs on beneath the pages that it opens. */}
    <Stack.Screen
      name="OstrixCashierModal"
      component={OstrixCashierScreen as ComponentType}
      options={{ headerShown: false, freezeOnBlur: false }}
    />
  </Stack.Navigator>
);
