import type { ApiErrorResult, BaseQueryArgs } from '#/core/requests/caches';
import { isPlainRecord } from '#/core/utils/objects';

/**
 * For calls that may already have taken effect when their answer is lost: withdrawing, registering or claiming
 * twice is worse than a failure. Without retries a single 503 must not lock the whole app either.
 */
export const SEND_ONCE = { retry: 0, bypassMaintenanceMode: true } as const satisfies Partial<BaseQueryArgs>;

/**
 * The answer got lost, or somebody on the way answered instead of the back end: the call may have taken effect all the
 * same. Without a status or data nothing was sent.
 */
export const isOutcomeUnknown = ({ status, data, isRefused }: Partial<ApiErrorResult>): boolean =>
  !isRefused &&
  status !== undefined &&
  data !== undefined &&
  (status === 0 || status >= 500 || !isPlainRecord(data));
