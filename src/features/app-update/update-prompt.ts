import { signal } from '@preact/signals-core';
import { MMKVStorage } from '#/core/storage/stores';

/** A loaded configuration names a newer version than this one. */
export const isNewUpdateAvailable = signal(false);

const APP_UPDATE_PROMPT_PERIOD = 24 * 3_600_000;

/** Not the present time: a prompt that was put off stays away for the rest of the run. */
const appStartTime = Date.now();

export function checkShouldDisplayUpdatePopup(): boolean {
  if (!isNewUpdateAvailable.peek()) return false;
  const putOffAt = MMKVStorage.getNumber('app_update_prompt_timestamp');
  return !putOffAt || appStartTime - putOffAt >= APP_UPDATE_PROMPT_PERIOD;
}
