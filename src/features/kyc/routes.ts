declare global {
  namespace ReactNavigation {
    interface AccountRoutes {
      KYCVerificationModal: undefined;
      /** Links name the kind of document too, so it may be none that there is. */
      KYCUploadingModal: { method: string };
    }
  }
}

export {};
