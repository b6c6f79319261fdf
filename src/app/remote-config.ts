import { useEffect, useRef } from 'react';
import { httpConfigService } from '#/api/config/http-config-service';
import { selectIsLoggedIn, selectUserInfo } from '#/core/auth/selectors';
import { useReconnect } from '#/core/hooks/use-reconnect';
import {
  selectAppLang,
  selectIsUserLocalisationReady,
  selectLegislation,
} from '#/core/localisation/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import {
  selectIsConfigReady,
  selectLastFetchedConfigOptions,
  selectMiddlewareConfig,
  selectStaticConfig,
} from '#/core/remote-config/selectors';
import {
  setError,
  setIsLoading,
  setLastFetchedConfigOptions,
  setRemoteConfig,
} from '#/core/remote-config/slice';
import type { ConfigOptions, RemoteConfig } from '#/core/remote-config/types';
import { s3Api } from '#/core/requests/caches';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import type { AppDispatch } from '#/core/store/store';
import { sleep } from '#/core/utils/timing';
import { useIsInternetReachable } from '#/platform/network';

const isSame = (one: ConfigOptions, other: ConfigOptions) =>
  one.lang === other.lang && one.legislation === other.legislation;

let isFetching = false;
let wanted: ConfigOptions = {};

/** Fetches the remote configuration. Of what is asked for meanwhile, the latest is fetched after it. */
export const getRemoteConfig =
  (options: ConfigOptions = {}) =>
  async (dispatch: AppDispatch): Promise<void> => {
    wanted = options;
    if (isFetching) return;

    isFetching = true;
    dispatch(setIsLoading(true));
    let fetched: ConfigOptions;
    do {
      fetched = wanted;
      await fetchOnce(fetched, dispatch);
    } while (!isSame(wanted, fetched));
    isFetching = false;
    dispatch(setIsLoading(false));
  };

const TRIES = 3;
const PAUSE = 2000;

/** One lost answer must not leave a player with the visitor's configuration until the next start. */
async function getConfig(options: ConfigOptions): Promise<RemoteConfig | undefined> {
  for (let tries = 1; ; tries += 1) {
    const config = await httpConfigService.getConfig(options);
    if (config || tries === TRIES || !isSame(wanted, options)) return config;
    await sleep(PAUSE);
  }
}

async function fetchOnce(options: ConfigOptions, dispatch: AppDispatch): Promise<void> {
  dispatch(setError(null));
  try {
    const config = await getConfig(options);
    if (config === undefined) return;
    dispatch(setRemoteConfig(config || null));
    if (config) dispatch(setLastFetchedConfigOptions(options));
  } catch (failure) {
    dispatch(setError(failure));
  }
}

/** Keeps a remote configuration for whoever uses the app; true once it can be read. */
export function useStaticConfigBootstrap({ skip = false } = {}): boolean {
  const dispatch = useAppDispatch();
  const isOnline = useIsInternetReachable() === true;
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const hasConfig = Boolean(useAppSelector(selectStaticConfig));
  const jurisdiction = useAppSelector(selectUserInfo)?.userJurisdiction;

  useEffect(() => {
    if (hasConfig || skip || !isOnline) return;
    dispatch(getRemoteConfig(jurisdiction ? { legislation: jurisdiction } : {}));
  }, [hasConfig, skip, isOnline, jurisdiction]);

  // The configuration of a player's legislation must not stay with the visitor after the logout.
  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn) wasLoggedIn.current = true;
    else if (wasLoggedIn.current && isOnline) {
      wasLoggedIn.current = false;
      dispatch(getRemoteConfig());
    }
  }, [isLoggedIn, isOnline]);

  // What a login or logout has asked for without an answer; until then the player has the configuration before it.
  const lastFetched = useAppSelector(selectLastFetchedConfigOptions);
  useReconnect(() => {
    if (hasConfig && !isSame(wanted, lastFetched ?? {})) dispatch(getRemoteConfig(wanted));
  });

  useResetOnOriginChange();
  return useAppSelector(selectIsConfigReady);
}

function useResetOnOriginChange(): void {
  const dispatch = useAppDispatch();
  const origin = useAppSelector(selectMiddlewareConfig)?.assetsOrigin;
  const lastOrigin = useRef(origin);
  useEffect(() => {
    if (!origin) return;
    if (lastOrigin.current && lastOrigin.current !== origin) dispatch(s3Api.util.resetApiState());
    lastOrigin.current = origin;
  }, [origin]);
}

/** A player gets the configuration of their own language and legislation. */
export function useRefetchConfigOnJurisdictionChange(): void {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectAppLang);
  const legislation = useAppSelector(selectLegislation);
  const lastFetched = useAppSelector(selectLastFetchedConfigOptions);
  // Until the profile is there, language and legislation are still the visitor's.
  const isPlayerKnown = useAppSelector(
    (state) =>
      Boolean(selectUserProfile(state)) &&
      selectIsLoggedIn(state) &&
      selectIsConfigReady(state) &&
      selectIsUserLocalisationReady(state),
  );

  useEffect(() => {
    if (!isPlayerKnown || !legislation || lang === 'unknown') return;
    const options = { lang, legislation };
    if (isSame(options, lastFetched ?? {})) return;
    dispatch(s3Api.util.resetApiState());
    dispatch(getRemoteConfig(options));
  }, [isPlayerKnown, lang, legislation, lastFetched]);
}
