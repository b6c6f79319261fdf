import type { Dispatch } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query/react';
import { getAppState, onAppStateChange } from '#/platform/app-state';
import { onNetworkChange } from '#/platform/network';
import type { InternetReachability } from '#/platform/network/types';

let unsubscribe: (() => void) | undefined;

/** Tells the request caches when the app leaves the foreground or the network, so that polling rests. */
export function setupNetworkChangeListener(dispatch: Dispatch): () => void {
  return setupListeners(dispatch, (_, { onFocus, onFocusLost, onOnline, onOffline }) => {
    unsubscribe ??= subscribe({
      focus: (isFocused) => dispatch(isFocused ? onFocus() : onFocusLost()),
      reachability: (isReachable) => dispatch(isReachable ? onOnline() : onOffline()),
    });
    return () => {
      unsubscribe?.();
      unsubscribe = undefined;
    };
  });
}

function subscribe(report: {
  focus(isFocused: boolean): void;
  reachability(isReachable: boolean): void;
}): () => void {
  let lastState = getAppState();
  const stopAppState = onAppStateChange((state) => {
    report.focus(state === 'active' && (lastState === 'inactive' || lastState === 'background'));
    lastState = state;
  });

  let lastReachability: InternetReachability = null;
  const stopNetwork = onNetworkChange((isReachable) => {
    if (isReachable === lastReachability) return;
    lastReachability = isReachable;
    report.reachability(Boolean(isReachable));
  });

  return () => {
    stopAppState();
    stopNetwork();
  };
}
