import type { AppDispatch, RootState } from '#/core/store/store';
import { type ApiErrorResult, clientApi, ostrixlayerApi, s3Api, vedidavurEvorurodiBoApi } from './caches';

const CACHES = [s3Api, clientApi, ostrixlayerApi, vedidavurEvorurodiBoApi];
type Cache = (typeof CACHES)[number];

interface Endpoint {
  initiate(argument: unknown, options: object): Parameters<AppDispatch>[0];
}

type Thunk<Result> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** Sends the queries once more that got no answer at all. A refusal is an answer. */
export const askAgain = (): Thunk<void> => (dispatch, getState) => {
  for (const cache of CACHES) {
    for (const [key, query] of Object.entries(getState()[cache.reducerPath].queries)) {
      if (query?.status !== 'rejected') continue;
      const { status, isRefused } = query.error as ApiErrorResult;
      if (status === 0 && !isRefused) dispatch(repeat(cache, key));
    }
  }
};

/** Sends one failed query once more, if its answer still has a place on the screen; tells whether it has. */
export const askAgainFor =
  (key: string): Thunk<boolean> =>
  (dispatch, getState) => {
    const cache = CACHES.find(
      ({ reducerPath }) => getState()[reducerPath].queries[key]?.status === 'rejected',
    );
    if (!cache || !dispatch(cache.util.getMiddlewareState())?.getSubscriptionCount(key)) return false;
    dispatch(repeat(cache, key));
    return true;
  };

const repeat =
  ({ reducerPath, endpoints }: Cache, key: string): Thunk<void> =>
  (dispatch, getState) => {
    const query = getState()[reducerPath].queries[key];
    const endpoint = query?.endpointName && (endpoints as Record<string, Endpoint>)[query.endpointName];
    if (endpoint) dispatch(endpoint.initiate(query.originalArgs, { subscribe: false, forceRefetch: true }));
  };
