import { useState } from 'react';
import { oneAtATime } from '#/core/utils/one-at-a-time';

/**
 * For work that more than one control can begin, or that must be shown as busy. Until it has ended, further presses do
 * nothing; a single `Button` sees to that by itself.
 */
export function usePress<Arguments extends unknown[], Result>(
  work: (...args: Arguments) => Promise<Result>,
): [press: (...args: Arguments) => Promise<Result | undefined>, isBusy: boolean] {
  const [isBusy, setIsBusy] = useState(false);
  const [runAlone] = useState(oneAtATime);

  const press = async (...args: Arguments) =>
    runAlone(() => {
      setIsBusy(true);
      return work(...args).finally(() => setIsBusy(false));
    });
  return [press, isBusy];
}
