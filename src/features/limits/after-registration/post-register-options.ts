import { type LimitPeriod, LimitPeriods, LimitTypes } from '#/constants/limits';
import type { TranslationKey } from '#/constants/translation-keys';

/** One block of limits that a player may set right after joining. */
export interface PostRegisterLimitOption {
  id: typeof LimitTypes.DEPOSIT | typeof LimitTypes.LOSS;
  limitTitle: TranslationKey;
  limitDescription: TranslationKey;
  limits: Readonly<Partial<Record<LimitPeriod, { id: LimitPeriod; period: TranslationKey }>>>;
}

const limits = {
  daily: { id: LimitPeriods.DAILY, period: 'labels.daily' },
  weekly: { id: LimitPeriods.WEEKLY, period: 'labels.weekly' },
  monthly: { id: LimitPeriods.MONTHLY, period: 'labels.monthly' },
} as const;

export const POST_REGISTER_LIMIT_OPTIONS = {
  deposit: {
    id: LimitTypes.DEPOSIT,
    limitTitle: 'labels.depositLimit',
    limitDescription: 'limits.depositLimitsInfoBox',
    limits,
  },
  loss: {
    id: LimitTypes.LOSS,
    limitTitle: 'labels.lossLimit',
    limitDescription: 'limits.lossLimitsInfoBox',
    limits,
  },
} as const satisfies Record<string, PostRegisterLimitOption>;
