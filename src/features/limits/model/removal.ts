import { QueryStatus } from '@reduxjs/toolkit/query';
import type { PsResponse } from '#/api/back-office/answer-check';
import { confirmLimits } from '#/api/back-office/limit-answers';
import { limitsApi, type RemovalOptions } from '#/api/back-office/limits';
import { rememberLogin } from '#/api/pipeline/login';
import { settle } from '#/api/pipeline/send-once';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { type LimitPeriod, type LimitType, LimitTypes, type PeriodPs } from '#/constants/limits';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { getState, getStore, type RootState } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { periodToDays } from '#/core/utils/durations';
import { type ActiveLimit, findByPeriod, PERIODS } from './active-limits';
import { readLimits } from './read-limits';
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

/** What the back office has made of the removal, at once or for later; nothing when the limit stays as it is. */
async function removeLimit(
  type: LimitType,
  period: LimitPeriod,
  options: RemovalOptions,
): Promise<PsResponse | undefined> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  if (!ecrExternalId || selectRemoval(getState(), type, period) === QueryStatus.pending) return undefined;
  const isSameLogin = rememberLogin();
  const { dispatch } = getStore();
  const slot = slotOf(type, period);
  const limits = [{ days: periodToDays(period) }];
  const answer = await (type === LimitTypes.DEPOSIT
    ? dispatch(
        removals.deposit.initiate(
          { ...options, ecrExternalId, limitTypes: [period.toUpperCase() as PeriodPs] },
          slot,
        ),
      )
    : dispatch(removals[type].initiate({ ...options, ecrExternalId, limits }, slot)));
  // That of a deposit limit always waits, and is answered without a word of it.
  if (answer.data) return type === LimitTypes.DEPOSIT ? WAITS : answer.data;
  if (options.prevent) return undefined;

  let found: PsResponse | undefined;
  const outcome = await settle(answer, async () => {
    found = await findRemoval(type, period, ecrExternalId);
    return found !== undefined;
  });
  if (!isSameLogin()) return undefined;
  if (options.displayToast && found) confirmLimits([found]);
  if (options.displayToast && outcome === 'failed') {
    Toast.error({ message: translate('errors.unableToComplete') });
  }
  return found;
}

const WAITS: PsResponse = { status: PS_RESPONSE_STATUS.PENDING };

/** In place of a lost answer. */
async function findRemoval(
  type: LimitType,
  period: LimitPeriod,
  ecrExternalId: string,
): Promise<PsResponse | undefined> {
  const held = await readLimits(type, { ecrExternalId });
  const limit = held?.find(({ rawPeriod }) => rawPeriod === period);
  if (limit) return limit.pendingStartsAt && !limit.pendingAmount ? WAITS : undefined;
  return held && { status: PS_RESPONSE_STATUS.SUCCESS };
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

/** Removes several limits side by side and tells once what came of it. */
export async function removeLimits(limits: readonly ActiveLimit[]): Promise<void> {
  const isSameLogin = rememberLogin();
  const answers = await Promise.all(
    limits.map(({ rawType, rawPeriod }) => removeLimit(rawType, rawPeriod, { displayToast: false })),
  );
  if (!isSameLogin()) return;
  if (answers.includes(undefined)) {
    Toast.error({ message: translate('userNotifications.removeAllLimitsFailure') });
  } else confirmLimits(answers, 'userNotifications.removeAllLimitsSuccess');
}
