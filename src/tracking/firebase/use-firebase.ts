import { useEffect, useRef } from 'react';
import { DEFAULT_ANIMATION_DURATION, LOADING_SCREEN_EXITING_ANIMATION_DELAY } from '#/constants/animations';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectAppReady } from '#/core/app-slice/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { selectUserProfile } from '#/core/player/selectors';
import { useSignalValue } from '#/core/signals';
import { ClientId } from '#/core/storage/client-id';
import { useAppSelector } from '#/core/store/hooks';
import { nextTick } from '#/core/utils/timing';
import { isOTA } from '#/platform/device';
import { setupMessaging } from '../push/setup-messaging';
import { firebaseContext } from './context';
import { firebaseController } from './controller';

/** Starts Firebase with the first feature flags, tells it who plays, and asks for push messages once the app shows. */
export function useFirebase(): void {
  const flags = useFeatureFlags();
  const isAppReady = useAppSelector(selectAppReady);
  const isInitialized = useSignalValue(firebaseContext.initialized);
  const { ecrExternalID, jurisdiction, countryCode } = useAppSelector(selectUserProfile) ?? {};

  useEffect(() => {
    if (flags) firebaseController.init({ isAuthEnabled: Boolean(flags.firebase_auth) });
  }, [flags]);

  useEffect(() => {
    if (!isInitialized) return;
    firebaseController.setUserId(ecrExternalID ?? null);
    firebaseController.setUserProperties({
      userJurisdiction: jurisdiction ?? null,
      clientId: ClientId.get(),
      registrationCountry: countryCode ?? 'unavailable',
      isOTA: String(isOTA),
      appVersion: BuildEnv.appVersion,
    });
  }, [isInitialized, ecrExternalID, jurisdiction, countryCode]);

  const isMessagingSetUp = useRef(false);
  useEffect(() => {
    if (isMessagingSetUp.current || !isAppReady || !isInitialized) return;
    isMessagingSetUp.current = true;
    // The question must not cover the end of the loading screen.
    nextTick(setupMessaging, LOADING_SCREEN_EXITING_ANIMATION_DELAY + DEFAULT_ANIMATION_DURATION);
  }, [isAppReady, isInitialized]);
}
