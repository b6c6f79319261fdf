import { useEffect } from 'react';
import { selectUserProfile } from '#/core/player/selectors';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { appsFlyerController, getLastKnownPlayerId } from './controller';

/** Starts AppsFlyer with the app and tells it who plays, after a logout who played last. */
export function useAppsFlyer(): void {
  const ecrExternalID = useAppSelector(selectUserProfile)?.ecrExternalID;
  const isInitialized = useSignalValue(appsFlyerController.initialized);

  useEffect(() => {
    appsFlyerController.init();
  }, []);

  useEffect(() => {
    if (isInitialized) appsFlyerController.setCustomerUserId(ecrExternalID ?? getLastKnownPlayerId() ?? '');
  }, [isInitialized, ecrExternalID]);
}
