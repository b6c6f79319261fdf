import { selectIsConfigReady } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { sleep } from '#/core/utils/timing';
import { calculateExponentialDelay } from './retry';

const POLLS = 4;

/** Waits about three seconds at most; false when the configuration is still missing then. */
export async function waitForConfigReady(): Promise<boolean> {
  for (let poll = 1; poll <= POLLS && !selectIsConfigReady(getState()); poll++) {
    await sleep(calculateExponentialDelay(poll, 100, 1000));
  }
  return selectIsConfigReady(getState());
}
