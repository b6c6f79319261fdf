declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ConfirmDetailsModal: undefined;
    }
  }
}

export {};
