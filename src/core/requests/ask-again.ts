import type { AppDispatch, RootState } from '#/core/store/store';
import { type ApiErrorResult, clientApi, ostrixlayerApi, s3Api, vedidavurEvorurodiBoApi } from './caches';

const CACHES = [s3Api, clientApi, ostrixlayerApi, vedidavurEvorurodiBoApi];

interface Endpoint {
  initiate(argument: unknown, options: object): Parameters<AppDispatch>[0];
}

/** Sends the queries once more that got no answer at all. A refusal is an answer. */
export const askAgain =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    for (const { reducerPath, endpoints } of CACHES) {
      for (const query of Object.values(getState()[reducerPath].queries)) {
        const isUnanswered = query?.status === 'rejected' && (query.error as ApiErrorResult).status === 0;
        if (!isUnanswered) continue;
        const endpoint = (endpoints as Record<string, Endpoint>)[query.endpointName];
        if (endpoint)
          dispatch(endpoint.initiate(query.originalArgs, { subscribe: false, forceRefetch: true }));
      }
    }
  };
