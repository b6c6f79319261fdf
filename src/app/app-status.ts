import type { AppStatus } from '#/core/app-slice/types';

interface StatusFacts {
  /** Nothing may take a payment off the screen. */
  isPaymentOpen: boolean;
  isAppLocked: boolean;
  isInMaintenance: boolean;
  isUnavailable: boolean;
  isTranslated: boolean;
  isOutdated: boolean;
  isReady: boolean;
}

/** The first that holds. Only an outdated app waits for the texts that explain it. */
export function getAppStatus(facts: StatusFacts): AppStatus {
  if (facts.isPaymentOpen) return 'READY';
  if (facts.isAppLocked) return 'LOCKED';
  if (facts.isInMaintenance) return 'MAINTENANCE';
  if (facts.isUnavailable) return 'UNAVAILABLE';
  if (!facts.isTranslated) return 'LOADING';
  if (facts.isOutdated) return 'OUTDATED';
  return facts.isReady ? 'READY' : 'LOADING';
}
