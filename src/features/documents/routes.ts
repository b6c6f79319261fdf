declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TncModal: undefined;
      TncAckModal: undefined;
      PrivacyPolicyModal: undefined;
      BonusPolicyModal: undefined;
      ResponsibleGamblingModal: undefined;
      PDFReaderModal: { localUri: string };
    }
  }
}

export {};
