/*
 * Covers logging in by password or by a Brite transaction, confirming a second factor, and
 * switching that factor on or off. The login and verification mutations share `readLogin`, so
 * their callers get one form of answer whichever way the player came in. Verification and the
 * anonymous one-time code take an access token from the caller and send it as the bearer. Enabling
 * a factor returns the enrolment details; completing it or disabling the factor invalidates the
 * profile data, which is then fetched anew where it is in use.
 */
import type { CancelToken } from 'axios';
import { SETTLED_BY_CALLER } from '#/api/pipeline/send-once';
import type { MultiFactorAuthType } from '#/constants/app';
import { type AuthErrorData, type LoginData, loginData } from '#/core/auth/types';
import { type ApiMeta, ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { STATUS_READ_BY_CALLER } from './answer-check';
import { bearer, get, type OstrixResponse, post, version } from './calls';
import { installHeaders } from './install-headers';

/**
 * Only the email and password are sent as the body; the optional members become options of the
 * request.
 */
export interface Credentials {
  email: string;
  password: string;
  showToastOnNetworkError?: boolean;
  cancelToken?: CancelToken;
}

/** `secret` and `qr` come for an authenticator app only. */
export interface MultiFactorEnrolment {
  secret?: string;
  /** Address of a picture. */
  qr?: string;
}

/**
 * Login data and error data are merged in one type, so check `status` before relying on the
 * members of either.
 */
export type LoginAnswer = OstrixResponse<LoginData & AuthErrorData>;

/** A refusal inside a success is left as it is: it may be of any form. */
export const readLogin = (answer: OstrixResponse, meta?: ApiMeta): LoginAnswer =>
  answer.status === 'Success'
    ? { ...answer, data: served(loginData)(answer.data, meta) }
    : (answer as OstrixResponse<AuthErrorData>);

/**
 * Given as `skipLogger`, this keeps a 400 out of the log, while other failures, such as a 500, are
 * not skipped by it.
 */
const isBadRequest = ({ status }: { status: number }) => status === 400;

/**
 * Login and second factor. Start `login` with `track: false`, so that the tokens of its answer do not stay in
 * the cache. Logging out stands beside the core's session.
 */
export const sessionsApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    login: build.mutation<LoginAnswer, Credentials>({
      // The credentials are taken out by name, so `options` holds just the remaining members. It
      // is spread last, so a caller's toast setting wins over one set above it.
      query: ({ email, password, ...options }) => ({
        url: '/auth/pragmatic/login',
        patience: 'long',
        method: 'POST',
        body: { email, password },
        headers: { ...version(2), ...installHeaders() },
        refreshTokenOn401: false,
        skipLogger: isBadRequest,
        ...STATUS_READ_BY_CALLER,
        ...options,
      }),
      transformResponse: readLogin,
    }),
    briteLogin: build.mutation<LoginAnswer, { transactionId: string; cancelToken?: CancelToken }>({
      query: ({ transactionId, cancelToken }) => ({
        url: '/auth/pragmatic/brite/login',
        patience: 'long',
        method: 'POST',
        body: { transactionId },
        refreshTokenOn401: false,
        skipLogger: isBadRequest,
        cancelToken,
      }),
      transformResponse: readLogin,
    }),
    verifyMultiFactorAuthToken: build.mutation<LoginAnswer, { token: string; accessToken: string }>({
      // `token` is the code to be checked and goes in the body, while `accessToken` authorises the
      // request. The two must not be swapped. A 401 does not start a token refresh here.
      query: ({ token, accessToken }) => ({
        url: '/auth/pragmatic/mfa/verify',
        method: 'POST',
        body: { token },
        headers: bearer(accessToken),
        refreshTokenOn401: false,
        patience: 'once',
        ...STATUS_READ_BY_CALLER,
      }),
      transformResponse: readLogin,
    }),
    sendOtpTokenAnonymous: build.mutation<OstrixResponse, { accessToken: string }>({
      query: ({ accessToken }) => ({
        url: '/auth/mfa/otp-anonymous',
        headers: bearer(accessToken),
        refreshTokenOn401: false,
        patience: 'once',
      }),
    }),
    enableMultiFactorAuth: build.mutation<
      OstrixResponse<MultiFactorEnrolment>,
      { type: MultiFactorAuthType }
    >({
      query: get('/auth/mfa/enable', { params: ({ type }) => ({ type }), patience: 'once' }),
    }),
    disableMultiFactorAuth: build.mutation<OstrixResponse, { type: MultiFactorAuthType }>({
      query: get('/auth/mfa/disable', { params: ({ type }) => ({ type }), ...SETTLED_BY_CALLER }),
      invalidatesTags: ['OSTRIX-PROFILE-DATA'],
    }),
    completeMultiFactorAuth: build.mutation<OstrixResponse, { token: string }>({
      query: post('/auth/mfa/complete', { body: ({ token }) => ({ token }), ...SETTLED_BY_CALLER }),
      invalidatesTags: ['OSTRIX-PROFILE-DATA'],
    }),
  }),
});

/**
 * `login` and `briteLogin` have no hook here. A generated mutation hook takes no `track` option,
 * so `login` has to be dispatched through its endpoint.
 */
export const {
  useVerifyMultiFactorAuthTokenMutation,
  useSendOtpTokenAnonymousMutation,
  useEnableMultiFactorAuthMutation,
  useDisableMultiFactorAuthMutation,
  useCompleteMultiFactorAuthMutation,
} = sessionsApi;
