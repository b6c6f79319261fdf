import { useEffect, useState } from 'react';
import { useIsInternetReachable } from '#/platform/network';

/** True once nothing has moved for that long. Without a network nothing can, and the start goes on with the network. */
export function useStandstill(progress: number, milliseconds: number): boolean {
  const isOffline = useIsInternetReachable() === false;
  const [isStill, setIsStill] = useState(false);
  useEffect(() => {
    if (isOffline) return;
    const timer = setTimeout(() => setIsStill(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setIsStill(false);
    };
  }, [progress, isOffline, milliseconds]);
  return isStill;
}
