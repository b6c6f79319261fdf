import { useIsFocused } from '@react-navigation/native';
import type { Duration } from 'date-fns';
import { useEffect, useState } from 'react';
import {
  checkIsDurationExpired,
  positiveIntervalToDuration,
  type WholeDuration,
} from '#/core/utils/durations';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** How often the countdown refreshes: the nearer the end, the more often. */
export function calculateStep({ years, months, days, hours }: Duration, step?: number): number {
  if (step) return step;
  if (years || months || days) return HOUR;
  return hours ? MINUTE : SECOND;
}

export interface Countdown {
  end: Date | number;
  /** Milliseconds between refreshes, in place of the rhythm above. */
  step?: number;
}

/** The time left until a moment. Off screen it stands still, and is right again as soon as the screen is back. */
export function useCountdownTimer({ end, step }: Countdown): { duration: WholeDuration; isExpired: boolean } {
  const endTime = end.valueOf();
  const isFocused = useIsFocused();
  const [duration, setDuration] = useState(() => positiveIntervalToDuration({ end: endTime }));
  const isExpired = checkIsDurationExpired(duration);
  const interval = calculateStep(duration, step);

  useEffect(() => {
    const refresh = () => {
      const left = positiveIntervalToDuration({ end: endTime });
      setDuration((held) => (isSame(held, left) ? held : left));
    };
    refresh();
    const timer = setInterval(() => {
      refresh();
      if (isExpired || !isFocused) clearInterval(timer);
    }, interval);
    return () => clearInterval(timer);
  }, [endTime, isExpired, interval, isFocused]);

  return { duration, isExpired };
}

const isSame = (one: WholeDuration, other: WholeDuration) =>
  (Object.keys(one) as (keyof WholeDuration)[]).every((unit) => one[unit] === other[unit]);
