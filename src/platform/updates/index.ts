import * as Updates from 'expo-updates';
import type { FetchedUpdate } from './types';

/** Starts the newest scripts that are installed. */
export const restartIntoUpdate = (): Promise<void> => Updates.reloadAsync();

/**
 * Asks the update service for this build's deployment (see app.config.ts). The library takes only bundles that
 * are signed for this app, and returns to the last good one when a new one fails to start.
 */
export async function fetchUpdate(): Promise<FetchedUpdate | undefined> {
  if (!Updates.isEnabled || !(await Updates.checkForUpdateAsync()).isAvailable) return undefined;
  const { isNew, manifest } = await Updates.fetchUpdateAsync();
  if (!isNew || !('metadata' in manifest)) return undefined;
  const { mandatory } = manifest.metadata as { mandatory?: unknown };
  return { isMandatory: String(mandatory) === 'true' };
}
