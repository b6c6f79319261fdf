import { useCheckCashierAvailability } from '#/api/player/use-cashier';

/** An answer is known once the player's tags have come or have failed to; before that they are not even asked for. */
export function useCashierAvailability(refetch: number) {
  const { isCashierDisabled, isFetching, isError, currentData } = useCheckCashierAvailability({ refetch });
  return { isCashierDisabled, isKnown: !isFetching && (isError || currentData !== undefined) };
}
