import { useEffect } from 'react';
import { getLogger } from '#/core/logger/logger';

/** Leaves a warning in the log when the component stays on screen longer than it should. */
export function useMountTimeLogger(
  seconds = 20,
  message = 'Component is shown for more than 20 seconds',
): void {
  useEffect(() => {
    const timer = setTimeout(() => getLogger().warn(message), seconds * 1000);
    return () => clearTimeout(timer);
  }, [seconds, message]);
}
