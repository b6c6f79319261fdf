import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { translate } from '#/core/translation/i18n';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { TOP_TABS } from '#/ui/tabs/top-tabs';
import { ActiveBonusesTab } from './ActiveBonusesTab';
import { HistoryBonusesTab } from './HistoryBonusesTab';

const Tab = createBottomTabNavigator();

export const BonusesScreen = () => (
  <ModalLayout testID="BonusesScreen-root" trackID="UserBonuses">
    <Tab.Navigator {...TOP_TABS}>
      <Tab.Screen
        name="ActiveBonusesTab"
        component={ActiveBonusesTab}
        options={{ title: translate('generic.active') }}
      />
      <Tab.Screen
        name="HistoryBonusesTab"
        component={HistoryBonusesTab}
        options={{ title: translate('generic.history') }}
      />
    </Tab.Navigator>
  </ModalLayout>
);
