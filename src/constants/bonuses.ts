import { USER_TAGS as BASE_USER_TAGS } from 'fe-constants/bonuses';
import { lookup, type ValueOf } from './table';

export * from 'fe-constants/bonuses';

export const BONUS_STATUS = {
  DROPPED: 'DROPPED',
  EXPIRED: 'EXPIRED',
  INACTIVE: 'INACTIVE',
  COMPLETED: 'BONUS_ISSUED_OFFER',
  AVAILABLE: 'BONUS_OFFER',
} as const;
export type BonusStatus = ValueOf<typeof BONUS_STATUS>;

export const BONUS_STATUS_TRANSLATION_MAP = {
  DROPPED: 'bonus.statusDropped',
  EXPIRED: 'bonus.statusExpired',
  INACTIVE: 'bonus.statusInactive',
  BONUS_ISSUED_OFFER: 'bonus.statusCompleted',
  BONUS_OFFER: 'bonus.statusAvailable',
} as const satisfies Record<BonusStatus, string>;

/** How a completed bonus ended, by the back office's reason. */
export const BONUS_COMPLETED_STATUS_CHANGE_REASON_TRANSLATION_MAP = {
  WAGERING_COMPLETED: 'bonus.statusCompletedSuccessfully',
  LOST_AMOUNT: 'bonus.statusCompletedLost',
  THRESHOLD_REACHED: 'bonus.statusCompletedThreshold',
} as const;

/** Translation key of the status shown for a bonus of the history. */
export function getBonusStatusKey(status: string | undefined, statusChangeReason?: string | null): string {
  const key =
    status === BONUS_STATUS.COMPLETED
      ? lookup(BONUS_COMPLETED_STATUS_CHANGE_REASON_TRANSLATION_MAP, statusChangeReason)
      : lookup(BONUS_STATUS_TRANSLATION_MAP, status);
  return key ?? BONUS_STATUS_TRANSLATION_MAP.INACTIVE;
}

/** How every bonus amount is formatted. */
export const BONUS_FORMAT_CONFIG = { stripInsignificantZeros: true } as const;

export const USER_TAGS = {
  ...BASE_USER_TAGS,
  MOBILE_PLAYER: 'APP',
  APP_REGISTRATION: 'APP_REGISTRATION',
  DP_BLOCK: 'DP Block',
} as const;
