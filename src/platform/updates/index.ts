import * as Updates from 'expo-updates';
import type { FetchedUpdate } from './types';

let isLooking = false;
export const isLookingForUpdate = () => isLooking;

/**
 * Asks the update service for this build's deployment (see app.config.ts). The library takes only bundles that
 * are signed for this app, and returns to the last good one when a new one fails to start.
 */
export async function fetchUpdate(): Promise<FetchedUpdate | undefined> {
  if (!Updates.isEnabled || isLooking) return undefined;
  isLooking = true;
  try {
    if (!(await Updates.checkForUpdateAsync()).isAvailable) return undefined;
    const { isNew, manifest } = await Updates.fetchUpdateAsync();
    if (!isNew || !('metadata' in manifest)) return undefined;
    const { mandatory } = manifest.metadata as { mandatory?: unknown };
    return { isMandatory: String(mandatory) === 'true' };
  } finally {
    isLooking = false;
  }
}
