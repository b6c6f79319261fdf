import { flag, record, type Served, text } from '#/core/served/shapes';

/** The player's session record of a login answer; members beyond these are kept as received. */
const userInfo = record({
  pragmaticSessionId: text,
  pragmaticUrl: text,
  userJurisdiction: text,
  user: record({ id: text, pragmaticSessionId: text }),
  ecrExternalId: text,
  externalEcrId: text,
  status: text,
  errorCode: text,
});
export type UserInfo = Served<typeof userInfo>;

export const loginData = record({
  accessToken: text,
  refreshToken: text,
  userInfo,
  /** A second factor must be verified before the login completes. */
  mfa: flag,
  type: text,
});
export type LoginData = Served<typeof loginData>;

/** The data of a successful login answer. */
export type AuthData = LoginData & { accessToken: string };
export const isGranted = (data: LoginData): data is AuthData => Boolean(data.accessToken);

/** The data of a refused login answer. */
export interface AuthErrorData {
  errorCode?: number | string;
  internalErrorCode?: string;
  message?: string | string[] | Record<string, unknown>;
  code?: string;
  meta?: Record<string, unknown>;
  categoryChangeReason?: string;
}
