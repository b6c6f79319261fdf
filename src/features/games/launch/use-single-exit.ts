import { useRef } from 'react';

/** Games report their end more than once; each report after the first would leave the screen beneath as well. */
export function useSingleExit() {
  const hasLeft = useRef(false);
  return (leave: () => void): void => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    leave();
  };
}
