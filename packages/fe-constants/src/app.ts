import { mirror, type ValueOf } from './table';

export const APP_LANGUAGE_HEADER = 'x-app-lang';
export const APP_LICENSE_HEADER = 'x-app-legislation';
export const CLIENT_TIMEZONE_HEADER = 'X-Client-Timezone';
export const OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY = 'X-Authorization';
/** Asks the back-office proxy to fill in the logged-in player's id. */
export const APPLY_USER_ID_HEADER = 'x-pop-rx';
/** Tells the back-office proxy that the call is anonymous. */
export const SKIP_AUTHORIZATION_HEADER = 'x-self-rx';
export const CORRELATION_HEADER = 'X-Correlation-Id';
export const CLIENT_CHANNEL_HEADER = 'X-Client-Channel';
export const CLIENT_SUB_CHANNEL_HEADER = 'X-Client-Sub-Channel';

/** Placeholders that platform-layer content may hold. */
export const OSTRIX_LAYER_CONTENT_VARIABLES = {
  BRAND_NAME: '{brandName}',
  BRAND_URL: '{brandUrl}',
  BRAND_LOWERCASE_URL: '{brandLowercaseUrl}',
} as const;

/** Features that configuration switches per market or legislation. */
export const APP_CONFIGURABLE_FEATURES = {
  SESSION_TRANSACTIONS: 'sessionTransactions',
  TNC_ACK_MODAL: 'tncAckModal',
  LOCATION_CHECK: 'locationCheck',
} as const;
export type AppConfigurableFeature = ValueOf<typeof APP_CONFIGURABLE_FEATURES>;

/** Authenticator app, or a one-time code that the platform layer sends. */
export const MULTI_FACTOR_AUTH_TYPES = mirror('APP', 'OTP');
export type MultiFactorAuthType = keyof typeof MULTI_FACTOR_AUTH_TYPES;

export const OCR_STATUS = {
  NEED_REVIEW: 'needs-review',
  REJECTED: 'rejected',
  DECLINED: 'declined',
  APPROVED: 'approved',
  PROCESSING: 'processing',
} as const;

export const DEFAULT_MEGA_BYTE = 1024 * 1024;
