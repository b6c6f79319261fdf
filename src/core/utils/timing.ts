import { Keyboard } from 'react-native';

export const sleep = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Runs the function once on a later tick; the handle cancels it. */
export const nextTick = (run: () => void, delay = 0) => setTimeout(run, delay);

/** Closes the soft keyboard; wait for it before navigating. */
export function dismissKeyboard(): Promise<void> {
  Keyboard.dismiss();
  return sleep(0);
}

export const voidFn = () => {};

/** Runs when touches and animations leave the thread idle, after a second at the latest; returns its canceller. */
export function afterInteractions(run: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(run);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(() => run(), { timeout: 1000 });
  return () => cancelIdleCallback(handle);
}
