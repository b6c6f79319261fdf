import type { BaseQueryArgs } from '#/core/requests/caches';

/**
 * For calls that may already have taken effect when their answer is lost: withdrawing, registering or claiming
 * twice is worse than a failure. Without retries a single 503 must not lock the whole app either.
 */
export const SEND_ONCE = { retry: 0, bypassMaintenanceMode: true } as const satisfies Partial<BaseQueryArgs>;
