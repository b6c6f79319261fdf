import { Keyboard } from 'react-native';

export const sleep = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** How long a screen waits for an answer that it can do without. */
export const SHORT_WAIT = 4000;

/** The result if it comes within a few seconds, otherwise nothing. The work itself goes on. */
export function waitShortly<Result>(work: PromiseLike<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const timeUp = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), SHORT_WAIT);
  });
  return Promise.race([work, timeUp]).finally(() => clearTimeout(timer));
}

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
