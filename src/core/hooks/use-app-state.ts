import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AppStateStatus } from 'react-native';
import { getAppState, onAppStateChange } from '#/platform/app-state';

interface AppStateCallbacks {
  onChange?: (state: AppStateStatus) => void;
  onForeground?: () => void;
  onBackground?: () => void;
}

/** Follows whether the player has the app before them. */
export function useAppState({ onChange, onForeground, onBackground }: AppStateCallbacks = {}): {
  appState: AppStateStatus;
} {
  const [appState, setAppState] = useState(getAppState);
  const held = useRef(appState);

  const handleChange = useEffectEvent((next: AppStateStatus) => {
    const previous = held.current;
    held.current = next;
    if (next === 'active' && previous !== 'active') runQuietly(onForeground);
    else if (previous === 'active' && (next === 'inactive' || next === 'background'))
      runQuietly(onBackground);
    setAppState(next);
    onChange?.(next);
  });

  useEffect(() => onAppStateChange((next) => handleChange(next)), []);

  return { appState };
}

/** A failing reaction must not keep the state from being followed. */
function runQuietly(callback: (() => void) | undefined): void {
  try {
    callback?.();
  } catch {}
}
