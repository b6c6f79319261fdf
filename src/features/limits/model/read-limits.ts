import { limitsApi } from '#/api/back-office/limits';
import { type LimitType, LimitTypes } from '#/constants/limits';
import { selectIsZeroDepositLimitValid } from '#/core/player/selectors';
import type { OfPlayer } from '#/core/requests/post';
import { getState, getStore } from '#/core/store/store';
import { type ActiveLimit, extractActiveRgLimits, extractActiveUserLimits } from './active-limits';

const { endpoints } = limitsApi;

const USER_LIMITS = {
  [LimitTypes.LOSS]: [endpoints.getLossLimits, endpoints.getPendingLossLimits],
  [LimitTypes.WAGER]: [endpoints.getWagerLimits, endpoints.getPendingWagerLimits],
  [LimitTypes.GAMEPLAY]: [endpoints.getGameplayLimits, endpoints.getPendingGameplayLimits],
} as const;

/** What holds now, for whoever has changed a limit and got no answer. Nothing when that cannot be had either. */
export async function readLimits(type: LimitType, player: OfPlayer): Promise<ActiveLimit[] | undefined> {
  const { dispatch } = getStore();
  const afresh = { forceRefetch: true, subscribe: false };
  // A request that fails still shows its last answer.
  if (type === LimitTypes.DEPOSIT) {
    const { data, isSuccess } = await dispatch(endpoints.getDepositLimits.initiate(player, afresh));
    return isSuccess ? extractActiveRgLimits(data, selectIsZeroDepositLimitValid(getState())) : undefined;
  }
  const [get, getPending] = USER_LIMITS[type];
  const [limits, pending] = await Promise.all([
    dispatch(get.initiate(player, afresh)),
    dispatch(getPending.initiate(player, afresh)),
  ]);
  return limits.isSuccess
    ? extractActiveUserLimits(limits.data.limits, pending.isSuccess ? pending.data : undefined, type)
    : undefined;
}
