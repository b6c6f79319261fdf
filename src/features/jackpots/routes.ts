declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ThrillTechTermsModal: undefined;
    }
  }
}

export {};
