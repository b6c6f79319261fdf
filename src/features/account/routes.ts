import type { PaymentTransaction } from '#/api/back-office/funds';
import type { TransactionTab } from './transactions/transaction-tabs';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PreferencesModal: undefined;
      BottomSheetLanguageSelectionModal: undefined;
    }
    interface AccountRoutes {
      AccountMenuModal: undefined;
      ProfileModal: undefined;
      SettingsMenuModal: undefined;
      CommunicationModal: undefined;
      PasswordModal: undefined;
      /** Opens on that tab. */
      TransactionsCategoriesModal: { screen: TransactionTab } | undefined;
      PaymentTransactionDetailsModal: { transaction: PaymentTransaction };
      BonusesModal: undefined;
    }
  }
}
