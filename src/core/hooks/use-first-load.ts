import { useState } from 'react';

/** A loader is for the first answer only: what has been shown stays while it is asked for again. */
export function useFirstLoad(isLoading: boolean): boolean {
  const [hasEnded, setHasEnded] = useState(false);
  if (!isLoading && !hasEnded) setHasEnded(true);
  return isLoading && !hasEnded;
}
