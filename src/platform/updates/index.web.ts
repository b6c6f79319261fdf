import { record } from '#/platform/record';
import type { FetchedUpdate } from './types';

export const restartIntoUpdate = async (): Promise<void> => window.location.reload();

/** A browser gets the newest scripts with the page. */
export async function fetchUpdate(): Promise<FetchedUpdate | undefined> {
  record('updates', 'fetchUpdate');
  return undefined;
}
