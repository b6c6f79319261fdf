/** The player's session record of a login answer; members beyond these are kept as received. */
export interface UserInfo {
  pragmaticSessionId?: string;
  pragmaticUrl?: string;
  userJurisdiction?: string;
  user?: { id?: string; pragmaticSessionId?: string };
  ecrExternalId?: string;
  externalEcrId?: string;
  status?: string;
  errorCode?: string;
}

/** The data of a successful login answer. */
export interface AuthData {
  accessToken: string;
  refreshToken: string;
  userInfo?: UserInfo;
  /** A second factor must be verified before the login completes. */
  mfa?: boolean;
  type?: string;
}

/** The data of a refused login answer. */
export interface AuthErrorData {
  errorCode?: number | string;
  internalErrorCode?: string;
  message?: string | string[] | Record<string, unknown>;
  code?: string;
  meta?: Record<string, unknown>;
  categoryChangeReason?: string;
}
