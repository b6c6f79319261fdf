import { record } from '#/platform/record';
import type { FetchedUpdate } from './types';

/** A browser gets the newest scripts with the page. */
export async function fetchUpdate(): Promise<FetchedUpdate | undefined> {
  record('updates', 'fetchUpdate');
  return undefined;
}
