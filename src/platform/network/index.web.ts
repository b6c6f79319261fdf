import { useSyncExternalStore } from 'react';
import type { InternetReachability } from './types';

function subscribe(onChange: () => void) {
  window.addEventListener('online', onChange);
  window.addEventListener('offline', onChange);
  return () => {
    window.removeEventListener('online', onChange);
    window.removeEventListener('offline', onChange);
  };
}

const isOnline = () => navigator.onLine;

export function onNetworkChange(listener: (isInternetReachable: InternetReachability) => void): () => void {
  const report = () => listener(isOnline());
  report();
  return subscribe(report);
}

export const useIsInternetReachable = (): InternetReachability => useSyncExternalStore(subscribe, isOnline);
