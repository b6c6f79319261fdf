import { useEffect, useState } from 'react';
import { useCheckCashierAvailability } from '#/api/player/use-cashier';

/**
 * Whether the cashier is open to the player, by an answer that is fresh: the tags may have changed since they were last
 * asked for. Known once they have come or have failed to.
 */
export function useCashierAvailability(refetch: number) {
  const { isCashierDisabled, isDepositDisabled, isFetching, isUninitialized } = useCheckCashierAvailability({
    refetch,
  });
  // An old answer is asked for again only after the first drawing, which still takes it for known.
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => setIsAsked(true), []);
  return { isCashierDisabled, isDepositDisabled, isKnown: isAsked && !isFetching && !isUninitialized };
}
