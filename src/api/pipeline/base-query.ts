import { AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { httpConfigService } from '#/api/config/http-config-service';
import { CORRELATION_HEADER, OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import { selectAccessToken } from '#/core/auth/selectors';
import { setCiSession } from '#/core/auth/slice';
import { BuildEnv } from '#/core/config/build-env';
import { uuidV4 } from '#/core/crypto/random';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { getLogger } from '#/core/logger/logger';
import type { ApiBaseQuery, BaseQueryArgs, ResponseInterceptor } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { isUrlAbsolute } from '#/core/utils/urls';
import { createHttpClient } from '#/platform/http';
import { waitForConfigReady } from './config-ready';
import { handleFailure } from './failures';
import { bringsOwnToken, rememberLogin } from './login';
import { withPatience } from './patience';
import { withRefreshTokenInterceptor } from './refresh-token';
import { refuseWebPages } from './refuse-web-pages';
import { withRetryInterceptor } from './retry';

export interface BaseQueryOptions {
  /** A function is asked anew for every call. */
  baseUrl: string | (() => string | Promise<string>);
  /** Runs after the pipeline's own headers and before those of the call. */
  prepareHeaders?: (headers: AxiosHeaders) => AxiosHeaders | Record<string, string>;
  /** Runs before every attempt, so it meets a retried request in the form it gave it. */
  requestInterceptor?: (
    request: InternalAxiosRequestConfig,
  ) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>;
  /** Checks or changes an answer; throws to refuse it. */
  responseInterceptor?: ResponseInterceptor;
  skipToastForErrorCodes?: readonly number[];
  /** Whoever answers has no say over the login: no token is renewed for them, nobody logged out, no session taken over. */
  isPublic?: boolean;
  /** Whatever else arrives counts as no answer. */
  answersInRecords?: boolean;
}

const ATTEMPT_TIMEOUT = 30_000;

/** The way of every call to a back end: headers, waits, retries, token refresh and what a failure leads to. */
export function httpBaseQuery(options: BaseQueryOptions): ApiBaseQuery {
  const client = createHttpClient({ timeout: ATTEMPT_TIMEOUT });
  if (options.requestInterceptor) client.interceptors.request.use(options.requestInterceptor);
  if (options.answersInRecords) refuseWebPages(client);
  withRetryInterceptor(client);

  return withPatience(async (call) => {
    const correlationId = String(call.headers?.[CORRELATION_HEADER] ?? `${uuidV4()}_${Date.now()}`);
    let isSameLogin = rememberLogin();
    try {
      const baseURL = typeof options.baseUrl === 'string' ? options.baseUrl : await options.baseUrl();
      if (!isUrlAbsolute(baseURL)) throw new Error(`baseUrl "${baseURL}" is invalid, request prevented`);

      if (!call.bypassIsConfigReadyCheck && !(await waitForConfigReady())) {
        const { url, method } = call;
        getLogger().warn('Request prevented due to config not ready', { url, method });
        return { error: { status: 0, data: 'Canceled' } };
      }

      isSameLogin = rememberLogin();
      const sessionCookie = getState().auth.ci_session;
      if (!call.skipSessionPing) eventBus.emit(EventBusEvents.apiCall);

      const request = client.request({
        baseURL,
        url: call.url,
        method: call.method,
        data: call.body,
        params: call.params,
        headers: layHeaders(call, options, correlationId),
        withCredentials: false,
        onUploadProgress: call.onUploadProgress,
        cancelToken: call.cancelToken,
        retry: call.retry,
        timeout: call.timeout ?? ATTEMPT_TIMEOUT,
      });
      const answer = await (!options.isPublic && mayRefreshToken(call)
        ? withRefreshTokenInterceptor(request, client)
        : request);
      const { data, ...meta } = checkAnswer(answer, call, options);

      const newCookie = answer.headers['x-ci_session'];
      if (!options.isPublic && newCookie && newCookie !== sessionCookie && isSameLogin()) {
        getStore().dispatch(setCiSession(newCookie));
      }
      return { data, meta };
    } catch (failure) {
      return { error: await handleFailure(failure, call, { ...options, correlationId, isSameLogin }) };
    }
  });
}

/** Later headers replace earlier ones of the same name. */
function layHeaders(
  call: BaseQueryArgs,
  { prepareHeaders }: BaseQueryOptions,
  correlationId: string,
): AxiosHeaders {
  const state = getState();
  const accessToken = selectAccessToken(state);
  const basicToken = BuildEnv.appConfig.HOST_BASIC_AUTH_TOKEN;

  const headers = new AxiosHeaders(httpConfigService.baseHeaders);
  if (state.auth.ci_session) headers.set('Cookie', `ci_session=${state.auth.ci_session}`);
  if (accessToken) headers.set(OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY, `Bearer ${accessToken}`);
  if (basicToken) headers.set('Authorization', `Basic ${basicToken}`);
  if (prepareHeaders) headers.set(prepareHeaders(headers));
  return headers.set(call.headers ?? {}).set(CORRELATION_HEADER, correlationId);
}

const mayRefreshToken = (call: BaseQueryArgs) => (call.refreshTokenOn401 ?? true) && !bringsOwnToken(call);

function checkAnswer(answer: AxiosResponse, call: BaseQueryArgs, options: BaseQueryOptions): AxiosResponse {
  const check = call.responseInterceptor ?? options.responseInterceptor;
  return check ? check(answer) : answer;
}
