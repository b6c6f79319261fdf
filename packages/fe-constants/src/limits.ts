import type { ValueOf } from './table';

/** Limits on money. */
export const LIMITS_TYPES = { DEPOSIT: 'deposit', LOSS: 'loss', WAGER: 'wager' } as const;

export const LIMIT_PERIODS = {
  DAILY: 'daily',
  WEEKLY: 'weekly',
  MONTHLY: 'monthly',
  ANNUAL: 'annual',
  LIFETIME: 'lifetime',
} as const;

/** The two kinds of gambling pause. */
export const PREFIX = { selfExclusion: 'selfExclusion', timeout: 'timeout' } as const;
export type GamblingPause = ValueOf<typeof PREFIX>;

// Reasons sent with a pause, spelt as the back office knows them.
export const TIMEOUT_REASON_PREFIX = 'Timeout';
export const SELF_EXCLUSION_REASON_PREFIX = 'SelfExlusion';
