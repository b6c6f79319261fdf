declare global {
  namespace ReactNavigation {
    interface AccountRoutes {
      SettingsMenuModal: undefined;
    }
  }
}

export {};
