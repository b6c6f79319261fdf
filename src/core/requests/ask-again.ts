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
        if (query?.status !== 'rejected') continue;
        const { status, isRefused } = query.error as ApiErrorResult;
        if (status !== 0 || isRefused) continue;
        const endpoint = (endpoints as Record<string, Endpoint>)[query.endpointName];
        if (endpoint)
          dispatch(endpoint.initiate(query.originalArgs, { subscribe: false, forceRefetch: true }));
      }
    }
  };
