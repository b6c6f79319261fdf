declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UpdaterModal: undefined;
    }
  }
}

export {};
