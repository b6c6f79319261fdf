import { getLogger } from '#/core/logger/logger';

/** All in milliseconds. */
export const FALLBACK_TOKEN_LIFETIME = 3_600_000;
const SHORTEST_LIFETIME = 60_000;
const HEAD_START = 15_000;
/** A timer that is set for longer goes off at once. */
const LONGEST_DELAY = 2 ** 31 - 1;

/** Of the chat's signed token; the operator gives it in seconds. */
export function getTokenLifetime(seconds: number | string | undefined): number {
  const lifetime = Number.parseInt(String(seconds).trim(), 10) * 1000;
  if (lifetime >= SHORTEST_LIFETIME) return lifetime;
  getLogger().warn('[Intercom] invalid or missing token expiry, using fallback', { seconds });
  return FALLBACK_TOKEN_LIFETIME;
}

export const getRefreshDelay = (lifetime: number) =>
  Math.min(Math.max(lifetime, SHORTEST_LIFETIME) - HEAD_START, LONGEST_DELAY);
