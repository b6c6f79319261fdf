import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Games report their end more than once; each report after the first would leave the screen beneath as well. Whoever
 * comes back to the game, as from the cashier that it has opened, can leave it again.
 */
export function useSingleExit() {
  const hasLeft = useRef(false);
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) hasLeft.current = false;
  }, [isInFront]);
  return (leave: () => void): void => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    leave();
  };
}
