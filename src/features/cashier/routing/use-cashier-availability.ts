import { useCheckCashierAvailability } from '#/api/player/use-cashier';

/** An answer is known once the player's tags have come or have failed to; before that they are not even asked for. */
export function useCashierAvailability(refetch: number) {
  const { isCashierDisabled, isDepositDisabled, isFetching, isError, currentData } =
    useCheckCashierAvailability({ refetch });
  return {
    isCashierDisabled,
    isDepositDisabled,
    isKnown: !isFetching && (isError || currentData !== undefined),
  };
}
