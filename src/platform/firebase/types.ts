export type EventParameters = Record<string, unknown>;
export type UserProperties = Record<string, string | null>;

export interface RemoteMessage {
  messageId?: string;
  notification?: { title?: string; body?: string; android?: { channelId?: string } };
  data?: Record<string, unknown>;
}

type MessageListener = (message: RemoteMessage) => void;

/** Every call can fail, also because the build has no Firebase at all. */
export interface FirebaseAnalytics {
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
  setDefaultEventParameters(parameters: Record<string, string>): Promise<void>;
  logEvent(name: string, parameters?: EventParameters): Promise<void>;
  logScreenView(name: string): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperties(properties: UserProperties): Promise<void>;
  getAppInstanceId(): Promise<string | null>;
  getSessionId(): Promise<number | null>;
  getAppId(): string | undefined;
}

export interface FirebaseCrashReports {
  setUserId(id: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
}

export interface FirebaseAuth {
  signInAnonymously(): Promise<void>;
  getUserId(): string | undefined;
}

export interface FirebaseMessaging {
  /** Registers the device where the service does not do it by itself. */
  registerDevice(): Promise<void>;
  hasPermission(): Promise<boolean>;
  getToken(): Promise<string | null>;
  /** A message that arrives while the player has the app before them. */
  onMessage(listener: MessageListener): void;
  /** A tapped notification that brought the app back. */
  onNotificationOpenedApp(listener: MessageListener): void;
  /** The tapped notification that launched the app. */
  getInitialNotification(): Promise<RemoteMessage | null>;
}

export interface Firebase {
  analytics: FirebaseAnalytics;
  crashReports: FirebaseCrashReports;
  auth: FirebaseAuth;
  messaging: FirebaseMessaging;
  enablePerformanceCollection(): void;
  /** Calls a cloud function and gives the `data` of its answer. */
  callFunction(name: string, request: object): Promise<unknown>;
}
