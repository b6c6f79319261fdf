import { useEffect, useEffectEvent } from 'react';
import { useIsInternetReachable } from '#/platform/network';

/** Makes up for what failed without a network, as soon as there is one. */
export function useReconnect(makeUp: () => void): void {
  const isOnline = useIsInternetReachable() === true;
  const onOnline = useEffectEvent(makeUp);
  useEffect(() => {
    if (isOnline) onOnline();
  }, [isOnline]);
}
