import { useEffect, useRef, useState } from 'react';
import { useAppState } from '#/core/hooks/use-app-state';
import { voidFn } from '#/core/utils/timing';
import { permissions } from '#/platform/permissions';
import { dispatchTrackingGeoLocsPermission } from '#/tracking/dispatchers/site-events';

/**
 * Nothing until the phone has answered; only "granted" opens the way. The player is asked once. After that each
 * return to the app looks again, because the phone's settings may have been changed meanwhile.
 */
export function useRequestGeolocationPermission(): string | undefined {
  const { appState } = useAppState();
  const [answer, setAnswer] = useState<string>();
  const hasAsked = useRef(false);
  const isBusy = useRef(false);

  useEffect(() => {
    async function find(): Promise<string> {
      if (hasAsked.current) return (await permissions.check('location')) ? 'granted' : 'denied';
      const consent = await permissions.request('location');
      hasAsked.current = true;
      dispatchTrackingGeoLocsPermission(consent);
      return consent;
    }
    if (appState !== 'active' || isBusy.current) return;
    isBusy.current = true;
    find()
      .then(setAnswer, voidFn)
      .finally(() => {
        isBusy.current = false;
      });
  }, [appState]);

  return answer;
}
