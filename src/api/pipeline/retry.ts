import { type AxiosInstance, type InternalAxiosRequestConfig, isAxiosError } from 'axios';
import { sleep } from '#/core/utils/timing';
import { isDecision } from './decision';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Retries left; 0 for a request that must not be sent twice. */
    retry?: number;
    /** Wait before the last retry, in milliseconds. */
    retryDelay?: number;
    /** Patience with each retry, where the first try has less. */
    retryTimeout?: number;
  }
}

export interface RetryPolicy {
  retry: number;
  retryDelay: number;
  maxRetryDelay: number;
  retryDelayMethod: 'exponentional' | 'fixed';
  httpMethodsToRetry: readonly string[];
  /** Inclusive ranges; 0 stands for no answer. */
  statusCodesToRetry: readonly (readonly [from: number, to: number])[];
}

const DEFAULT_POLICY: RetryPolicy = {
  retry: 4,
  retryDelay: 1000,
  maxRetryDelay: 5000,
  retryDelayMethod: 'exponentional',
  httpMethodsToRetry: ['GET', 'HEAD', 'OPTIONS', 'DELETE', 'PUT', 'POST'],
  statusCodesToRetry: [
    [0, 0],
    [100, 199],
    [429, 429],
    [500, 598],
  ],
};

export const calculateExponentialDelay = (exponent: number, base: number, max: number) =>
  Math.min(Math.ceil(Math.E ** exponent * base), max);

/** Sends failed requests of the client again, each time after a longer wait. */
export function withRetryInterceptor(
  client: AxiosInstance,
  policy: Partial<RetryPolicy> = {},
): AxiosInstance {
  const settings = { ...DEFAULT_POLICY, ...policy };

  client.interceptors.response.use(undefined, async (failure: unknown) => {
    const request = isAxiosError(failure) ? failure.config : undefined;
    const status = isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;
    const retriesLeft = request?.retry ?? settings.retry;
    const isDecided = isAxiosError(failure) && isDecision(failure.response?.data);
    if (!request || retriesLeft <= 0 || isDecided || !isRetried(request, status, settings)) throw failure;

    const retryDelay = delayBeforeRetry(settings.retry - retriesLeft, settings);
    await sleep(retryDelay);
    const timeout = request.retryTimeout ?? request.timeout;
    return client.request({ ...request, timeout, retry: retriesLeft - 1, retryDelay });
  });

  return client;
}

function isRetried(request: InternalAxiosRequestConfig, status: number, policy: RetryPolicy): boolean {
  return (
    Boolean(request.url && request.baseURL) &&
    policy.httpMethodsToRetry.includes((request.method ?? 'GET').toUpperCase()) &&
    policy.statusCodesToRetry.some(([from, to]) => from <= status && status <= to)
  );
}

function delayBeforeRetry(exponent: number, policy: RetryPolicy): number {
  const { retryDelay, maxRetryDelay, retryDelayMethod } = policy;
  const delay =
    retryDelayMethod === 'exponentional'
      ? calculateExponentialDelay(exponent, retryDelay, maxRetryDelay)
      : retryDelay;
  return delay || 1000;
}

/** The HTTP client refuses to send the returned request; it fails like one that got no answer. */
export const cancelRequest = (request: InternalAxiosRequestConfig): InternalAxiosRequestConfig => {
  const controller = new AbortController();
  controller.abort();
  return { ...request, signal: controller.signal };
};
