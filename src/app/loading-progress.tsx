import { signal } from '@preact/signals-core';
import { createContext, type ReactNode, useState } from 'react';
import { voidFn } from '#/core/utils/timing';

/** True until the app has been ready once since its scripts were loaded. */
export const isInitialLoadSignal = signal(true);

/** Whether the loading screen covers the app. */
export const isLoadingSignal = signal(true);

/** True until the brand video plays: the app's long first work would hold it up, and waits. */
export const isAloneSignal = signal(true);

let videoStart: number | undefined;

export function onVideoStart(): void {
  videoStart = performance.now();
  // After the frame that shows it.
  requestAnimationFrame(() =>
    setTimeout(() => {
      isAloneSignal.value = false;
    }),
  );
}

/** For how long the brand video has been playing, in milliseconds. */
export const getVideoTime = () => (videoStart === undefined ? 0 : performance.now() - videoStart);

/** How far the start is, from 0 to 1: written by the bootstrap, drawn by the loading screen. */
export const LoadingScreenContext = createContext<{
  progress: number;
  setProgress: (progress: number) => void;
}>({ progress: 0, setProgress: voidFn });

export function LoadingScreenContextProvider({ children }: { children: ReactNode }) {
  const [progress, setProgress] = useState(0);
  return <LoadingScreenContext value={{ progress, setProgress }}>{children}</LoadingScreenContext>;
}
