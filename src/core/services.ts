import type { CashierTransaction } from './events/handlers/cashier-transaction';

/**
 * The one place where a lower layer calls a higher one: the request pipeline ends a login, the lifecycle
 * handlers reach analytics, chat and jackpots. Each higher module fills in its own entry when the app starts;
 * until then the entry is absent and the caller goes on without it.
 */
export interface LogoutOptions {
  reason?: 'manual' | 'sessionExpired';
}

export interface TrackingUserInfo {
  userId: string;
  userSessionId: string;
  userEmail: string;
  userPhoneNumber: string;
  userPhoneNumberPrefix: string;
}

export interface PlayerTag {
  ecrExternalId: string;
  tag: string;
}

export interface Services {
  user: {
    refreshToken(): Promise<{ accessToken: string; refreshToken: string }>;
    logout(options?: LogoutOptions): Promise<void>;
  };
  sessionPing: {
    startSessionPingWatcher(): void;
  };
  attribution: {
    af_login(values: { user_id: string }): void;
    af_complete_registration(playerId: string): void;
    first_time_deposit(values: { af_currency: string; af_revenue: number }): void;
  };
  tracking: {
    identifyUser(user: TrackingUserInfo): Promise<void>;
    dispatchFlushTrackingSession(): void;
    dispatchTrackingSiteEventAppReady(): void;
    dispatchTrackingSiteEventAuthRestored(): void;
    dispatchTrackingSiteEventLoggedIn(meta: { autoLogin?: boolean; source?: string }): void;
    dispatchTrackingSiteEventLoggedOut(options: LogoutOptions): void;
    dispatchTrackingSiteEventRegistration(params: { btag: string; error: string }): void;
    dispatchTrackingOstrixCashierDeposit(deposit: {
      txDetails?: CashierTransaction;
      isQuickDeposit?: boolean;
    }): void;
    dispatchTrackingOstrixCashierWithdrawal(withdrawal: { txDetails?: CashierTransaction }): void;
  };
  /** Nothing while the service does not run. */
  appsFlyerIds: {
    getAppsFlyerId(): string | undefined;
    getAppId(): string | undefined;
  };
  firebaseIds: {
    getFirebaseAppId(): string | null | undefined;
    getAppInstanceId(): string | undefined;
  };
  msClarityContext: {
    get(): { sessionUrl: string; initialized: boolean };
  };
  firebaseContext: {
    get(): {
      sessionId?: string;
      isMessagingPermissionGranted: boolean;
      initialized: boolean;
      firebaseUserId?: string;
    };
  };
  playerTags: {
    addUserTag(tag: PlayerTag): Promise<void>;
    checkIsPresentAndAddUserTag(tag: PlayerTag): Promise<void>;
  };
  chat: {
    initialize(): Promise<void>;
    resetState(): void;
  };
  jackpots: {
    cleanup(): void;
  };
  /** What the player is led to once the app is ready; each step ends when it has opened its screen or needs none. */
  redirections: {
    checkShouldDisplayUpdatePopup(): boolean;
    handleShowLoginModal(): Promise<unknown>;
    handleBriteMissingDetailsRedirection(): Promise<unknown>;
    handleShowLanguageSwitcher(): Promise<unknown>;
    initialDeeplinkingRedirect(): Promise<unknown>;
    /** Ends by emitting `InitialRedirectionsCompleted`. */
    handleInitialRedirections(): Promise<unknown>;
  };
}

const provided: Partial<Services> = {};

export function provideService<Name extends keyof Services>(name: Name, service: Services[Name]): void {
  provided[name] = service;
}

export function service<Name extends keyof Services>(name: Name): Services[Name] | undefined {
  return provided[name];
}
