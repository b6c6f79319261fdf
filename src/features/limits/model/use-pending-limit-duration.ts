import { type LimitActionType, LimitActionTypes, type LimitType } from '#/constants/limits';
import { useExpiryTicker } from '#/core/hooks/use-expiry-ticker';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';

const MINUTE = 60_000;
/** The back office needs a moment to apply the change. */
const REFRESH_DELAY = 1000;

const TAGS = {
  deposit: ['DEPOSIT_LIMITS', 'DEPOSIT_LIMITS_PENDING'],
  loss: ['LOSS_LIMITS', 'LOSS_LIMITS_PENDING'],
  wager: ['WAGER_LIMITS', 'WAGER_LIMITS_PENDING'],
  gameplay: ['GAMEPLAY_LIMITS', 'GAMEPLAY_LIMITS_PENDING'],
} as const;

const timers = new Map<LimitType, ReturnType<typeof setTimeout>>();

/** When a pending change takes effect, in words. Then the limits of its type are asked for again. */
export function usePendingLimitDuration(
  pendingStartsAt: Date | number,
  type: LimitType,
  action: LimitActionType,
): string {
  const { expiryInterval, remainingTime } = useExpiryTicker({
    expiresAt: pendingStartsAt,
    step: MINUTE,
    omitSeconds: true,
    onExpired: () => refreshLimits(type),
  });
  const { years, months, days, hours, minutes } = expiryInterval;
  const isWithinHour = !(years || months || days || hours);
  const stage = isWithinHour && minutes < 1 ? 'Fallback' : isWithinHour && minutes <= 5 ? 'InFive' : '';
  const text = action === LimitActionTypes.UPDATE ? 'limitBecomeActive' : 'limitBeRemoved';
  return translate(`limits.${text}${stage}`, { duration: remainingTime });
}

/** Once for all changes that come due together. */
function refreshLimits(type: LimitType): void {
  clearTimeout(timers.get(type));
  timers.set(
    type,
    setTimeout(
      () => getStore().dispatch(vedidavurEvorurodiBoApi.util.invalidateTags([...TAGS[type]])),
      REFRESH_DELAY,
    ),
  );
}
