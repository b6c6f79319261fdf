import type { CashierTransaction } from './events/handlers/cashier-transaction';
import type { WebsocketMessage } from './events/websocket-message';
import type { NavigationTarget } from './navigation/routes';
import type { StartOffer } from './navigation/start-order';
import type { Id } from './served/shapes';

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

export interface NewHallOfFameLeader {
  externalUserId: Id;
  userInitials?: string;
  highestWinAmount?: number;
  highestWinCurrency?: string;
  highestPlayedGameName?: string;
  highestPlayedGameSlug?: string;
  tierName?: string;
}

export interface AttributionLink {
  /** "NOT_FOUND" when there is none. */
  deepLinkStatus: string;
  data?: { af_dp?: string };
}

/** What a chat is about, for the person who answers: a back end's error code, or the reason itself. */
export interface ChatTopic {
  errorCode?: number | string;
  reason?: string;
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
    dispatchTrackingUiInteractionTrackableElement(element: { id: string; url?: string }): void;
    dispatchTrackingEventViewChange(views: { viewName: string; prevViewName: string }): void;
    dispatchTrackingLoginError(
      error: { errorCode?: number | string; errorMessage?: string },
      meta?: { email: string },
    ): void;
    dispatchTrackingMissingProfileInfo(meta: { playerId: string }): void;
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
      isMessagingPermissionGranted?: boolean;
      initialized: boolean;
      firebaseUserId?: string;
    };
  };
  navigation: {
    /** Closes the focused route, if one can be closed. */
    goBack(): Promise<boolean>;
  };
  /** What a link of the website stands for in the app. */
  links: {
    internalLinkCheck(link: string): boolean;
    /** Nothing when the link opened something by itself. An omitted fallback is the page-not-found screen. */
    detectActionByLink(link: string, fallback?: NavigationTarget | null): NavigationTarget | null | undefined;
  };
  /** Links that the attribution service has found for this installation. */
  attributionLinks: {
    /** Returns the end of the registration. */
    onDeepLink(listener: (result: AttributionLink) => void): () => void;
  };
  support: {
    openChat(topic?: ChatTopic): Promise<void>;
    presentHelpCenter(): Promise<void>;
    /** Takes an address or a whole "mailto:" link; by default the support address. */
    openEmail(address?: string): Promise<void>;
  };
  /** Whether a value typed into a form will do; each rejects when no answer comes. */
  fieldChecks: {
    checkIsUniqueEmail(email: {
      emailID: string;
    }): Promise<{ externalId?: string; errorId?: number | string }>;
    checkUserAvailability(phone: {
      mobileNumber: string;
      mobileIsdCode: string;
    }): Promise<{ status?: string }>;
    /** Rejects with the platform layer's refusal, too. */
    validateField(field: { fieldName: string; value: unknown }): Promise<unknown>;
  };
  /** What the operator still wants of the player; a check that fails lets the player on. */
  playerObligations: {
    getUserVerificationStatus(): Promise<boolean>;
    hasPendingRegulatorySteps(): Promise<boolean>;
    getTncAcceptanceStatus(): Promise<boolean>;
  };
  /** The screens for the steps that `hasPendingRegulatorySteps` has found. */
  regulatoryFlow: {
    /** Ends when the player is through with all of them. The document check can be put off, for days perhaps. */
    onInitiateFirstCustomFlowStep(onPutOff?: () => void): Promise<void>;
  };
  playerTags: {
    /** Each tells whether the player holds the tag then. */
    addUserTag(tag: PlayerTag): Promise<boolean>;
    checkIsPresentAndAddUserTag(tag: PlayerTag): Promise<boolean>;
  };
  chat: {
    initialize(): Promise<void>;
    /** At once, unlike `support.openChat`, which first shows a waiting withdrawal. */
    openChat(): Promise<void>;
    resetState(): void;
  };
  jackpots: {
    cleanup(): void;
  };
  games: {
    selectGameBySlug(slug: string): { localisation?: Record<string, { name?: string }> } | undefined;
    handleSplashGameStartWSEvent(message: WebsocketMessage): void;
    handleSplashGameNavigationWSEvent(message: WebsocketMessage): void;
  };
  hallOfFame: {
    showHallOfFameNotification(leader: NewHallOfFameLeader): void;
  };
  /** What the player is led to once the app is ready; each step ends when it has opened its screen or needs none. */
  redirections: {
    checkShouldDisplayUpdatePopup(): boolean;
    offers: Record<StartOffer, () => Promise<unknown>>;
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
