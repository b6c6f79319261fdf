export interface AttributionOptions {
  devKey: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  timeToWaitForATTUserAuthorization: number;
}

export interface DeepLinkResult {
  deepLinkStatus: string;
  /** `af_dp` is the link to open. */
  data?: { af_dp?: string };
}

export interface Attribution {
  /** "Success", or what went wrong; can also reject. */
  start(options: AttributionOptions): Promise<string>;
  logEvent(name: string, values: object): Promise<void>;
  getDeviceId(): Promise<string>;
  setCustomerUserId(id: string): void;
  setAdditionalData(data: object): void;
  /** Returns the remover; works before the start, too. */
  onDeepLink(listener: (result: DeepLinkResult) => void): () => void;
  setUninstallToken(token: string): void;
}
