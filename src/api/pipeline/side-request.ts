import type { BaseQueryArgs } from '#/core/requests/caches';

/**
 * For what only helps with something that the player waits for: the check of one field, the provider of a chat, a word
 * to the back end on the way out. It is asked for once and for a few seconds; then its caller goes on without it.
 */
export const SIDE_REQUEST = {
  retry: 0,
  timeout: 4000,
  bypassMaintenanceMode: true,
  showToastOnNetworkError: false,
} as const satisfies Partial<BaseQueryArgs>;
