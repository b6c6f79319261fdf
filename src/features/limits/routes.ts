import type { GamblingPause, LimitPeriod, LimitType } from '#/constants/limits';

/** One limit. */
interface OfLimit {
  type: LimitType;
  period: LimitPeriod;
}

declare global {
  namespace ReactNavigation {
    interface AccountRoutes {
      GamblingLimitsInitialModal: undefined;
      GamblingLimitTypesModal: undefined;
      GamblingLimitPeriodsModal: { type: LimitType };
      GamblingLimitAmountsModal: OfLimit;
      /** The amount as it was entered, digits only. */
      GamblingLimitConfirmationModal: OfLimit & { amount: string };
      GamblingUpdateExistingLimitModal: OfLimit;
      GamblingPausesInfoModal: undefined;
      GamblingPauseTypesModal: undefined;
      GamblingPausePeriodsModal: { type: GamblingPause };
      /** The period as "<value>_<unit>", such as "7_day". */
      GamblingPauseConfirmationModal: { type: GamblingPause; period: string };
    }
  }
}
