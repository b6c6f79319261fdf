import { useEffect, useState } from 'react';
import { SHORT_WAIT } from '#/core/utils/timing';

/** True while something loads, but for a few seconds only: what comes later holds from then on. */
export function useShortWait(isLoading: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsOver(true), SHORT_WAIT);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isLoading && !isOver;
}
