export interface ChatUser {
  email: string;
  userId: string;
}

export interface ChatDetails {
  languageOverride?: string;
  customAttributes?: Record<string, string>;
}

/** The outside chat service's messenger. Whoever has started it decides who is logged in to it. */
export interface Chat {
  start(apiKey: string, appId: string): Promise<unknown>;
  logIn(user: ChatUser): Promise<unknown>;
  logInVisitor(): Promise<unknown>;
  logOut(): Promise<unknown>;
  /** Proves who the user is; before the login. */
  setUserToken(token: string): Promise<unknown>;
  setAuthTokens(tokens: Record<string, string>): Promise<unknown>;
  updateUser(details: ChatDetails): Promise<unknown>;
  setBottomPadding(padding: number): Promise<unknown>;
  /** Messages that the service itself lays over the app. */
  showInAppMessages(isShown: boolean): Promise<unknown>;
  open(): Promise<unknown>;
  openHelpCenter(): Promise<unknown>;
  close(): Promise<unknown>;
}
