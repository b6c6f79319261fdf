import { useEffect, useState } from 'react';

const PATIENCE = 4000;

/** True while something loads, but for a few seconds only: what comes later holds from then on. */
export function useShortWait(isLoading: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsOver(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isLoading && !isOver;
}
