import { use, useEffect, useRef, useState } from 'react';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { setAppStatus } from '#/core/app-slice/slice';
import type { AppStatus } from '#/core/app-slice/types';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { initAuthStateFromStorage, reportLogout } from '#/core/auth/session';
import { authCleared } from '#/core/auth/slice';
import { AppError } from '#/core/errors/app-error';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { useReconnect } from '#/core/hooks/use-reconnect';
import { getUserLocalisationPayload, selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { heldDutiesSignal } from '#/core/navigation/duties';
import { openPaymentsSignal } from '#/core/navigation/open-payments';
import { selectUserProfile } from '#/core/player/selectors';
import { selectMiddlewareConfig } from '#/core/remote-config/selectors';
import { askAgain } from '#/core/requests/ask-again';
import { useGetUserLocalisationQuery, useUserProfileQuery } from '#/core/requests/core-endpoints';
import { useGetAvailableCurrenciesQuery, useGetMobileAppRoutesQuery } from '#/core/requests/static-files';
import { useSignalValue } from '#/core/signals';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { useTranslations } from '#/core/translation/use-translations';
import { tryFailedAgain } from '#/core/try-again';
import { useGamesBootstrap } from '#/features/games/entry';
import { buildSettings } from '#/platform/build-settings';
import { markStartLinkUsed } from '#/platform/start-link';
import { useAfterAppUpdateRoutine } from './after-app-update';
import { getAppStatus } from './app-status';
import { freshAnswer } from './fresh-answer';
import { getVideoTime, isInitialLoadSignal, LoadingScreenContext } from './loading-progress';
import { useRefetchConfigOnJurisdictionChange, useStaticConfigBootstrap } from './remote-config';
import { useAppConfig } from './use-app-config';
import { useMobileAppConfigBootstrap } from './use-mobile-app-config-bootstrap';

const FIRST_LOADING_TIME = 4500;
const LATER_LOADING_TIME = 1200;
const READY_EVENT_DELAY = 1200;

/**
 * Gathers what the app needs before it can be used, and tells what it shows meanwhile or instead; then what the page
 * under the loading screen may already be drawn for, while only the shortest loading time is left.
 */
export function useBootstrap(): [status: AppStatus, pageStatus: AppStatus] {
  const isStorageSettled = useAfterAppUpdateRoutine();
  const isAuthRestored = useStoredSession(isStorageSettled);
  const isConfigReady = useStaticConfigBootstrap({ skip: !isAuthRestored });
  useRefetchConfigOnJurisdictionChange();
  useUserLocalisation();
  const dispatch = useAppDispatch();
  useReconnect(() => {
    dispatch(askAgain());
    dispatch(reportLogout());
    tryFailedAgain();
  });

  const whenConfigured = { skip: !isConfigReady };
  const currencies = useGetAvailableCurrenciesQuery(undefined, whenConfigured);
  const routes = useGetMobileAppRoutesQuery(undefined, whenConfigured);
  const isPlayerKnown = useIsPlayerKnown(isConfigReady);
  const hasLegislation = Boolean(useAppSelector(selectLegislation));
  const isTranslated = useTranslations();
  const mobileApp = useMobileAppConfigBootstrap();
  useConfigurationLog(mobileApp.mobileAppConfig);

  const { isLoginSettled, isWaiting } = useMinimumLoadingTime();
  const terms = [
    Boolean(freshAnswer(currencies)),
    Boolean(useAppSelector(selectMiddlewareConfig)),
    isStorageSettled,
    isPlayerKnown && hasLegislation,
    isTranslated,
    useAppSelector(selectAppLang) !== 'unknown',
    useGamesBootstrap(),
    mobileApp.loaded,
    useAppConfig().loaded,
    isLoginSettled,
    Boolean(routes.data),
  ];
  const readyCount = terms.filter(Boolean).length;

  const { ostrixMaintenanceModeEnabled, countryUnavailable } = useAppSelector(({ app }) => app);
  // A login or logout closes every screen, payments and duties too.
  const isPaymentOpen = useSignalValue(openPaymentsSignal).length > 0 && isLoginSettled;
  const isDutyOpen = useSignalValue(heldDutiesSignal) > 0 && isLoginSettled;
  const isInOldLanguage = useIsInOldLanguage(isDutyOpen, isTranslated);
  const facts = {
    isPaymentOpen,
    isAppLocked: mobileApp.isAppLocked,
    isInMaintenance: mobileApp.isMaintenanceModeEnabled || ostrixMaintenanceModeEnabled,
    isUnavailable: !mobileApp.isAppAvailableInCountry || countryUnavailable,
    isTranslated: isDutyOpen || (isTranslated && !isInOldLanguage),
    isOutdated: mobileApp.isOutdated,
  };
  const status = getAppStatus({ ...facts, isReady: isDutyOpen || readyCount === terms.length });
  usePublication(status, readyCount / terms.length);
  const isReadyButForTime = isWaiting && readyCount === terms.length - 1;
  return [status, isReadyButForTime ? getAppStatus({ ...facts, isReady: true }) : status];
}

/** True once the last run's session is back, or is known to be lost: then the player logs in again. */
function useStoredSession(isStorageSettled: boolean): boolean {
  const dispatch = useAppDispatch();
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    if (!isStorageSettled) return;
    dispatch(initAuthStateFromStorage())
      .catch((failure) => {
        getLogger().error(new AppError('Failed to init auth state from storage', 'BootstrapError', failure));
        dispatch(authCleared());
      })
      .finally(() => setIsRestored(true));
  }, [isStorageSettled]);
  return isRestored;
}

/** Asks which market and licence apply; the answer is read through the selectors of language and legislation. */
function useUserLocalisation() {
  return freshAnswer(
    useGetUserLocalisationQuery(getUserLocalisationPayload(useAppSelector(selectUserProfile))),
  );
}

function useIsPlayerKnown(isConfigReady: boolean): boolean {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const hasProfile = Boolean(useAppSelector(selectUserProfile));
  useUserProfileQuery(undefined, { skip: !isLoggedIn || !isConfigReady });
  return !isLoggedIn || hasProfile;
}

/** Every change of the login state shows the loading screen long enough to be seen. */
function useMinimumLoadingTime() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const [waitsFor, setWaitsFor] = useState<boolean>();
  const [passedFor, setPassedFor] = useState<boolean>();
  // The brand video has begun before the bootstrap.
  const headStart = useRef<number>(undefined);
  useEffect(() => {
    setWaitsFor(isLoggedIn);
    if (headStart.current === undefined) headStart.current = getVideoTime();
    const time = isInitialLoadSignal.peek() ? FIRST_LOADING_TIME - headStart.current : LATER_LOADING_TIME;
    const timer = setTimeout(() => setPassedFor(isLoggedIn), buildSettings.minimumLoadingTime ?? time);
    return () => {
      clearTimeout(timer);
      setPassedFor(undefined);
    };
  }, [isLoggedIn]);
  const isLoginSettled = passedFor === isLoggedIn;
  // Not in the drawing that brings the change: it takes down what the former player saw.
  return { isLoginSettled, isWaiting: !isLoginSettled && waitsFor === isLoggedIn };
}

/** True for a moment after a screen that held the player while the language changed: all around it is drawn anew. */
function useIsInOldLanguage(isDutyOpen: boolean, isTranslated: boolean): boolean {
  const language = useAppSelector(selectAppLang);
  const [drawnLanguage, setDrawnLanguage] = useState(language);
  useEffect(() => {
    if (isTranslated && !isDutyOpen) setDrawnLanguage(language);
  }, [isTranslated, isDutyOpen, language]);
  return drawnLanguage !== language;
}

function useConfigurationLog(mobileAppConfig: unknown): void {
  const featureFlags = useFeatureFlags();
  useEffect(() => {
    if (mobileAppConfig && featureFlags) {
      getLogger().debug('Mobile App Config', { mobileAppConfig, featureFlags });
    }
  }, [mobileAppConfig, featureFlags]);
}

function usePublication(status: AppStatus, progress: number): void {
  const dispatch = useAppDispatch();
  const { setProgress } = use(LoadingScreenContext);

  useEffect(() => setProgress(progress), [setProgress, progress]);

  useEffect(() => {
    dispatch(setAppStatus(status));
    if (status !== 'READY') return;
    // What is opened now would be closed again if the app went back to loading, so it has to last a moment.
    const timer = setTimeout(() => {
      eventManager.emit(AppEventsList.afterAppReady, { isInitialLoad: isInitialLoadSignal.peek() });
      isInitialLoadSignal.value = false;
      markStartLinkUsed();
      setProgress(0);
    }, READY_EVENT_DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, setProgress, status]);
}
