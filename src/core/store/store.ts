/*
 * Assembles the Redux store from the app's slices and four request caches, and creates it on first
 * demand. `getStore` keeps the single instance in a module variable; `getState` goes through it,
 * while `peekState` only looks at the variable.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { appReducer } from '#/core/app-slice/slice';
import { authReducer } from '#/core/auth/slice';
import { remoteConfigReducer } from '#/core/remote-config/slice';
import { clientApi, ostrixlayerApi, s3Api, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { setupNetworkChangeListener } from '#/core/requests/network-change-listener';
import { liveStreamsReducer } from './live-streams';
import { thrillTechReducer } from './thrill-tech';

const rootReducer = combineReducers({
  remoteConfig: remoteConfigReducer,
  auth: authReducer,
  app: appReducer,
  liveStreams: liveStreamsReducer,
  thrillTech: thrillTechReducer,
  [ostrixlayerApi.reducerPath]: ostrixlayerApi.reducer,
  [s3Api.reducerPath]: s3Api.reducer,
  [vedidavurEvorurodiBoApi.reducerPath]: vedidavurEvorurodiBoApi.reducer,
  [clientApi.reducerPath]: clientApi.reducer,
});

const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // Each request cache needs its middleware here as well as its reducer above: the middleware
    // handles cache lifetimes, invalidation and polling.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).concat(
        ostrixlayerApi.middleware,
        s3Api.middleware,
        vedidavurEvorurodiBoApi.middleware,
        clientApi.middleware,
      ),
  });

export type RootState = ReturnType<typeof rootReducer>;
export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];

let store: AppStore | undefined;

/** The store of the whole process; whoever asks first creates it. */
export function getStore(): AppStore {
  // The variable is set before the listener is attached, so a call of `getStore` during that setup
  // finds this store instead of creating a second one.
  if (!store) {
    store = createStore();
    setupNetworkChangeListener(store.dispatch);
  }
  return store;
}

/**
 * Creates the store if there is none yet, so code that may run during creation needs `peekState`.
 */
export const getState = (): RootState => getStore().getState();

/** The state if there is one yet: for the logger, which must not create the store while it is being created. */
export const peekState = (): RootState | undefined => store?.getState();
