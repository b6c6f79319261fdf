import { signal } from '@preact/signals-core';
import { createContext, type ReactNode, useState } from 'react';
import { voidFn } from '#/core/utils/timing';

/** True until the app has been ready once since its scripts were loaded. */
export const isInitialLoadSignal = signal(true);

/** How far the start is, from 0 to 1: written by the bootstrap, drawn by the loading screen. */
export const LoadingScreenContext = createContext<{
  progress: number;
  setProgress: (progress: number) => void;
}>({ progress: 0, setProgress: voidFn });

export function LoadingScreenContextProvider({ children }: { children: ReactNode }) {
  const [progress, setProgress] = useState(0);
  return <LoadingScreenContext value={{ progress, setProgress }}>{children}</LoadingScreenContext>;
}
