import { useEffect, useState } from 'react';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

export interface SessionDuration {
  /** All whole hours, also those of past days. */
  hours: number;
  minutes: number;
  seconds: number;
}

export function getSessionDuration(start: number, now: number): SessionDuration {
  const time = start ? Math.max(0, now - start) : 0;
  return {
    hours: Math.floor(time / HOUR),
    minutes: Math.floor((time % HOUR) / MINUTE),
    seconds: Math.floor((time % MINUTE) / SECOND),
  };
}

/** How long a session has lasted. In the first minute of each hour it counts seconds, then minutes. */
export function useSessionDuration(start: number): SessionDuration {
  const [now, setNow] = useState(Date.now);
  const duration = getSessionDuration(start, now);
  const pace = duration.minutes < 1 ? SECOND : MINUTE;
  useEffect(() => {
    if (!start) return;
    setNow(Date.now());
    const timer = setInterval(() => setNow(Date.now()), pace);
    return () => clearInterval(timer);
  }, [start, pace]);
  return duration;
}
