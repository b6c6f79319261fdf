import { QueryStatus } from '@reduxjs/toolkit/query';
import { limitsApi, type RemovalOptions } from '#/api/back-office/limits';
import { type LimitPeriod, type LimitType, LimitTypes, type PeriodPs } from '#/constants/limits';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { getState, getStore, type RootState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { periodToDays } from '#/core/utils/durations';
import { type ActiveLimit, findByPeriod, PERIODS } from './active-limits';
import { usePendingLimitsByType } from './use-limits';

const removals = {
  [LimitTypes.DEPOSIT]: limitsApi.endpoints.deleteDepositLimit,
  [LimitTypes.LOSS]: limitsApi.endpoints.deleteLossLimits,
  [LimitTypes.WAGER]: limitsApi.endpoints.deleteWagerLimits,
  [LimitTypes.GAMEPLAY]: limitsApi.endpoints.deleteGameplayLimit,
};

/** Each limit has one removal, whose state every screen that shows the limit sees. */
const slotOf = (type: LimitType, period: LimitPeriod) => ({ fixedCacheKey: `${type}-${period}` });

const selectRemoval = (state: RootState, type: LimitType, period: LimitPeriod): QueryStatus =>
  removals[type].select({ ...slotOf(type, period), requestId: undefined })(state).status;

/** True when the back office has taken the removal, at once or for later. */
async function removeLimit(type: LimitType, period: LimitPeriod, options: RemovalOptions): Promise<boolean> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  if (!ecrExternalId || selectRemoval(getState(), type, period) === QueryStatus.pending) return false;
  const { dispatch } = getStore();
  const slot = slotOf(type, period);
  const limits = [{ days: periodToDays(period) }];
  const { error } = await (type === LimitTypes.DEPOSIT
    ? dispatch(
        removals.deposit.initiate(
          { ...options, ecrExternalId, limitTypes: [period.toUpperCase() as PeriodPs] },
          slot,
        ),
      )
    : dispatch(removals[type].initiate({ ...options, ecrExternalId, limits }, slot)));
  return !error;
}

/**
 * Removes one limit, and then leaves the screen if it should. A deposit limit waits for any change that is pending,
 * the others only for a removal.
 */
export function useLimitRemoveHandler(type: LimitType, period: LimitPeriod, navigatesBack = true) {
  const navigation = useNavigation();
  const status = useAppSelector((state) => selectRemoval(state, type, period));
  const pending = findByPeriod(usePendingLimitsByType(type).currentData, period);
  return {
    removeLimit: async (displayToast = true): Promise<void> => {
      const isRemoved = await removeLimit(type, period, {
        prevent: Boolean(pending && (type === LimitTypes.DEPOSIT || !pending.limitValue)),
        preventReason: translate('errors.pendingLimits'),
        displayToast,
      });
      if (isRemoved && navigatesBack && navigation.isFocused()) await RootNavigation.popCurrentStack();
    },
    isLoading: status === QueryStatus.pending,
    isError: status === QueryStatus.rejected,
    isSuccess: status === QueryStatus.fulfilled,
  };
}

/** Whether any limit is being removed, from whichever screen. */
export const selectIsRemovingLimits = (state: RootState): boolean =>
  Object.values(LimitTypes).some((type) =>
    PERIODS.some((period) => selectRemoval(state, type, period) === QueryStatus.pending),
  );

/** Removes several limits side by side, without a word; true when the back office has taken all removals. */
export async function removeLimits(limits: readonly ActiveLimit[]): Promise<boolean> {
  const outcomes = await Promise.all(
    limits.map(({ rawType, rawPeriod }) => removeLimit(rawType, rawPeriod, { displayToast: false })),
  );
  return !outcomes.includes(false);
}
