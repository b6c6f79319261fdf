import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { forgetStartLink } from '../start-link';
import { isLookingForUpdate } from '../updates';

/**
 * Loads the scripts anew, from the entry on: the newest that are on the phone. The update service does one thing after
 * the other, so during a download it would let the player wait; then those that run start again.
 */
export async function restartApp(): Promise<void> {
  await forgetStartLink().catch(() => {});
  if (!Updates.isEnabled || isLookingForUpdate()) return reloadAppAsync();
  await Updates.reloadAsync().catch(() => reloadAppAsync());
}
