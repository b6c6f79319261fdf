declare global {
  namespace ReactNavigation {
    interface AccountRoutes {
      AccountMenuModal: undefined;
      ProfileModal: undefined;
      SettingsMenuModal: undefined;
      CommunicationModal: undefined;
      PasswordModal: undefined;
      TransactionsCategoriesModal: { screen: string } | undefined;
      BonusesModal: undefined;
    }
  }
}

export {};
