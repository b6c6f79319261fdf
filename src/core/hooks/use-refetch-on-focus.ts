import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getLogger } from '#/core/logger/logger';
import { afterInteractions } from '#/core/utils/timing';
import { useAppState } from './use-app-state';

interface Options {
  /** A screen that is left and opened again within this time asks no second time. */
  throttleMs?: number;
  /** While the query rests or is under way; a resting one cannot be fetched again. */
  skip?: boolean;
}

/** Asks again whenever the player comes back to the screen or to the app. */
export function useRefetchOnFocus(refetch: () => unknown, { throttleMs = 0, skip = false }: Options = {}) {
  const isFocused = useIsFocused();
  const lastRun = useRef(Number.NEGATIVE_INFINITY);

  const isSkipped = useEffectEvent(() => skip);
  const run = useEffectEvent(() => {
    if (skip || Date.now() - lastRun.current < throttleMs) return;
    lastRun.current = Date.now();
    try {
      refetch();
    } catch (error) {
      getLogger().warn('Failed to refetch on focus', { error });
    }
  });
  useEffect(() => (isFocused && !isSkipped() ? afterInteractions(() => run()) : undefined), [isFocused]);

  useAppState({ onForeground: () => skip || refetch() });
}
