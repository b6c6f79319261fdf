declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The steps of the configured form are screens inside it. */
      RegistrationModal: undefined;
      PostRegisterModal: undefined;
      PostRegistrationOptOutModal: undefined;
    }
  }
}

export {};
