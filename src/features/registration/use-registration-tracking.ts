import { useEffect } from 'react';
import { dispatchTrackingUiModalRegistration } from '#/tracking/dispatchers/modals';
import { trackingEventsManager } from '#/tracking/events-manager';

/** Tells analytics when the registration opens and, with the seconds it was open, when it closes. */
export function useRegistrationTracking({ skip = false } = {}): void {
  useEffect(() => {
    if (skip || !trackingEventsManager.enabled) return;
    const start = Date.now();
    dispatchTrackingUiModalRegistration('Open');
    return () => {
      dispatchTrackingUiModalRegistration('Close', { duration: Math.round((Date.now() - start) / 1000) });
    };
  }, [skip]);
}
