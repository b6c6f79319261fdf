import { useEffect } from 'react';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectAppReady } from '#/core/app-slice/selectors';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { selectUserProfile } from '#/core/player/selectors';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { firebaseContext } from '../firebase/context';
import { syncFcmTokenWithFirestore } from './cloud-functions';

/** Takes the push token to the operator's back end and to whoever waits for it in the app. */
export function useFCMTokenTracker(): void {
  const isCollectionEnabled = Boolean(useFeatureFlags()?.fcm_tokens_collection);
  const isAppReady = useAppSelector(selectAppReady);
  const ecrExternalID = useAppSelector(selectUserProfile)?.ecrExternalID;
  const isSignedIn = Boolean(useSignalValue(firebaseContext.firebaseUserId));
  const fcmToken = useSignalValue(firebaseContext.fcmToken);
  const token = isAppReady && isSignedIn ? fcmToken : null;

  useEffect(() => {
    if (token && isCollectionEnabled && ecrExternalID) syncFcmTokenWithFirestore(token);
  }, [token, isCollectionEnabled, ecrExternalID]);

  useEffect(() => {
    if (token) eventBus.emit(EventBusEvents.fcmTokenDetermined, token);
  }, [token]);
}
