import type { Duration } from 'date-fns';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getDurationsWithTranslation, type WholeDuration } from '#/core/utils/durations';
import { nextTick } from '#/core/utils/timing';
import { useCountdownTimer } from './use-countdown-timer';

interface ExpiryTicker {
  expiresAt: Date | number;
  onExpired?: () => void;
  step?: number;
  omitSeconds?: boolean;
}

/** A countdown as a short text, which reports once when it runs out before the player's eyes. */
export function useExpiryTicker({ expiresAt, onExpired, step, omitSeconds = false }: ExpiryTicker) {
  const { duration: expiryInterval, isExpired } = useCountdownTimer({ end: expiresAt, step });

  const wasExpired = useRef(isExpired);
  const reportExpiry = useEffectEvent(() => onExpired?.());
  const getTimeLeft = useEffectEvent(() => expiresAt.valueOf() - Date.now());
  useEffect(() => {
    const hasRunOut = isExpired && !wasExpired.current;
    wasExpired.current = isExpired;
    if (!hasRunOut) return;
    // The countdown shows whole seconds: at 0 up to one is left.
    const timer = nextTick(reportExpiry, getTimeLeft());
    return () => clearTimeout(timer);
  }, [isExpired]);

  return { expiryInterval, isExpired, remainingTime: getRemainingTime(expiryInterval, omitSeconds) };
}

const getRemainingTime = (duration: WholeDuration, omitSeconds: boolean) =>
  getDurationsWithTranslation({ ...leadingUnits(duration, omitSeconds), isAbbr: true });

/** The largest unit that is left and the one below it. */
function leadingUnits(duration: WholeDuration, omitSeconds: boolean): Duration {
  const { years, months, days, hours, minutes, seconds } = duration;
  if (years) return { years, months };
  if (months) return { months, days };
  if (days) return { days, hours };
  if (hours) return { hours, minutes };
  return omitSeconds ? { minutes } : { minutes, seconds };
}
