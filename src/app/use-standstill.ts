import { useEffect, useState } from 'react';
import { useAppState } from '#/core/hooks/use-app-state';
import { useIsInternetReachable } from '#/platform/network';

/** True once nothing has moved for that long. Without a network nothing can, and the start goes on with the network. */
export function useStandstill(progress: number, milliseconds: number): boolean {
  const isOffline = useIsInternetReachable() === false;
  // The phone's timers rest meanwhile, and are all due at once when the player returns.
  const isAway = useAppState().appState !== 'active';
  const [isStill, setIsStill] = useState(false);
  useEffect(() => {
    if (isOffline || isAway) return;
    const timer = setTimeout(() => setIsStill(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setIsStill(false);
    };
  }, [progress, isOffline, isAway, milliseconds]);
  return isStill;
}
