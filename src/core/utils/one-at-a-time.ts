/**
 * Runs what a press begins, and ignores further presses until that has ended. It holds from the press itself: touches
 * that wait while the phone is busy arrive together, before any button could be drawn as busy.
 */
export function oneAtATime() {
  let isBusy = false;
  const release = () => {
    isBusy = false;
  };
  return <Result>(work: () => Result): Result | undefined => {
    if (isBusy) return undefined;
    const result = work();
    if (isPromise(result)) {
      isBusy = true;
      result.then(release, release);
    }
    return result;
  };
}

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';
