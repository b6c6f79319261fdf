import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { APP_CONFIGURABLE_FEATURES } from '#/constants/app';
import { selectIsFeatureEnabledForMarket } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { TOP_TABS } from '#/ui/tabs/top-tabs';
import { BetsTab } from './BetsTab';
import { PaymentsTab } from './PaymentsTab';
import { SessionsTab } from './SessionsTab';
import { TransactionTabsEnum } from './transaction-tabs';

const Tab = createBottomTabNavigator();

/** What happened to the player's money. */
export function TransactionCategoriesScreen() {
  const hasSessions = useAppSelector((state) =>
    selectIsFeatureEnabledForMarket(state, APP_CONFIGURABLE_FEATURES.SESSION_TRANSACTIONS),
  );
  return (
    <ModalLayout testID="TransactionCategoriesScreen-root">
      <Tab.Navigator {...TOP_TABS}>
        <Tab.Screen
          name={TransactionTabsEnum.BetsTab}
          component={BetsTab}
          options={{ title: translate('generic.bets') }}
        />
        <Tab.Screen
          name={TransactionTabsEnum.PaymentsTab}
          component={PaymentsTab}
          options={{ title: translate('generic.payments') }}
        />
        {hasSessions && (
          <Tab.Screen
            name={TransactionTabsEnum.SessionsTab}
            component={SessionsTab}
            options={{ title: translate('generic.sessions') }}
          />
        )}
      </Tab.Navigator>
    </ModalLayout>
  );
}
